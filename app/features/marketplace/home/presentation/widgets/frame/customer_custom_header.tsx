import type { ReactNode } from 'react'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { AppSearchFilterCustom } from '@/app/features/marketplace/shared/presentation/widgets/search/app_search_filter_custom'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { AppUserAccount } from '@/zuvi_ds/elements/header/app_user_account'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './customer_custom_header.module.css'

interface CustomerCustomHeaderProps {
  hintText: string
  /** Where orders go; while nothing is known, no button shows it. */
  locationText?: string
  onTapLocation: () => void
  /** That of the home tab. */
  selectedColor: string
  onTapAccount: () => void
  isSignedIn: boolean
  filterButton?: ReactNode
  onTapFilter?: () => void
}

/** What lies over the home tabs: the account, where orders go, and the search. */
export function CustomerCustomHeader({
  locationText,
  onTapLocation,
  selectedColor,
  onTapAccount,
  isSignedIn,
  ...search
}: CustomerCustomHeaderProps) {
  const page = usePage()
  const openSearch = () => {
    const businessTypeId = BusinessTypeConstanst.getBusinessIdFromColor(selectedColor)
    if (businessTypeId === BusinessTypeConstanst.home) return void page.push('/search_home')
    new ZuviAnalytics().logMarketplaceSearch()
    void page.push('/search_home', { extra: { businessTypeId } })
  }
  return (
    <header className={styles.header}>
      <div className={styles.row}>
        <AppUserAccount
          label={isSignedIn ? translate('account') : `${translate('account')}, ${translate('login')}`}
          isSignedIn={isSignedIn}
          onTap={onTapAccount}
        />
        {locationText !== undefined && (
          <button className={styles.location} onClick={onTapLocation}>
            <Icon
              icon={AppIcons.mapPin}
              size={18}
              color="var(--cyan)"
              label={translate('market_checkout_delivery_address')}
            />
            <span className="one">{locationText}</span>
            <Icon icon={AppIcons.arrowDown} size={17} color="var(--cyan)" />
          </button>
        )}
      </div>
      <AppSearchFilterCustom {...search} iconColor={selectedColor} onTapSearch={openSearch} />
    </header>
  )
}
