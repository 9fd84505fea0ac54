import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { getWarningByMerchant } from '@/app/shared/presentation/widgets/costs/amount_warnings'
import { OrderTotalDiscount } from '@/app/shared/presentation/widgets/costs/order_total_discount'
import { V3DynamicCharges } from '@/app/shared/presentation/widgets/costs/v3_dynamic_charges'
import { utilGetDynamicTexts } from '@/app/utils/calls/util_settings_messages'
import type { MarketOrderModel } from '../../../data/models/market_order_model'
import { isOrderInACompletedState } from '../../../enums/enum_order_status'
import { isOrderCharged } from '../../../utils/util_order_payment'
import { mayTotalVary } from './variable_total'

/** The costs as the newer backend tells them, line by line. */
export function MarketPlaceV3Costs({ order }: { order: MarketOrderModel }) {
  const { merchantBusinessType: merchantId, chargesDetails = [], totalDiscount = 0 } = order.additionalInfo ?? {}
  const warning = (position: 'top' | 'down') =>
    mayTotalVary(order) && getWarningByMerchant({ merchantId, position, padding: '15px 0 0' })
  return (
    <>
      <h3>{utilGetDynamicTexts('order_detail_costs_title')}</h3>
      {warning('top')}
      <V3DynamicCharges charges={chargesDetails} />
      {warning('down')}
      {isOrderCharged(order) && (
        <OrderTotalDiscount
          color={BusinessTypeConstanst.getColorFromBusinessId(merchantId)}
          totalDiscount={totalDiscount}
          textKey={
            isOrderInACompletedState(order.orderStatus)
              ? 'market_order_completed_total_discount'
              : 'market_order_in_progress_total_discount'
          }
        />
      )}
    </>
  )
}
