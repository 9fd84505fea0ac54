import { useEffect, useEffectEvent } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { injector } from '@/app/core/DI/service_locator'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import { usePage } from '@/app/core/routes/page'
import { loginBottomSheet } from '@/app/features/authentication/presentation/widgets/login_bottom_sheet'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import { utilShowFlushBar } from '@/app/shared/presentation/widgets/notices/util_show_flush_bar'
import { untilTold } from '@/app/shared/presentation/widgets/overlay/until_told'
import { showZuviBottomSheet } from '@/app/shared/presentation/widgets/sheets/zuvi_bottom_sheet'
import { KeyboardDoneOption } from '@/app/shared/presentation/widgets/wrappers/keyboard_done_option'
import { sayAloud } from '@/app/utils/phone/say_aloud'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { MarketOrderModel } from '../../../data/models/market_order_model'
import type { OrderModel } from '../../../data/models/order_model'
import { courierNameOf } from '../../../utils/courier_name_of'
import { utilOrderWasCreatedWithYappy } from '../../../utils/util_order_payment'
import { RatingCubit } from '../../cubit/rating_cubit'
import type { RatedParty } from '../../cubit/rating_state'
import { deliveryTimeOf } from './delivery_time_of'
import { PartyQuestion } from './party_question'
import { RatingRetry } from './rating_retry'
import styles from './rating_sheet.module.css'
import { RatingWrapBaksheesh } from './rating_wrap_baksheesh'

export const ratingSheetName = 'rating'

/** Asks how a delivered order was, and gives what closes the question. What is not sent is forgotten. */
export function rateOrderSheet(
  order: OrderModel,
  rating: RatingCubit,
  { onClosed = () => rating.clearFeedback() } = {},
): () => void {
  return showZuviBottomSheet(
    (close) => (
      <CubitProvider type={RatingCubit} value={rating}>
        <RateOrderBuilder order={order} close={close} />
      </CubitProvider>
    ),
    { title: translate('rating_order'), name: ratingSheetName, resizeToAvoidBottomInset: true, inCLose: onClosed },
  )
}

function RateOrderBuilder({ order, close }: { order: OrderModel; close: () => void }) {
  const { step, feedback } = useCubitState(RatingCubit)
  const isRatedAlready = step === 'ready' && feedback !== undefined
  const leave = useEffectEvent(close)
  useEffect(() => {
    if (isRatedAlready) {
      leave()
      void confirm(translate('rating_known'))
    }
    if (step !== 'sent') return
    sayAloud(translate('rating_sent'))
    // The customer sees the tick first.
    const timer = setTimeout(() => leave(), 500)
    return () => clearTimeout(timer)
  }, [step, isRatedAlready])

  const color = order instanceof MarketOrderModel ? order.orderColor : 'var(--brand)'
  return step === 'loading' || step === 'failed' ? (
    <RatingRetry order={order} color={color} />
  ) : (
    <SharedInternetMessageProvider>
      <KeyboardDoneOption textColor={color}>
        <RatingForm order={order} color={color} close={close} />
      </KeyboardDoneOption>
    </SharedInternetMessageProvider>
  )
}

function RatingForm({ order, color, close }: { order: OrderModel; color: string; close: () => void }) {
  const page = usePage()
  const rating = useCubit(RatingCubit)
  const state = useCubitState(RatingCubit)
  const hasConnection = useCubitState(InternetCubit, (internet) => internet.hasConnection)
  const isOfShop = order instanceof MarketOrderModel
  const parties: RatedParty[] = isOfShop ? ['courier', 'merchant'] : ['courier']
  const isPrivate = order.orderDetails !== undefined && !order.orderDetails.isCorporate
  const canTip = state.courier.stars > 2 && isPrivate && !utilOrderWasCreatedWithYappy(order)

  const send = () =>
    untilTold(async () => {
      const isSent = await rating.sendFeedback(order)
      if (isSent && page.isHere) return
      // A link has led elsewhere meanwhile.
      if (isSent) return confirm(translate('rating_sent'))
      // The sheet itself says that an earlier one had arrived, or that the phone is offline.
      if (rating.state.feedback) return
      const internet = injector.get(InternetCubit)
      await internet.changeState()
      if (!internet.state.hasConnection) return
      if (!rating.mayHaveArrived(order)) return tellOfFailure()
      close()
      utilOrderErrorMessage({ body: translate('rating_unknown') })
    })
  return (
    <div className={styles.form}>
      <h2>{translate(isOfShop ? 'rating_market' : 'rating_you_want')}</h2>
      <p className={styles.time}>{deliveryTimeOf(order)}</p>
      <PartyQuestion
        party="courier"
        question={`${translate('rating_question_first')} `}
        name={courierNameOf(order)}
        color={color}
      >
        {canTip && <RatingWrapBaksheesh color={color} />}
      </PartyQuestion>
      {isOfShop && (
        <PartyQuestion
          party="merchant"
          question={translate('rating_question_first_market')}
          name={order.additionalInfo?.merchantName ?? order.merchant?.name ?? ''}
          color={color}
        />
      )}
      <div className={styles.send}>
        <SharedAcceptBtn
          text={translate('rating_send')}
          height={56}
          fontSize={19}
          color={color}
          isEnabled={hasConnection && state.canSend(parties)}
          isLoading={state.step === 'sending'}
          showCheck={state.step === 'sent'}
          // The session may have ended meanwhile.
          onTap={() => (preferences.isGuest ? loginBottomSheet() : void (state.step === 'ready' && send()))}
        />
      </div>
    </div>
  )
}

const confirm = (text: string) => utilShowFlushBar(AppIcons.checkCircle, text, { iconColor: 'var(--success)' })

async function tellOfFailure(): Promise<void> {
  await utilShowFlushBar(AppIcons.smileySad, translate('rating_error_modal_text'), {
    iconColor: 'var(--error-glow)',
    flushbarPosition: 'bottom',
  })
}
