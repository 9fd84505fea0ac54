import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { ZuviRouter } from '@/app/core/routes/router'
import type { TabsnavigationCubit } from '@/app/shared/presentation/cubit/tabsnavigation_cubit'

const { restaurants, supermarkets, shopping, payments, promotions, home } = BusinessTypeConstanst
const known = [restaurants, supermarkets, shopping, payments, promotions, home]

/** Shows the tab of a business type on the home page, or the first. Links may hold its id within a longer text. */
export function goToBussinessType(tabsHolder: TabsnavigationCubit, businessTypeId: string): void {
  const type = known.find((id) => businessTypeId.includes(id))
  if (!type) return
  tabsHolder.navigateToIndex(Math.max(0, BusinessTypeConstanst.utilGetTabIndexFromBusinessType(type)))
  if (type === promotions) void ZuviRouter.router.push('/merchant_list/promotions')
}
