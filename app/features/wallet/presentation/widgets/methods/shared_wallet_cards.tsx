import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { DisableWidget } from '@/app/shared/presentation/widgets/wrappers/disable_widget'
import { useSignedIn } from '@/app/utils/hooks/use_signed_in'
import type { CardResponseModel } from '../../../data/models/card_response_model'
import { EnumOpenWalletFrom } from '../../../enums/enum_open_wallet_from'
import { EnumWalletBottomSheetAction } from '../../../enums/enum_wallet_bottom_sheet_action'
import { CardListCubit } from '../../cubit/card_list_cubit'
import { walletFormBottomSheet } from '../forms/wallet_form_bottom_sheet'
import { MissingCards } from './missing_cards'
import styles from './shared_wallet_cards.module.css'
import { AddPaymentMethod, WalletCards } from './wallet_cards'

interface SharedWalletCardsProps {
  isCardSelected: (card: CardResponseModel) => boolean
  onSelectCard: (card: CardResponseModel) => void
}

/** The cards to choose from in a sheet. */
export function SharedWalletCards(props: SharedWalletCardsProps) {
  const isSignedIn = useSignedIn()
  return (
    <DisableWidget isDisabled={!isSignedIn} fade>
      <Cards {...props} />
    </DisableWidget>
  )
}

function Cards({ isCardSelected, onSelectCard }: SharedWalletCardsProps) {
  const { isShown, cards = [] } = useCubitState(CardListCubit)
  const addCard = () =>
    walletFormBottomSheet(EnumOpenWalletFrom.marketplace, EnumWalletBottomSheetAction.create, { onAdded: onSelectCard })

  if (!isShown) return <MissingCards color="#6a9eb8" onAddCard={addCard} />
  return (
    <div role="radiogroup" aria-label={translate('wallet_title')} className={styles.cards}>
      {cards.map((card) => (
        <WalletCards
          key={card.id}
          card={card}
          color="var(--brand)"
          isSelected={isCardSelected(card)}
          onTap={() => onSelectCard(card)}
        />
      ))}
      <AddPaymentMethod
        backgroundColor="var(--paper-low)"
        onTap={() => {
          new ZuviAnalytics().logWallet('wallet_settings')
          addCard()
        }}
      />
    </div>
  )
}
