import { useRef } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { useListenerLockAppMarket } from '@/app/features/app_lock/utils/app_lock_listeners'
import { BackButton } from '@/app/features/marketplace/shared/presentation/widgets/header/back_button'
import { SharedClosedMerchantSign } from '@/app/features/marketplace/shared/presentation/widgets/merchants/shared_closed_merchant_sign'
import { AppSearchFilterCustom } from '@/app/features/marketplace/shared/presentation/widgets/search/app_search_filter_custom'
import { FilterButton } from '@/app/shared/presentation/widgets/filters/filter_button'
import { SharedOptimizedImage } from '@/app/shared/presentation/widgets/images/shared_optimized_image'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { getNameBussines } from '../../data/models/business_type_model'
import type { MerchantModel } from '../../data/models/merchant_model'
import { MerchantPairCategoryItemsCubit } from '../cubit/merchant_pair_category_items_cubit'
import { showMerchantDetailFilterModal } from './merchant_detail_filter_modal'
import styles from './merchant_details_app_bar.module.css'
import { useStretch } from './use_stretch'

interface MerchantDetailsAppBarProps {
  merchant: MerchantModel | undefined
  color: string
}

/** The head of a merchant's page. It shrinks to a bar while the page scrolls. */
export function MerchantDetailsAppBar({ merchant, color }: MerchantDetailsAppBarProps) {
  const page = usePage()
  const catalogue = useCubit(MerchantPairCategoryItemsCubit)
  const filter = useCubitState(MerchantPairCategoryItemsCubit, ({ filter }) => filter)
  const isLocked = useListenerLockAppMarket()
  const { icon, profile } = merchant?.media ?? {}

  const openSearch = () => {
    const { status, listCategory } = catalogue.state
    if (status !== 'loaded') return
    const extra = { listCategory, businessType: getNameBussines(merchant?.businessType) }
    void page.push('/merchant_details/search', { extra })
  }
  const openSorting = () => showMerchantDetailFilterModal(color, filter, (filter) => void catalogue.filter(filter))
  const header = useRef<HTMLElement>(null)
  const cover = useRef<HTMLDivElement>(null)
  const controls = useRef<HTMLDivElement>(null)
  useStretch(header, cover, controls)
  return (
    <header ref={header} className={styles.header}>
      <div ref={cover} className={styles.cover}>
        {profile?.url && <Picture url={profile.url} height="45vh" />}
      </div>
      <div ref={controls} className={styles.wide}>
        <BackButton size={32} />
        <AppSearchFilterCustom
          hintText={translate('merchant_details_search_hint')}
          iconColor="var(--biz)"
          onTapSearch={openSearch}
          filterButton={<FilterButton count={Number(filter.principalFilters !== undefined)} />}
          onTapFilter={openSorting}
        />
      </div>
      <div className={styles.slim}>
        <BackButton size={30} />
        <span className="two">{merchant?.name}</span>
        <button className="touch" aria-label={translate('merchant_details_search')} onClick={openSearch}>
          <Icon icon={AppIcons.search} size={30} />
        </button>
      </div>
      <div className={styles.logo}>
        {icon?.url && <Picture url={icon.url} height="100%" />}
        {(merchant?.isClosed || isLocked) && (
          <div className={styles.closed}>
            <SharedClosedMerchantSign />
          </div>
        )}
      </div>
    </header>
  )
}

/** It comes without a spinner: the colour of the business stands there until then. */
const Picture = ({ url, height }: { url: string; height: string }) => (
  <SharedOptimizedImage url={url} width="100%" height={height} loading="eager" circularProgressColor="transparent" />
)
