import { ZuviRouter } from '@/app/core/routes/router'

/** From an item that a link has opened, the way back leads over its merchant to home. */
export function currentLocationListener(): void {
  ZuviRouter.popUntil('/home')
  void ZuviRouter.router.push('/merchant_details')
}
