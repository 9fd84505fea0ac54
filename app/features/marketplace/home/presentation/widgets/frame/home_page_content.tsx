import { useEffect, useState } from 'react'
import { useCubit, useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { businessTypes } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { TabsnavigationCubit } from '@/app/shared/presentation/cubit/tabsnavigation_cubit'
import { HexColor } from '@/app/utils/text/hex_color'
import { HeadercolorsCubit } from '../../cubit/headercolors_cubit'
import { CustomAppHeader } from './custom_app_header'
import { HomeBottomNavBar } from './home_bottom_nav_bar'
import { HomeTabBarViews } from './home_tab_bar_views'

/** A tab for each business type, the first one selected. Any screen can select another. */
export function HomePageContent() {
  const headerColors = useCubit(HeadercolorsCubit)
  const [selectedIndex, setSelectedIndex] = useState(0)
  const { color = '' } = businessTypes[selectedIndex]!
  useEffect(() => void headerColors.changeSelectedColor(HexColor(color)), [headerColors, color])

  const select = (wanted: number) => {
    // Promotions have a page of their own, and nothing in their tab.
    const index = businessTypes[wanted]?.keyword === 'promo' ? 0 : wanted
    const businessType = businessTypes[index]
    if (!businessType || index === selectedIndex) return
    new ZuviAnalytics().logMarketplace(businessType.name)
    setSelectedIndex(index)
  }
  useCubitListener(TabsnavigationCubit, ({ index = selectedIndex }) => select(index))
  return (
    <>
      <h1 className="heard">{translate('home_title')}</h1>
      <CustomAppHeader />
      <HomeTabBarViews selectedIndex={selectedIndex} />
      <HomeBottomNavBar selectedIndex={selectedIndex} onSelect={select} />
    </>
  )
}
