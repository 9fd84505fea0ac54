import { useDeferredValue } from 'react'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { usePage } from '@/app/core/routes/page'
import type { FeatureModel } from '@/app/features/marketplace/merchants/data/models/feature_model'
import { HomeMerchantCard } from '@/app/features/marketplace/shared/presentation/widgets/merchants/home_merchant_card'
import { TabsnavigationCubit } from '@/app/shared/presentation/cubit/tabsnavigation_cubit'
import { SharedHtml } from '@/app/shared/presentation/widgets/text/shared_html'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './home_feature_label_and_page_view.module.css'

const { promotions, utilGetTabIndexFromBusinessType } = BusinessTypeConstanst

/** A section of merchants. Its title leads to all of their kind. */
export function HomeFeatureLabelAndPageView({ section }: { section: FeatureModel }) {
  const page = usePage()
  const tabs = useCubit(TabsnavigationCubit)
  const { businessTypeId, name, merchants, settings } = section
  const card = settings?.card
  // Those beyond the edge of the screen can wait until home stands.
  const drawn = useDeferredValue(merchants, merchants.slice(0, 2))
  const tab = utilGetTabIndexFromBusinessType(businessTypeId)
  const openAll = () => {
    if (businessTypeId === promotions) void page.push('/merchant_list/promotions')
    else if (tab !== -1) tabs.navigateToIndexAndRebuildFeature(tab)
  }
  return (
    <section
      className={styles.section}
      data-is-lit={card?.isHighlight}
      style={{ backgroundColor: card?.isHighlight ? card.backgroundColor : undefined }}
    >
      <h2>
        <button className={styles.title} onClick={openAll}>
          <span className="one">{card ? <SharedHtml html={card.title} /> : name}</span>
          {tab !== -1 && <Icon icon={AppIcons.arrowCircleRight} size={26} color={card?.iconColor ?? 'black'} />}
        </button>
      </h2>
      <div className={styles.cards}>
        {drawn.map((merchant, index) => (
          <HomeMerchantCard key={merchant.id ?? index} merchant={merchant} />
        ))}
      </div>
    </section>
  )
}
