import { useEffect, useRef } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import type { OrderModel } from '../../../data/models/order_model'
import { OrderCubit } from '../../cubit/order_cubit'
import { OrderFooterButton } from '../order_footer_button'
import { askToCancel } from './ask_to_cancel'

/** The way to cancel an order. With it goes the question, once there is nothing more to cancel. */
export function CancelOrderFooter({ order }: { order: OrderModel }) {
  const page = useCubit(OrderCubit)
  const question = useRef({ close: () => {} })
  useEffect(() => {
    const { current } = question
    return () => current.close()
  }, [])
  const ask = () => {
    question.current.close = askToCancel(order, page)
  }
  return <OrderFooterButton text={translate('cancel_an_order')} onTap={ask} />
}
