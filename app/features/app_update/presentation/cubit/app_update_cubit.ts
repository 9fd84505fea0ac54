import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { VersionModel } from '../../data/models/version_model'
import { EnumAppUpdate, IAppUpdateRepository } from '../../data/repositories/app_update_repository'
import {
  AppUpdateStateForceUpdate,
  AppUpdateStateInitial,
  AppUpdateStateSoftUpdate,
  type AppUpdateState,
} from './app_update_state'

/** Whether the customer should, or must, install a newer version. */
export class AppUpdateCubit extends Cubit<AppUpdateState> {
  /** How many updates were announced since the customer last answered a dialog; only the first opens one. */
  counter = 0

  constructor(private readonly repository: IAppUpdateRepository) {
    super(new AppUpdateStateInitial())
  }

  /** Takes what the backend says of the versions. */
  async manipulateData(notice: unknown): Promise<void> {
    this.emit(new AppUpdateStateInitial())
    const model = VersionModel.fromJson(notice)
    const update = await this.repository.checkUpdate(model)
    const downloadUrl = model.message.platforms.android?.downloadUrl ?? ''
    if (update === EnumAppUpdate.forceUpdate) this.emit(new AppUpdateStateForceUpdate(downloadUrl))
    else if (update === EnumAppUpdate.softUpdate) this.emit(new AppUpdateStateSoftUpdate(downloadUrl))
  }

  postponeUpdate(): void {
    this.repository.postponeUpdate()
  }

  counterIncrement(): void {
    this.counter++
  }

  changeModalIsOpen(): void {
    this.counter = 0
  }
}

injector.registerLazySingleton(AppUpdateCubit, (get) => new AppUpdateCubit(get(IAppUpdateRepository)))
