import { useEffect } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import type { BusinessTypeModel } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import { CategoriesCubit } from '../../cubit/categories_cubit'
import styles from './home_merchant_categories_list.module.css'
import { HomeMerchantCategoriesLoaded } from './home_merchant_categories_loaded'
import { HomeMerchantLoadingCategoriesList } from './home_merchant_loading_categories_list'

interface HomeMerchantCategoriesListProps {
  businessType: BusinessTypeModel
  /** The merchants are loading as well. */
  isLoading: boolean
}

/** The title of a business type above the chips of its categories. */
export function HomeMerchantCategoriesList({ businessType, isLoading }: HomeMerchantCategoriesListProps) {
  const categories = useCubit(CategoriesCubit)
  const state = useCubitState(CategoriesCubit)
  useEffect(() => {
    if (categories.state.status === 'initial') void categories.getBusinessCategory(businessType)
  }, [categories, businessType])

  if (isLoading || state.status !== 'loaded') return <HomeMerchantLoadingCategoriesList />
  return (
    <section className={styles.list}>
      <h2 className={styles.title} style={{ color: businessType.color }}>
        {businessType.name}
      </h2>
      <HomeMerchantCategoriesLoaded state={state} businessType={businessType} />
    </section>
  )
}
