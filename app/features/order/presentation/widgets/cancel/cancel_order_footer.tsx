import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import type { OrderModel } from '../../../data/models/order_model'
import { OrderCubit } from '../../cubit/order_cubit'
import { OrderFooterButton } from '../order_footer_button'
import { askToCancel } from './ask_to_cancel'

/** The way to cancel an order, for as long as there is one. */
export function CancelOrderFooter({ order }: { order: OrderModel }) {
  const page = useCubit(OrderCubit)
  return <OrderFooterButton text={translate('cancel_an_order')} onTap={() => askToCancel(order, page)} />
}
