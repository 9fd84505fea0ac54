import { use } from 'react'
import { translate } from '@/app/core/localization/translate'
import { TitleIdContext } from '@/app/core/routes/title_id'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { Conditions } from '../../data/models/pricesmart_settings_model'
import styles from './ask_to_accept_conditions.module.css'
import { ClubButton } from './club_button'

/** Shows what to know before buying a membership. */
export function askToAcceptConditions(conditions: Conditions | undefined, onAccepted: () => void): void {
  void utilShowAlertDialog<true>((close) => (
    <ConditionsCard conditions={conditions} onClose={() => close()} onAccept={() => close(true)} />
  )).then((isAccepted) => isAccepted && onAccepted())
}

interface ConditionsCardProps {
  conditions: Conditions | undefined
  onClose: () => void
  onAccept: () => void
}

function ConditionsCard({ conditions, onClose, onAccept }: ConditionsCardProps) {
  return (
    <div className={styles.card} data-biz="home">
      <button className={`touch ${styles.close}`} aria-label={translate('close')} onClick={onClose}>
        <Icon icon={AppIcons.close} size={28} color="var(--night)" />
      </button>
      <h1 id={use(TitleIdContext)}>{conditions?.offerConditions ?? translate('pricesmart_conditions')}</h1>
      <h2>{conditions?.membershipType ?? translate('pricesmart_diamond')}</h2>
      <div className={styles.text}>{conditions?.description ?? translate('pricesmart_credit')}</div>
      <ClubButton text={translate('pricesmart_accept')} onTap={onAccept} />
      <ClubButton look="plain" text={translate('btn_cancel_name')} onTap={onClose} />
    </div>
  )
}
