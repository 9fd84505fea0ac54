import type { CSSProperties } from 'react'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { TabsnavigationCubit } from '@/app/shared/presentation/cubit/tabsnavigation_cubit'
import { utilGetDynamicTexts } from '@/app/utils/calls/util_settings_messages'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './promotions_page_empty_state.module.css'

const { restaurants, supermarkets, shopping, getColorFromBusinessId, getIconFromBusinessId } = BusinessTypeConstanst

const waysOut = [
  { id: restaurants, label: translate('promo_restaurants'), tab: 1 },
  { id: supermarkets, label: translate('promo_market_and_pharmas'), tab: 2 },
  { id: shopping, label: translate('promo_shopping'), tab: 3 },
]

/** No merchant nearby has a promotion today; the tabs of the home page have other merchants. */
export function PromotionsPageEmptyState() {
  const page = usePage()
  const tabs = useCubit(TabsnavigationCubit)
  const openTab = (tab: number) => {
    tabs.navigateToIndex(tab)
    page.close()
  }
  return (
    <div className={styles.empty}>
      <Icon icon={AppIcons.sealPercent} size={36} color="var(--ink-faint)" />
      <h2>{utilGetDynamicTexts('promo_empty_title')}</h2>
      <p>{utilGetDynamicTexts('promo_empty_content')}</p>
      <hr />
      <p className="two">{translate('promo_empty_subtitle')}</p>
      {waysOut.map(({ id, label, tab }) => (
        <button
          key={id}
          className={styles.way_out}
          style={{ '--biz': getColorFromBusinessId(id) } as CSSProperties}
          onClick={() => openTab(tab)}
        >
          <Icon icon={getIconFromBusinessId(id)} size={28} />
          <span className="grow">{label}</span>
          <Icon icon={AppIcons.arrowRight} size={16} color="var(--ink-faint)" />
        </button>
      ))}
    </div>
  )
}
