import { translate } from '@/app/core/localization/translate'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import warning from '@/assets/icons/warning.png'
import styles from './wallet_warning_message.module.css'

/** There is no card to pay with yet. */
export function WalletWarningMessage({ color, onAddCard }: { color: string; onAddCard: () => void }) {
  return (
    <div className={styles.message}>
      <img src={warning} width={37} height={37} alt="" />
      <p>{translate('no_method_content')}</p>
      <SharedAcceptBtn
        text={translate('btn_wallet')}
        color={color}
        width={156}
        height={40}
        fontSize={19}
        onTap={onAddCard}
      />
    </div>
  )
}
