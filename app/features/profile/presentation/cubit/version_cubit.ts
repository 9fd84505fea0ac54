import { Cubit } from '@/app/core/cubit/cubit'
import type { Information } from '@/app/core/device/information'
import { VersionStateInitial, VersionStateLoaded, type VersionState } from './version_state'

/** The version of the installed app. */
export class VersionCubit extends Cubit<VersionState> {
  constructor(private readonly information: Information) {
    super(new VersionStateInitial())
  }

  async packageInfo(): Promise<void> {
    const { appVersion } = await this.information.read()
    this.emit(new VersionStateLoaded(appVersion))
  }
}
