import { use } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { TitleIdContext } from '@/app/core/routes/title_id'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { SharedHtml } from '@/app/shared/presentation/widgets/text/shared_html'
import { shortMoney } from '@/app/utils/text/money'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { buyMembership, priceSmartFunctionRenew } from '../../../utils/open_club_page'
import { MembershipCreationCubit } from '../../cubit/membership_creation_cubit'
import { askToAcceptConditions } from '../ask_to_accept_conditions'
import { ClubButton } from '../club_button'
import type { StepProps } from '../price_smart_onboarding'
import { CustomRibbon } from '../ribbon/custom_ribbon'
import { PriceSmartLogo } from './linking_step'
import styles from './welcome_step.module.css'

/** Leads members to the linking, and others to a membership. */
export function WelcomeStep({ close }: StepProps) {
  const cubit = useCubit(MembershipCreationCubit)
  const { landing } = useCubitState(GlobalSettingsCubit).pricesmartSettings ?? {}
  return (
    <div className={styles.step}>
      <button className={`touch ${styles.close}`} aria-label={translate('close')} onClick={close}>
        <Icon icon={AppIcons.close} size={28} color="var(--night)" />
      </button>
      <PriceSmartLogo />
      <h1 id={use(TitleIdContext)} className={styles.title}>
        {landing?.textMembershipRequired ?? translate('pricesmart_shopping')}
      </h1>
      <ClubButton text={translate('pricesmart_membership')} onTap={() => cubit.goTo('number')} />
      <hr className={styles.line} />
      <Offer onBought={() => cubit.goTo('bought')} />
      <hr className={styles.line} />
      <p className={styles.again}>{landing?.text4 ?? translate('pricesmart_renew_now')}</p>
      <ClubButton look="line" text={translate('pricesmart_renew')} onTap={priceSmartFunctionRenew} />
    </div>
  )
}

function Offer({ onBought }: { onBought: () => void }) {
  const { landing } = useCubitState(GlobalSettingsCubit).pricesmartSettings ?? {}
  const { offer, annualPrice, text1, text2, text3 } = landing ?? {}
  const content = (
    <div className={styles.offer}>
      <h2>{text1 ?? translate('pricesmart_not_membership')}</h2>
      <p>{text2 ?? translate('pricesmart_buy_and_save')}</p>
      <div className={styles.html}>
        <SharedHtml html={text3 ?? translate('pricesmart_offert')} />
      </div>
      <strong>
        {shortMoney(annualPrice ?? Number(translate('pricesmart_price_anual')))} {translate('pricesmart_anual')}
      </strong>
      <ClubButton
        look="line"
        text={translate('pricesmart_buy')}
        onTap={() => askToAcceptConditions(landing?.conditions, () => buyMembership(onBought))}
      />
    </div>
  )
  return (
    <div className={`card ${styles.card}`}>
      {offer?.active ? (
        <CustomRibbon
          nearLength={60}
          farLength={90}
          color="#ff180a"
          title={translate('pricesmart_saving', { quantity: offer.quantity ?? '10%' })}
          titleStyle={{ color: 'white', font: '800 13px/1 var(--sans)' }}
        >
          {content}
        </CustomRibbon>
      ) : (
        content
      )}
    </div>
  )
}
