import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { ZuviRouter } from '@/app/core/routes/router'
import type { TabsnavigationCubit } from '@/app/shared/presentation/cubit/tabsnavigation_cubit'

const { restaurants, supermarkets, shopping, payments, promotions, home } = BusinessTypeConstanst
const tabs: readonly [id: string, tab: number][] = [
  [restaurants, 1],
  [supermarkets, 2],
  [shopping, 3],
  [payments, 0],
  [promotions, 0],
  [home, 0],
]

/** Shows a business type on the home page. Links may hold its id within a longer text. */
export function goToBussinessType(tabsHolder: TabsnavigationCubit, businessTypeId: string): void {
  const [id, tab] = tabs.find(([id]) => businessTypeId.includes(id)) ?? []
  if (tab === undefined) return
  tabsHolder.navigateToIndex(tab)
  if (id === promotions) void ZuviRouter.router.push('/merchant_list/promotions')
}
