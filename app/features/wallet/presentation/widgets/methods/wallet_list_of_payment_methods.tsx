import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { DebtOverview } from '@/app/features/debt/presentation/widgets/debt_overview'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { CalmRoom } from '@/app/shared/presentation/widgets/calm_room/calm_room'
import { EnumOpenWalletFrom } from '../../../enums/enum_open_wallet_from'
import { EnumPaymentMethodsToShow } from '../../../enums/enum_payment_methods_to_show'
import { EnumWalletBottomSheetAction } from '../../../enums/enum_wallet_bottom_sheet_action'
import { CardListCubit } from '../../cubit/card_list_cubit'
import { walletFormBottomSheet } from '../forms/wallet_form_bottom_sheet'
import { MissingCards } from './missing_cards'
import type { WalletArguments } from './wallet'
import { AddPaymentMethod, WalletCards } from './wallet_cards'
import styles from './wallet_list_of_payment_methods.module.css'
import { WalletWarningMessage } from './wallet_warning_message'
import { WalletYappyPaymentMethodCard } from './wallet_yappy_payment_method_card'

const { credit, yappy, creditGlobalYappyDisabled } = EnumPaymentMethodsToShow

const analyticsOrigins = {
  [EnumOpenWalletFrom.courier]: 'wallet_courier',
  [EnumOpenWalletFrom.wallet]: 'wallet_settings',
  [EnumOpenWalletFrom.marketplace]: 'wallet_marketplace',
  [EnumOpenWalletFrom.yappi]: 'wallet_marketplace',
} as const

/** The customer's cards and Yappy, as far as they are offered. */
export function WalletListOfPaymentMethods(methods: WalletArguments) {
  const { color, openWalletFrom, cancelDebtFrom, paymentMethodsToShow } = methods
  const cardList = useCubit(CardListCubit)
  const { isShown, cards = [], paymentType } = useCubitState(CardListCubit)
  const addCard = () => walletFormBottomSheet(openWalletFrom, EnumWalletBottomSheetAction.create)

  if (!isShown) return <MissingCards color={color} onAddCard={addCard} />
  return (
    <div role="radiogroup" aria-label={translate('wallet_title')} className={styles.methods}>
      {paymentMethodsToShow !== yappy && cards.length === 0 && (
        <WalletWarningMessage color={color} onAddCard={addCard} />
      )}
      {paymentMethodsToShow !== yappy && cards.length > 0 && (
        <>
          <CalmRoom>
            <DebtOverview cancelDebtFrom={cancelDebtFrom} />
          </CalmRoom>
          {cards.map((card) => (
            <WalletCards
              key={card.id}
              card={card}
              color={color}
              isSelected={card.selected}
              onTap={() => cardList.selectCard(card.id)}
            />
          ))}
          <AddPaymentMethod
            onTap={() => {
              new ZuviAnalytics().logWallet(analyticsOrigins[openWalletFrom])
              addCard()
            }}
          />
        </>
      )}
      {![credit, yappy, creditGlobalYappyDisabled].includes(paymentMethodsToShow) && <WalletPaymentMethodDivider />}
      {paymentMethodsToShow !== credit && (
        <WalletYappyPaymentMethodCard
          color={color}
          isSelected={paymentType === EnumPaymentType.yappy}
          paymentMethodsToShow={paymentMethodsToShow}
        />
      )}
    </div>
  )
}

function WalletPaymentMethodDivider() {
  return (
    <div className={styles.or} role="presentation">
      {translate('wallet_or')}
    </div>
  )
}
