import { translate } from '@/app/core/localization/translate'
import { WalletCheckIcon } from '@/app/shared/presentation/widgets/buttons/wallet_check_icon'
import circleAdd from '@/assets/icons/circle-add.png'
import type { CardResponseModel } from '../../../data/models/card_response_model'
import { cardPictures } from '../../../utils/card_pictures'
import styles from './wallet_cards.module.css'
import { WalletPaymentMethodCard } from './wallet_payment_method_card'

interface WalletCardsProps {
  card: CardResponseModel
  /** That of the mark of the chosen card. */
  color: string
  isSelected: boolean
  onTap: () => void
}

/** One card to choose from. It belongs into a group of radio buttons. */
export function WalletCards({ card, color, isSelected, onTap }: WalletCardsProps) {
  const isExpired = card.isCardExpired
  return (
    <div className={styles.row} data-is-expired={isExpired}>
      <WalletPaymentMethodCard
        role="radio"
        aria-checked={isSelected && !isExpired}
        disabled={isExpired}
        borderColor={isExpired ? 'rgb(237 46 126 / 71%)' : 'var(--paper-low)'}
        backgroundColor={isExpired ? undefined : 'var(--paper-low)'}
        onClick={onTap}
      >
        <img src={cardPictures[card.type]} width={42} alt={card.creditCardBrand} />
        <span className={styles.label}>
          {card.shortName}
          {isExpired && <TextExpiredCard />}
        </span>
        <WalletCheckIcon color={color} isSelected={isSelected && !isExpired} />
      </WalletPaymentMethodCard>
    </div>
  )
}

function TextExpiredCard() {
  return <small className={styles.expired}>· {translate('expired')}</small>
}

interface AddPaymentMethodProps {
  backgroundColor?: string
  onTap: () => void
}

/** The last row of every list of cards. */
export function AddPaymentMethod({ backgroundColor, onTap }: AddPaymentMethodProps) {
  return (
    <WalletPaymentMethodCard backgroundColor={backgroundColor} borderColor={backgroundColor} onClick={onTap}>
      <img className={styles.plus} src={circleAdd} width={30} alt="" />
      <span className={styles.label}>{translate('add_payment_expansion')}</span>
    </WalletPaymentMethodCard>
  )
}
