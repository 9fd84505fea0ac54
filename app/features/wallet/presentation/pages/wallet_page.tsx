import { useEffect } from 'react'
import { useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { EnumCancelDebtFrom } from '@/app/features/debt/enums/enum_cancel_debt_from'
import { DebtOverview } from '@/app/features/debt/presentation/widgets/debt_overview'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { CalmRoom } from '@/app/shared/presentation/widgets/calm_room/calm_room'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import { PageHeader } from '@/app/shared/presentation/widgets/page_header/page_header'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import exclamationAdd from '@/assets/images/exclamation_add.png'
import type { CardResponseModel } from '../../data/models/card_response_model'
import { EnumOpenWalletFrom } from '../../enums/enum_open_wallet_from'
import { EnumWalletBottomSheetAction } from '../../enums/enum_wallet_bottom_sheet_action'
import { utilGetZuviCashAndDebt } from '../../utils/util_get_zuvi_cash_and_debt'
import { walletSortCards } from '../../utils/wallet_sort_cards'
import { CardListCubit } from '../cubit/card_list_cubit'
import { walletFormBottomSheet } from '../widgets/forms/wallet_form_bottom_sheet'
import { AddPaymentMethod } from '../widgets/methods/wallet_cards'
import { WalletZuviCash } from '../widgets/methods/wallet_zuvi_cash'
import { WalletCardWidget } from '../widgets/page/wallet_card_widget'
import { WalletLoadingList } from '../widgets/page/wallet_loading_list'
import { WalletYappiRow } from '../widgets/page/wallet_yappi_row'
import styles from './wallet_page.module.css'

/** Everything that the customer can pay with. */
export default function WalletPage() {
  useScreenName('zuvi_page_wallet')
  useEffect(load, [])
  return (
    <SharedInternetMessageProvider>
      <div className={styles.page} data-biz="account">
        <PageHeader title={translate('title_my_wallet')} showDivider />
        <main>
          <WalletBody />
        </main>
      </div>
    </SharedInternetMessageProvider>
  )
}

function load(): void {
  utilGetZuviCashAndDebt()
  void injector.get(CardListCubit).getAllCardsKeepingSelected()
  void injector.get(UserProfileCubit).userCheck()
}

function WalletBody() {
  const { status, isShown, cards = [] } = useCubitState(CardListCubit)
  if (isShown) return <WalletLoadedState cards={walletSortCards(cards)} />
  if (status === 'loading') return <WalletLoadingList />
  if (status !== 'failed') return <WalletEmptyState />
  return <FailurePanel isImmediate onRetry={load} />
}

const addCard = () => walletFormBottomSheet(EnumOpenWalletFrom.wallet, EnumWalletBottomSheetAction.create)

function WalletLoadedState({ cards }: { cards: readonly CardResponseModel[] }) {
  const page = usePage()
  useCubitListener(UserProfileCubit, ({ status }) => {
    if (status === 'failed' && page.isHere) utilOrderErrorMessage({ body: translate('trouble_loading') })
  })
  return (
    <div className={styles.methods}>
      <CalmRoom>
        <DebtOverview cancelDebtFrom={EnumCancelDebtFrom.wallet} />
      </CalmRoom>
      <WalletZuviCash color="var(--brand)" />
      <div className={styles.rows}>
        <WalletYappiRow />
        {cards.map((card) => (
          <WalletCardWidget key={card.id} card={card} />
        ))}
        <AddPaymentMethod
          onTap={() => {
            new ZuviAnalytics().logWallet('wallet_settings')
            addCard()
          }}
        />
      </div>
    </div>
  )
}

function WalletEmptyState() {
  return (
    <div className={styles.empty}>
      <img src={exclamationAdd} alt="" />
      <h2>{translate('no_method_content_wallet')}</h2>
      <AddPaymentMethod onTap={addCard} />
    </div>
  )
}
