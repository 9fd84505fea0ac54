import { device } from '@/app/core/device/device'
import { injector } from '@/app/core/DI/service_locator'
import { compareVersions } from '../../utils/compare_versions'
import type { VersionModel } from '../models/version_model'
import { IAppUpdateLocalSource } from '../sources/app_update_local_source'

export enum EnumAppUpdate {
  noUpdate = 'noUpdate',
  forceUpdate = 'forceUpdate',
  softUpdate = 'softUpdate',
}

export abstract class IAppUpdateRepository {
  abstract checkUpdate(model: VersionModel): Promise<EnumAppUpdate>
  /** The customer puts the update off until tomorrow. */
  abstract postponeUpdate(): void
}

export class AppUpdateRepositoryImpl implements IAppUpdateRepository {
  constructor(private readonly localSource: IAppUpdateLocalSource) {}

  async checkUpdate({ message }: VersionModel): Promise<EnumAppUpdate> {
    const { android } = message.platforms
    if (!android) return EnumAppUpdate.noUpdate
    const { appVersion } = await device.information.read()
    if (compareVersions(android.minVersion, appVersion) > 0) return EnumAppUpdate.forceUpdate
    if (!this.localSource.checkDateAppUpdate()) return EnumAppUpdate.noUpdate
    return compareVersions(android.currentVersion, appVersion) > 0 ? EnumAppUpdate.softUpdate : EnumAppUpdate.noUpdate
  }

  postponeUpdate(): void {
    this.localSource.storeDateAppUpdate()
  }
}

injector.registerLazySingleton(IAppUpdateRepository, (get) => new AppUpdateRepositoryImpl(get(IAppUpdateLocalSource)))
