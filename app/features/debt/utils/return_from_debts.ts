import { ZuviRouter } from '@/app/core/routes/router'
import { EnumCancelDebtFrom } from '../enums/enum_cancel_debt_from'

const pages: Record<EnumCancelDebtFrom, string> = {
  [EnumCancelDebtFrom.wallet]: '/profile/wallet',
  [EnumCancelDebtFrom.marketCheckout]: '/market_checkout',
  [EnumCancelDebtFrom.courierCheckout]: '/map_routes/map-routes-step3',
  [EnumCancelDebtFrom.home]: '/home',
  [EnumCancelDebtFrom.profile]: '/profile',
}

/** Brings customers who owe nothing more back to where a debt had stopped them. */
export function returnFromDebts(cancelDebtFrom: EnumCancelDebtFrom): void {
  ZuviRouter.popUntil(pages[cancelDebtFrom], { validateActualPath: true })
}
