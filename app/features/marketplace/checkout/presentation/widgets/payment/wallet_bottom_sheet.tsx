import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import { CardListCubit } from '@/app/features/wallet/presentation/cubit/card_list_cubit'
import { SharedWalletCards } from '@/app/features/wallet/presentation/widgets/methods/shared_wallet_cards'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { showZuviBottomSheet } from '@/app/shared/presentation/widgets/sheets/zuvi_bottom_sheet'
import { utilGetDynamicTexts } from '@/app/utils/calls/util_settings_messages'
import exclamationError from '@/assets/images/exclamation_error.png'
import { MarketOrderCreationInfoCubit } from '../../cubit/market_order_creation_info_cubit'
import styles from './wallet_bottom_sheet.module.css'

interface RefusedPayment {
  title?: string
  content?: string
  payText?: string
  /** Tries again with the card that has been chosen. */
  onPay: () => void
}

/** A card was refused: the customer can choose another and pay at once. */
export function utilOrderWalletBottomSheet({ onPay, ...texts }: RefusedPayment): void {
  void injector.get(CardListCubit).getAllCardsKeepingSelected()
  const sheet = (close: () => void) => (
    <WalletBottomSheet
      {...texts}
      onPay={() => {
        close()
        onPay()
      }}
    />
  )
  showZuviBottomSheet(sheet, { title: translate('wallet_title') })
}

function WalletBottomSheet({
  title = translate('payorder_error'),
  content = translate('payorder_error_funds'),
  payText = utilGetDynamicTexts('market_wallet_pay_button'),
  onPay,
}: RefusedPayment) {
  const cardList = useCubit(CardListCubit)
  const info = useCubit(MarketOrderCreationInfoCubit)
  const chosen = useCubitState(CardListCubit, ({ selectedCard }) => selectedCard)
  return (
    <div className={styles.sheet}>
      <div className={styles.content}>
        <img src={exclamationError} width={70} alt="" />
        <h2>{title}</h2>
        <p>{content}</p>
        <SharedWalletCards
          isCardSelected={({ id }) => id === chosen?.id}
          onSelectCard={({ id }) => cardList.selectCard(id)}
        />
      </div>
      <footer className={styles.bar}>
        <SharedAcceptBtn
          text={payText}
          color="#6a9eb8"
          height={56}
          fontSize={19}
          width={innerWidth > 400 ? 340 : 300}
          isEnabled={chosen !== undefined && !chosen.isCardExpired}
          onTap={() => {
            if (chosen) info.setCard(chosen)
            onPay()
          }}
        />
      </footer>
    </div>
  )
}
