import { ZuviRouter } from '@/app/core/routes/router'
import { FirstTimePage } from '@/app/features/tour/pages'
import { wait } from '@/app/utils/time/wait'

/** From the first picture on, which needs no script. */
const splashMs = 2000
const shortestFilmMs = 1000

/** Goes on to home, or to the tour before it, whatever lies over the splash. */
export async function leaveSplash(isFirstTime: boolean): Promise<void> {
  if (isFirstTime) FirstTimePage.load().catch(() => {})
  await wait(Math.max(shortestFilmMs, splashMs - performance.now()))
  ZuviRouter.router.go(isFirstTime ? '/firstime' : '/home')
}
