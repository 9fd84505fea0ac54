import { useState } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import type { BusinessTypeModel } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import type { CategoryModel } from '@/app/features/marketplace/merchants/data/models/category_model'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { useDebounced } from '@/app/utils/hooks/use_debounced'
import { CategoriesCubit } from '../../cubit/categories_cubit'
import type { CategoriesState } from '../../cubit/categories_state'
import { MerchantsCubit } from '../../cubit/merchants_cubit'
import { HomeMerchantCategory } from './home_merchant_category'
import styles from '@/app/features/marketplace/shared/presentation/widgets/merchants/shared_merchant_category.module.css'

interface HomeMerchantCategoriesLoadedProps {
  state: CategoriesState
  businessType: BusinessTypeModel
}

/** The row of chips: all categories first, then each one. */
export function HomeMerchantCategoriesLoaded({ state, businessType }: HomeMerchantCategoriesLoadedProps) {
  const categories = useCubit(CategoriesCubit)
  const merchants = useCubit(MerchantsCubit)
  // Answers the finger at once, while the merchants wait for the last of several taps.
  const [tappedName, setTappedName] = useState<string>()
  const isLoading = () => merchants.state.status === 'loading'
  const select = useDebounced((category: CategoryModel | undefined) => {
    setTappedName(undefined)
    if (isLoading()) return
    const name = category?.name ?? translate('all_categories')
    categories.changeSelectedCategoryName(name)
    new ZuviAnalytics().logMarketplace(businessType.name, { categoryType: name })
    if (category) void merchants.getMerchantsByCategoryAndPage(category)
    else void merchants.getMerchantsByBusinessTypeAndPage(businessType, { fromCategoryList: true })
  }, 400)
  return (
    <div className={styles.row}>
      {[undefined, ...state.categories].map((category) => {
        const label = category?.name ?? translate('all_categories')
        return (
          <HomeMerchantCategory
            key={category?.id ?? ''}
            category={category}
            businessTypeId={businessType.id}
            isSelected={label === (tappedName ?? state.selectedName)}
            onTap={() => {
              if (!isLoading()) setTappedName(label)
              select(category)
            }}
          />
        )
      })}
    </div>
  )
}
