import { useEffect } from 'react'
import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import { useIsCovered } from '@/app/core/routes/page'
import { useIsRead } from '@/app/core/routes/use_is_settled'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { EnumPaymentMethodsToShow } from '@/app/features/wallet/enums/enum_payment_methods_to_show'
import { CardListCubit } from '@/app/features/wallet/presentation/cubit/card_list_cubit'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { utilGetDynamicTexts } from '@/app/utils/calls/util_settings_messages'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import { MarketOrderCreationModel } from '../../../data/models/market_order_creation_model'
import { createMarketOrder } from '../../../utils/create_market_order'
import { showPaymentTypeWarningModal } from '../../../utils/show_payment_type_warning_modal'
import { showZuviCupertinoModal } from '../../../utils/show_zuvi_cupertino_modal'
import { MarketOrderCreationInfoCubit } from '../../cubit/market_order_creation_info_cubit'
import { MarketcheckoutfareCubit } from '../../cubit/marketcheckoutfare_cubit'
import { MarketcheckoutfareStateLoaded } from '../../cubit/marketcheckoutfare_state'
import { OrderCreationCubit } from '../../cubit/order_creation_cubit'
import { OrderCreationStateLoading } from '../../cubit/order_creation_state'
import { useIsPaidByCompany } from '../../cubit/use_is_paid_by_company'
import { usePaymenthMethodsToShow } from '../../cubit/use_paymenth_methods_to_show'
import { MarketCheckoutYappyModal } from './market_checkout_yappy_modal'

interface OrderNotes {
  driverNotes: string
  merchantNotes: string
}

/** Places the order, once it is known what it costs, where it goes and how it is paid. */
export function MarketCheckoutPayButton({ readNotes }: { readNotes: () => OrderNotes }) {
  const cart = useCubit(CartCubit)
  const cardList = useCubit(CardListCubit)
  const info = useCubit(MarketOrderCreationInfoCubit)
  const isCreating = useCubitState(OrderCreationCubit, (state) => state instanceof OrderCreationStateLoading)
  const isPlaceSaved = useCubitState(LocationManagerCubit, ({ place }) => Boolean(place.homeAddress))
  const marketFare = useCubitState(MarketcheckoutfareCubit, (state) =>
    state instanceof MarketcheckoutfareStateLoaded ? state.marketFare : undefined,
  )
  const isRead = useIsRead(marketFare)
  const canBePaid = useCanBePaid()
  const isOnline = useCubitState(InternetCubit, ({ hasConnection }) => hasConnection)

  const pay = () => {
    const { merchant, cartItems, color } = cart
    if (!merchant || !marketFare || isCreating) return
    closeKeyboard()
    const { paymentType } = cardList
    const isYappy = paymentType === EnumPaymentType.yappy
    const card = cardList.getSelectedCard()
    const order = new MarketOrderCreationModel({ ...readNotes(), merchant, marketFare, cartItems, paymentType, card })
    const create = (onAnswer?: () => void) => {
      info.setOrderCreationInfo(order)
      void createMarketOrder({ onAnswer })
    }
    if (!isYappy) return create()
    showZuviCupertinoModal((close) => (
      <MarketCheckoutYappyModal color={color} onPay={() => create(close)} onCancel={close} />
    ))
  }
  return (
    <SharedAcceptBtn
      text={utilGetDynamicTexts('marketplace_pay_button')}
      width={210}
      height={45}
      fontSize={19}
      fontWeight={800}
      disabledColor="color-mix(in srgb, var(--biz) 30%, transparent)"
      isEnabled={marketFare !== undefined && isRead && isPlaceSaved && canBePaid && isOnline}
      isLoading={isCreating}
      onTap={pay}
    />
  )
}

const { all, none, yappy } = EnumPaymentMethodsToShow

/** Whether what is chosen can pay. Yappy is chosen by itself where there is nothing else, and not kept where it is not taken. */
function useCanBePaid(): boolean {
  const methods = usePaymenthMethodsToShow()
  const isPaidByCompany = useIsPaidByCompany()
  const cardList = useCubit(CardListCubit)
  const { status, selectedCard: card, paymentType } = useCubitState(CardListCubit)
  const isYappy = paymentType === EnumPaymentType.yappy
  const takesYappy = methods === all || methods === yappy
  const isCovered = useIsCovered()
  useEffect(() => {
    if (methods === yappy && !isYappy) cardList.selectYappy()
    if (takesYappy || !isYappy || isCovered) return
    cardList.unselectYappy()
    // A card pays from now on, which may be out of sight.
    showPaymentTypeWarningModal(undefined, { paymentTypeNotAvailable: EnumPaymentType.yappy })
  }, [cardList, methods, takesYappy, isYappy, isCovered])

  if (methods === none) return false
  if (isPaidByCompany) return true
  if (status !== 'loaded') return false
  return isYappy ? takesYappy : methods !== yappy && card !== undefined && !card.isCardExpired
}
