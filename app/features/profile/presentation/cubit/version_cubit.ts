import { Cubit } from '@/app/core/cubit/cubit'
import { device } from '@/app/core/device/device'
import { injector } from '@/app/core/DI/service_locator'
import { VersionStateInitial, VersionStateLoaded, type VersionState } from './version_state'

/** The version of the installed app. */
export class VersionCubit extends Cubit<VersionState> {
  constructor() {
    super(new VersionStateInitial())
  }

  async packageInfo(): Promise<void> {
    const { appVersion } = await device.information.read()
    this.emit(new VersionStateLoaded(appVersion))
  }

  override begin(): void {
    void this.packageInfo()
  }
}

injector.registerLazySingleton(VersionCubit, () => new VersionCubit())
