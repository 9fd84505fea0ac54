import type { CSSProperties } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { AttachmentSelectionType } from '@/app/features/marketplace/merchant_item/data/models/attachment_model'
import { EnumMerchantStatus } from '@/app/features/marketplace/merchants/data/models/filter_model'
import { ClearAllFiltersButton } from '@/app/shared/presentation/widgets/filters/clear_all_filters_button'
import { MerchantFilterButton } from '@/app/shared/presentation/widgets/filters/merchant_filter_button'
import { MerchantFilterRowTextSelection } from '@/app/shared/presentation/widgets/filters/merchant_filter_row_text_selection'
import { showZuviBottomSheet } from '@/app/shared/presentation/widgets/sheets/zuvi_bottom_sheet'
import yappy from '@/assets/icons/yappy_small.png'
import { HeadercolorsCubit } from '../../cubit/headercolors_cubit'
import { MerchantFilterManagerCubit } from '../../cubit/merchant_filter_manager_cubit'
import { FiltersSlider } from './filters_slider'
import styles from './merchant_filter.module.css'

const { radio, check } = AttachmentSelectionType

const statuses = [
  [EnumMerchantStatus.both, translate('both')],
  [EnumMerchantStatus.open, translate('filters_open')],
  [EnumMerchantStatus.closed, translate('filters_close')],
] as const

/** Opens the filters of a home tab. They count once they are applied. */
export function showMerchantFilter(filters: MerchantFilterManagerCubit, businessTypeId: string): void {
  filters.setCacheFiltersInitialState(businessTypeId)
  showZuviBottomSheet((close) => <MerchantFilter close={() => close()} />, {
    isHarmless: true,
    title: translate('filter'),
  })
}

function MerchantFilter({ close }: { close: () => void }) {
  const filters = useCubit(MerchantFilterManagerCubit)
  const {
    merchantStatus,
    yappy: isYappy,
    distance,
  } = useCubitState(MerchantFilterManagerCubit, ({ cacheFilters }) => cacheFilters)
  const color = useCubitState(HeadercolorsCubit, ({ selectedColor }) => selectedColor)
  const apply = () => {
    filters.applyFilters()
    close()
  }
  const clear = () => {
    filters.clearCacheFilter()
    apply()
  }
  return (
    <div className={styles.sheet} style={{ '--biz': color } as CSSProperties}>
      <ClearAllFiltersButton onTap={clear} />
      <h2 className={styles.title}>{translate('filters_merchant_status')}</h2>
      <div className={`card ${styles.group}`} role="radiogroup" aria-label={translate('filters_merchant_status')}>
        {statuses.map(([status, text]) => (
          <MerchantFilterRowTextSelection
            key={status}
            text={text}
            type={radio}
            isSelected={status === merchantStatus}
            onTap={() => filters.setMerchantStatus(status)}
          />
        ))}
      </div>
      <h2 className={styles.title}>{translate('payment_type')}</h2>
      <div className={`card ${styles.group}`}>
        <MerchantFilterRowTextSelection
          text={translate('yappy_payment')}
          type={check}
          leading={
            <span className={styles.yappy}>
              <img src={yappy} alt="" width={25} height={25} />
            </span>
          }
          isSelected={isYappy}
          onTap={() => filters.setYappyPayment(!isYappy)}
        />
      </div>
      <h2 className={styles.title}>{translate('distance')}</h2>
      <div className={`card ${styles.distance}`}>
        {translate('distance_up_to')} <strong>{distance.toFixed(1)}</strong> {translate('distance_kilometres')}
        <FiltersSlider value={distance} onChanged={(value) => filters.setDistance(value)} />
      </div>
      <MerchantFilterButton onTap={apply} />
    </div>
  )
}
