import { ZuviRouter } from '@/app/core/routes/router'

/** Leads back to the cart. Only its open page still marks what is gone: a new one begins without. */
export function returnToCart(): void {
  ZuviRouter.popUntil('/cart_details')
  if (ZuviRouter.actualPath() !== '/cart_details') void ZuviRouter.router.push('/cart_details')
}
