import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { AppLockRepositoryImpl } from '../../data/repositories/app_lock_repository'
import {
  AppLockedStateInitial,
  AppLockedStateLocked,
  AppLockedStateUnlocked,
  type AppLockedState,
} from './app_locked_state'

/** Whether the backend has switched off the app, or a part of it. */
export class AppLockedCubit extends Cubit<AppLockedState> {
  /** The sheet that covers the app is there. */
  modalIsOpen = false

  constructor(private readonly repository: AppLockRepositoryImpl) {
    super(new AppLockedStateInitial())
  }

  async checkIfAppisDown(): Promise<void> {
    const { value } = await this.repository.checkIfAppisDown()
    if (!value) return
    if (value.enabled) return this.#lock(value.errorCode)
    // Whatever else was locked and lifted meanwhile, nothing may go on covering an app that works.
    if (this.modalIsOpen) return this.#unlock('application-technical')
    this.#unlock(this.state instanceof AppLockedStateUnlocked ? this.state.code : value.errorCode)
  }

  /** The header of an answer says so. */
  appLocked(code: string): void {
    if (this.state instanceof AppLockedStateLocked && this.state.code === code) return
    this.emit(new AppLockedStateLocked(code))
  }

  socketOnNotifications(notice: unknown): void {
    const { enabled, errorCode } = Object(Object(notice).message)
    const code: unknown = Array.isArray(errorCode) ? errorCode[0] : undefined
    const text = typeof code === 'string' ? code : undefined
    if (enabled === true) this.#lock(text)
    else if (enabled === false && !(this.state instanceof AppLockedStateUnlocked)) this.#unlock(text)
  }

  changeModalIsOpenLock(isOpen: boolean): void {
    this.modalIsOpen = isOpen
  }

  #lock(code = ''): void {
    if (this.state instanceof AppLockedStateLocked) return
    this.emit(new AppLockedStateInitial())
    if (code) this.emit(new AppLockedStateLocked(code))
  }

  /** Without a code, whatever is locked is lifted. */
  #unlock(named = ''): void {
    const code = named || (this.state instanceof AppLockedStateLocked ? this.state.code : '')
    this.emit(new AppLockedStateInitial())
    if (code) this.emit(new AppLockedStateUnlocked(code))
  }
}

injector.registerLazySingleton(AppLockedCubit, (get) => new AppLockedCubit(get(AppLockRepositoryImpl)))
