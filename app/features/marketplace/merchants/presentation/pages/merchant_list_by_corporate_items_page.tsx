import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { HomeMerchantCards } from '@/app/features/marketplace/shared/presentation/widgets/merchants/home_merchant_cards'
import { HomeMerchantListLoadingState } from '@/app/features/marketplace/shared/presentation/widgets/merchants/home_merchant_list_loading_state'
import { MerchantListScaffold } from '@/app/features/marketplace/shared/presentation/widgets/merchants/merchant_list_scaffold'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import type { MerchantModel } from '../../data/models/merchant_model'
import { MerchantListCorporateItemsCubit } from '../cubit/merchant_list_corporate_items_cubit'
import styles from './merchant_list_by_corporate_items_page.module.css'

/** The merchants that sell one item. Whoever opens the page has loaded them. */
export default function MerchantListByCorporateItemsPage() {
  useScreenName('zuvi_page_merchant_list_deeplink')
  const merchants = useCubitState(MerchantListCorporateItemsCubit, ({ merchants }) => merchants)
  return (
    <MerchantListScaffold color={colorOf(merchants)} title={merchants[0]?.merchantItemModel?.name}>
      {merchants.length === 0 ? (
        <HomeMerchantListLoadingState />
      ) : (
        <div className={styles.list}>
          <p>{translate('msg_deeplink_count_merchants_with_items', { merchants: merchants.length })}</p>
          <HomeMerchantCards merchants={merchants} showTopMark itemMode gap={10} />
        </div>
      )}
    </MerchantListScaffold>
  )
}

function colorOf(merchants: readonly MerchantModel[]): string {
  const { getColorFromBusinessId, home } = BusinessTypeConstanst
  const [first, ...others] = new Set(merchants.map(({ businessType }) => businessType))
  if (others.length > 0) return getColorFromBusinessId(home)
  return first === undefined ? 'transparent' : getColorFromBusinessId(first)
}
