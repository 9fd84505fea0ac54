import { Cubit } from '@/app/core/cubit/cubit'
import { device } from '@/app/core/device/device'
import { injector } from '@/app/core/DI/service_locator'

/** The version of the installed app, empty until it has been read. */
export class VersionCubit extends Cubit<string> {
  constructor() {
    super('')
  }

  async packageInfo(): Promise<void> {
    const { appVersion } = await device.information.read()
    this.emit(appVersion)
  }

  override begin(): void {
    void this.packageInfo()
  }
}

injector.registerLazySingleton(VersionCubit, () => new VersionCubit())
