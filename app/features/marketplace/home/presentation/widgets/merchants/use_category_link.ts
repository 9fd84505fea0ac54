import { useEffect } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { DeeplinksCubit } from '@/app/features/deeplinks/presentation/cubit/deeplinks_cubit'
import { DeeplinksStateCategoryState } from '@/app/features/deeplinks/presentation/cubit/deeplinks_state'
import type { BusinessTypeModel } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { CategoriesCubit } from '../../cubit/categories_cubit'
import { MerchantsCubit } from '../../cubit/merchants_cubit'

/** Selects the category that a link asks for as soon as the tab has its categories, and tells whether that is to come. */
export function useCategoryLink(businessType: BusinessTypeModel): boolean {
  const deeplinks = useCubit(DeeplinksCubit)
  const categories = useCubit(CategoriesCubit)
  const merchants = useCubit(MerchantsCubit)
  const categoryId = useCubitState(DeeplinksCubit, (state) =>
    state instanceof DeeplinksStateCategoryState && state.businessTypeId === businessType.id
      ? state.categoryId
      : undefined,
  )
  const state = useCubitState(CategoriesCubit)

  useEffect(() => {
    if (categoryId === undefined || state.status !== 'loaded') return
    deeplinks.emitInitial()
    const category = state.categories.find(({ id }) => id === categoryId)
    categories.changeSelectedCategoryName(category?.name ?? translate('all_categories'))
    if (category) {
      new ZuviAnalytics().logDeeplinkCategory(category.name)
      void merchants.getMerchantsByCategoryAndPage(category)
    } else {
      void merchants.getMerchantsByBusinessTypeAndPage(businessType)
      if (categoryId !== 'all') void deeplinks.emitErrorForCategoryDeepLink()
    }
  }, [businessType, categoryId, state, deeplinks, categories, merchants])
  return categoryId !== undefined
}
