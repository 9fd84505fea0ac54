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
  /** Gives nothing when there is nothing to decide. */
  abstract checkUpdate(model: VersionModel): Promise<EnumAppUpdate | undefined>
  /** The customer puts the update off until tomorrow. */
  abstract postponeUpdate(): void
}

export class AppUpdateRepositoryImpl implements IAppUpdateRepository {
  constructor(private readonly localSource: IAppUpdateLocalSource) {}

  async checkUpdate({ message }: VersionModel): Promise<EnumAppUpdate | undefined> {
    const { android } = message.platforms
    if (!android) return undefined
    const { appVersion } = await device.information.read()
    const minimum = compareVersions(android.minVersion, appVersion)
    if (minimum > 0) return EnumAppUpdate.forceUpdate
    if (!this.localSource.checkDateAppUpdate()) return undefined
    const newest = compareVersions(android.currentVersion, appVersion)
    if (newest > 0) return EnumAppUpdate.softUpdate
    return newest === 0 || minimum === 0 ? EnumAppUpdate.noUpdate : undefined
  }

  postponeUpdate(): void {
    this.localSource.storeDateAppUpdate()
  }
}

injector.registerLazySingleton(IAppUpdateRepository, (get) => new AppUpdateRepositoryImpl(get(IAppUpdateLocalSource)))
