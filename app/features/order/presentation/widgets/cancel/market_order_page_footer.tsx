import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { FooterOrderWidget } from '@/app/shared/presentation/widgets/location/footer_order_widget'
import type { MarketOrderModel } from '../../../data/models/market_order_model'
import { OrderCubit } from '../../cubit/order_cubit'
import { askToCancel } from './ask_to_cancel'

/** The way to cancel an order that its merchant has not yet confirmed. */
export function MarketOrderPageFooter({ order }: { order: MarketOrderModel }) {
  const page = useCubit(OrderCubit)
  return (
    <FooterOrderWidget>
      <SharedAcceptBtn
        text={translate('cancel_an_order')}
        color="var(--line)"
        textColor="var(--ink)"
        height={50}
        onTap={() => askToCancel(order, page)}
      />
    </FooterOrderWidget>
  )
}
