import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { MarketOrderPageComeFromEnum } from '@/app/features/order/enums/market_order_page_come_from_enum'
import { OrderHistoryCard } from '@/app/features/order/presentation/widgets/history/order_history_card'
import { CardOrderHistoryShimmer } from '@/app/features/order/presentation/widgets/history/order_history_shimmer'
import { openOrder } from '@/app/features/order/utils/open_order'
import type { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import { PageHeader } from '@/app/shared/presentation/widgets/page_header/page_header'
import { CustomShimmer, ShimmerShape } from '@/app/shared/presentation/widgets/shimmer/custom_shimmer'
import { utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import { useReconnected } from '@/app/utils/hooks/use_reconnected'
import { utilOpenWhatsappChat } from '@/app/utils/support/util_open_whatsapp_chat'
import { money } from '@/app/utils/text/money'
import exclamationGrey from '@/assets/images/exclamation-grey.png'
import success from '@/assets/images/success.png'
import type { AllDebtInfoModel } from '../../data/models/all_debt_info_model'
import type { EnumCancelDebtFrom } from '../../enums/enum_cancel_debt_from'
import { payDebts } from '../../utils/pay_debts'
import { withAmounts } from '../../utils/util_debt_error_messages'
import { CancelDebtCubit } from '../cubit/cancel_debt_cubit'
import { DebtInfoCubit } from '../cubit/debt_info_cubit'
import { askToPayDebt } from '../widgets/ask_to_pay_debt'
import { showDebtCreditCardBottomSheet } from '../widgets/debt_credit_card_bottom_sheet'
import { DebtIndiaCard } from '../widgets/debt_india_card'
import { DebtWarningWidget } from '../widgets/debt_warning_widget'
import styles from './debt_details_page.module.css'

interface DebtDetailsPageProps {
  cancelDebtFrom: EnumCancelDebtFrom
  /** What was owed when the customer set out for this page. */
  previousDebt?: number
}

/** What the customer owes, and for what. */
export default function DebtDetailsPage({ cancelDebtFrom, previousDebt }: DebtDetailsPageProps) {
  return (
    <SharedInternetMessageProvider>
      <div className={styles.page} data-biz="account">
        <PageHeader title={translate('debt_details_page_header')} showDivider />
        <DebtDetails cancelDebtFrom={cancelDebtFrom} previousDebt={previousDebt} />
      </div>
    </SharedInternetMessageProvider>
  )
}

function DebtDetails({ cancelDebtFrom, previousDebt }: DebtDetailsPageProps) {
  const { status, debtInfo } = useCubitState(DebtInfoCubit)
  if (status === 'failed') return <ErrorState />
  if (status !== 'loaded' || !debtInfo) return <LoadingState />
  if (debtInfo.totalDebt <= 0) return <DebtAlreadyPaidEmptyState previousDebt={previousDebt} />
  return (
    <>
      <LoadedState debts={debtInfo} cancelDebtFrom={cancelDebtFrom} />
      <BottomNavigationBar debts={debtInfo} cancelDebtFrom={cancelDebtFrom} />
    </>
  )
}

interface LoadedStateProps {
  debts: AllDebtInfoModel
  cancelDebtFrom: EnumCancelDebtFrom
}

function LoadedState({ debts, cancelDebtFrom }: LoadedStateProps) {
  const { debtIndia, debtPanama, ordersWithDebt } = debts
  // Whoever pays the only debt on its order's page is through.
  const returnWhenPaid = ordersWithDebt.length === 1 && debtIndia <= 0 ? cancelDebtFrom : undefined
  return (
    <main className={styles.debts}>
      <DebtWarningWidget>{utilGetSettingsMessage('debt_details_page_warning')}</DebtWarningWidget>
      {debtIndia > 0 && (
        <DebtIndiaCard amount={debtIndia} returnToOrigin={debtPanama <= 0} cancelDebtFrom={cancelDebtFrom} />
      )}
      {ordersWithDebt.map((order) => (
        <OrderHistoryCard
          key={order.id}
          order={order}
          onTap={() => void openOrder(order, MarketOrderPageComeFromEnum.profile, returnWhenPaid)}
        />
      ))}
    </main>
  )
}

function BottomNavigationBar({ debts, cancelDebtFrom }: LoadedStateProps) {
  const cancelDebt = useCubit(CancelDebtCubit)
  const payment = useCubitState(CancelDebtCubit)
  const isPaying = payment.status === 'loading'
  const { totalDebt } = debts
  const pay = (card?: CardResponseModel) => cancelDebt.cancelAllDebts(debts, card)
  return (
    <footer className={styles.bar}>
      <div className={styles.total}>
        {translate('debt_details_page_total_debt')}
        <b>{money(totalDebt)}</b>
      </div>
      <SharedAcceptBtn
        text={translate('error_msg_debt_pay_button')}
        height={56}
        isLoading={isPaying && !payment.isV2Payment}
        onTap={() => !isPaying && askToPayDebt('details', totalDebt, () => payDebts(pay, { cancelDebtFrom }))}
      />
      <button
        className={styles.other}
        disabled={isPaying}
        onClick={() => showDebtCreditCardBottomSheet({ onPay: (card) => void payDebts(pay, { card, cancelDebtFrom }) })}
      >
        {translate('order_debt_change_method')}
      </button>
    </footer>
  )
}

function DebtAlreadyPaidEmptyState({ previousDebt }: { previousDebt?: number }) {
  return (
    <main className={styles.message}>
      <img src={success} width={100} alt="" />
      <h2>{utilGetSettingsMessage('debt_details_debt_already_paid')}</h2>
      <p>
        {previousDebt
          ? withAmounts('debt_details_debt_already_paid_content', { debt: previousDebt })
          : utilGetSettingsMessage('debt_details_debt_already_paid_content_short')}
      </p>
    </main>
  )
}

function ErrorState() {
  const debtInfo = useCubit(DebtInfoCubit)
  useReconnected(() => debtInfo.getUserDebtDetailed())
  return (
    <>
      <main className={styles.message} role="alert">
        <img src={exclamationGrey} width={60} alt="" />
        <h2>{translate('something_went_wrong')}</h2>
        <p>{translate('trouble_loading')}</p>
      </main>
      <footer className={styles.bar}>
        <SharedAcceptBtn text={translate('refresh')} height={56} onTap={() => void debtInfo.getUserDebtDetailed()} />
        <button className={styles.other} onClick={() => void utilOpenWhatsappChat('')}>
          {translate('error_msg_button')}
        </button>
      </footer>
    </>
  )
}

function LoadingState() {
  return (
    <CustomShimmer>
      <div className={styles.debts}>
        <div className={styles.loadingWarning}>
          <ShimmerShape width={20} height={20} />
          <ShimmerShape width="75%" height={12} />
        </div>
        {[1, 2, 3].map((card) => (
          <CardOrderHistoryShimmer key={card} />
        ))}
      </div>
    </CustomShimmer>
  )
}
