import { Cubit } from '@/app/core/cubit/cubit'
import { preferences } from '@/app/core/preferences/preferences'
import type { UserLocalSource } from '@/app/features/profile/data/sources/user_local_source'
import { wait } from '@/app/utils/wait'
import { SplashStateFirstTime, SplashStateInitial, SplashStateMarketplace, type SplashState } from './splash_state'

/** How long a slow refresh of the session may hold up the start. */
const longestWaitMs = 3000

/** Decides where the app goes from its splash. */
export class SplashCubit extends Cubit<SplashState> {
  constructor(private readonly userLocalSource: UserLocalSource) {
    super(new SplashStateInitial())
  }

  async checkUserLogged(): Promise<void> {
    // Whatever comes of it: without new tokens the session stays as it was.
    await Promise.race([this.userLocalSource.refreshToken(), wait(longestWaitMs)])
    const { isFirstTime } = preferences
    if (isFirstTime) void preferences.set({ isFirstTime: false })
    this.emit(isFirstTime ? new SplashStateFirstTime() : new SplashStateMarketplace())
  }
}
