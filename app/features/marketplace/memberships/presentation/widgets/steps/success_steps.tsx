import { use, type ReactNode } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { TitleIdContext } from '@/app/core/routes/title_id'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { utilSettingPricemast } from '../../../utils/util_setting_pricesmart'
import { MembershipCreationCubit } from '../../cubit/membership_creation_cubit'
import { ClubButton } from '../club_button'
import type { StepProps } from '../price_smart_onboarding'
import styles from './success_steps.module.css'

/** The membership is linked. */
export function DoneStep({ isFromProfile, proceed }: StepProps) {
  const text = translate(isFromProfile ? 'pricesmart_step5_details_button' : 'pricesmart_step5_primary_button')
  return (
    <Success messageKey="empty_state_success_membership">
      <ClubButton text={text} onTap={proceed} />
    </Success>
  )
}

/** The customer has bought a membership, which is still to be linked. */
export function BoughtStep({ isFromProfile, proceed }: StepProps) {
  const cubit = useCubit(MembershipCreationCubit)
  return (
    <Success messageKey="empty_state_success_buy_pricesmart">
      <ClubButton text={translate('pricesmart_membership')} onTap={() => cubit.goTo('number')} />
      {!isFromProfile && <ClubButton look="plain" text={translate('pricesmart_go_merchant1')} onTap={proceed} />}
    </Success>
  )
}

function Success({ messageKey, children }: { messageKey: string; children: ReactNode }) {
  const message = utilSettingPricemast(messageKey)
  return (
    <div className={styles.success}>
      <span className={styles.ring}>
        <Icon icon={AppIcons.check} size={42} />
      </span>
      <h1 id={use(TitleIdContext)}>{message?.title ?? translate('pricesmart_step5_title')}</h1>
      <p>{message?.description}</p>
      {children}
    </div>
  )
}
