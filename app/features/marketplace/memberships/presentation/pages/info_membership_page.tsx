import { useEffect } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import { PageHeader } from '@/app/shared/presentation/widgets/page_header/page_header'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { utilDateFormat } from '@/app/utils/time/date_texts'
import paste from '@/assets/icons/paste.png'
import logo from '@/assets/images/pricesmart_logo.png'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import { getActiveMemberShip, isExpiredMembership } from '../../utils/active_membership'
import { openClubShops, priceSmartFunctionRenew } from '../../utils/open_club_page'
import { ClubButton } from '../widgets/club_button'
import styles from './info_membership_page.module.css'

/** The membership that the customer has linked, and the way to the shops of the club. */
export default function InfoMembershipPage() {
  useScreenName('zuvi_page_membership_pricesmart')
  // The customer may still be on the way, or renew from here.
  const membership = useCubitState(UserProfileCubit, (state) => getActiveMemberShip(state))
  const isExpired = isExpiredMembership(membership)
  const userProfile = useCubit(UserProfileCubit)
  const hasFailed = useCubitState(UserProfileCubit, ({ status }) => status === 'failed')
  // Who has just linked it may come before it is known.
  useEffect(() => {
    if (!getActiveMemberShip()) void userProfile.userCheck()
  }, [userProfile])
  return (
    <SharedInternetMessageProvider>
      <main className={styles.page} data-biz="home">
        <PageHeader title={translate('pricesmart_settings')} />
        <img className={styles.logo} src={logo} width={169} alt="PriceSmart" />
        <h2 className={styles.about}>
          <TintedImage src={paste} color="currentColor" width={20} height={20} />
          {translate('pricesmart_information')}
        </h2>
        {hasFailed && !membership ? (
          <FailurePanel onRetry={() => void userProfile.userCheck()} />
        ) : (
          <dl className={styles.facts}>
            <dt>{translate('pricesmart_number')}</dt>
            <dd>{membership?.membershipNumber}</dd>
            <dt>{translate('pricesmart_status')}</dt>
            <dd data-is-active={membership?.active}>
              {membership && translate(membership.active ? 'pricesmart_active' : 'pricesmart_inactive')}
            </dd>
            <dt>{translate('pricesmart_expired')}</dt>
            <dd>
              {utilDateFormat(membership?.date)}
              {isExpired && (
                <span className={styles.expired}>
                  <Icon icon={AppIcons.warning} size={18} />
                  {translate('expired')}
                </span>
              )}
            </dd>
          </dl>
        )}
        <div className={styles.ways}>
          <ClubButton text={translate('pricesmart_go_merchants')} onTap={openClubShops} />
          {isExpired && (
            <ClubButton look="plain" text={translate('pricesmart_renew')} onTap={priceSmartFunctionRenew} />
          )}
        </div>
      </main>
    </SharedInternetMessageProvider>
  )
}
