import { useEffect } from 'react'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { useBackGuard } from '@/app/core/routes/back_guard'
import { usePage } from '@/app/core/routes/page'
import { CourierOrderStateToShow } from '@/app/features/courier/presentation/widgets/order/courier_order_state_to_show'
import type { EnumCancelDebtFrom } from '@/app/features/debt/enums/enum_cancel_debt_from'
import { CancelDebtCubit } from '@/app/features/debt/presentation/cubit/cancel_debt_cubit'
import { returnFromDebts } from '@/app/features/debt/utils/return_from_debts'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { TabsnavigationCubit } from '@/app/shared/presentation/cubit/tabsnavigation_cubit'
import { SharedHeaderWhite } from '@/app/shared/presentation/widgets/header/shared_header'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import { useResumed } from '@/app/utils/hooks/use_resumed'
import { getStringForMessageWithUserName } from '@/app/utils/support/support_greeting'
import { utilOpenWhatsappChat } from '@/app/utils/support/util_open_whatsapp_chat'
import { getStringForMessageWithUserNameForYappyOrder } from '@/app/utils/support/util_whatsapp_messages'
import { MarketOrderModel } from '../../data/models/market_order_model'
import type { OrderModel } from '../../data/models/order_model'
import { EnumOrderStatus } from '../../enums/enum_order_status'
import { EnumOrderType } from '../../enums/enum_order_type'
import { MarketOrderPageComeFromEnum } from '../../enums/market_order_page_come_from_enum'
import { utilOrderWasCreatedWithYappy } from '../../utils/util_order_payment'
import { OrderCubit } from '../cubit/order_cubit'
import type { KnownOrder, OrderState } from '../cubit/order_state'
import { OrderPageLoadingState } from '../widgets/loading/order_page_loading_state'
import { MarketOrderStateToShow } from '../widgets/market_order_state_to_show'
import { OrderPageErrorState } from '../widgets/order_page_error_state'

interface OrderPageProps {
  known: KnownOrder
  /** As it was known when the page was opened. */
  order?: OrderModel
  comesFrom: MarketOrderPageComeFromEnum
  /** Where a debt has stopped the customer. Once the order is paid, they go back there. */
  returnWhenPaid?: EnumCancelDebtFrom
}

/** One order, followed live. */
export default function OrderPage({ known, order, ...origin }: OrderPageProps) {
  return (
    <CubitProvider type={OrderCubit} start={(cubit) => cubit.initialize(known, order)}>
      <OrderContent {...origin} />
    </CubitProvider>
  )
}

function OrderContent({ comesFrom, returnWhenPaid }: Omit<OrderPageProps, 'known' | 'order'>) {
  const page = usePage()
  const cubit = useCubit(OrderCubit)
  const tabs = useCubit(TabsnavigationCubit)
  const settings = useCubit(GlobalSettingsCubit)
  const state = useCubitState(OrderCubit)
  // Many texts of the page come with them.
  useCubitState(GlobalSettingsCubit)
  useScreenName('zuvi_page_order')
  useEffect(() => void settings.getPaymentMethodsYappySettings(), [settings])
  useResumed(() => void cubit.getOrder())

  // What was owed for it may be paid.
  useCubitListener(CancelDebtCubit, ({ status }) => {
    if (status !== 'initial' && status !== 'loading') void cubit.getOrder()
  })

  const comesFromList = comesFrom === MarketOrderPageComeFromEnum.profile
  const goBack = () => {
    if (returnWhenPaid && state.order && !state.order.additionalInfo?.debt) return returnFromDebts(returnWhenPaid)
    if (comesFromList) return page.close()
    tabs.navigateToIndexAndRebuildFeature(0)
    page.popUntil('/home')
  }
  useBackGuard(goBack)

  return (
    <SharedInternetMessageProvider>
      <SharedHeaderWhite
        title={titleOf(state)}
        showBackArrow={comesFromList}
        onBack={goBack}
        onTapHelp={() => void askForHelp(state)}
      >
        {state.order ? (
          <OrderPageLoadedState order={state.order} />
        ) : state.hasFailed ? (
          <OrderPageErrorState />
        ) : (
          <OrderPageLoadingState status={state.status} type={state.type} />
        )}
      </SharedHeaderWhite>
    </SharedInternetMessageProvider>
  )
}

function OrderPageLoadedState({ order }: { order: OrderModel }) {
  return order instanceof MarketOrderModel ? (
    <MarketOrderStateToShow order={order} />
  ) : (
    <CourierOrderStateToShow order={order} />
  )
}

/** Nobody is to pay for the order of another customer, whose notification they have tapped. */
function titleOf({ status, orderNumber, order, isMissing }: OrderState): string {
  const isTheirs = order !== undefined || !isMissing
  if (isTheirs && status === EnumOrderStatus.pendingPayment) return translate('market_order_pending')
  return `${translate('step3_order')}${orderNumber ? ` #${orderNumber}` : ''}`
}

async function askForHelp({ order, orderNumber: orderId }: OrderState): Promise<void> {
  const isYappy = order && (order.type === EnumOrderType.preOrder || utilOrderWasCreatedWithYappy(order))
  const analytics = new ZuviAnalytics()
  if (isYappy) analytics.logWhatsapp('order_yappy')
  else analytics.logWhatsapp('order', { orderId })
  await utilOpenWhatsappChat(
    isYappy ? getStringForMessageWithUserNameForYappyOrder() : getStringForMessageWithUserName({ orderId }),
  )
}
