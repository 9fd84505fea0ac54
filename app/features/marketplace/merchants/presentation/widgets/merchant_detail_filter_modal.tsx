import { useState, type CSSProperties } from 'react'
import { translate } from '@/app/core/localization/translate'
import type { Close } from '@/app/core/routes/page_stack'
import { AttachmentSelectionType } from '@/app/features/marketplace/merchant_item/data/models/attachment_model'
import { ClearAllFiltersButton } from '@/app/shared/presentation/widgets/filters/clear_all_filters_button'
import { MerchantFilterButton } from '@/app/shared/presentation/widgets/filters/merchant_filter_button'
import { MerchantFilterRowTextSelection } from '@/app/shared/presentation/widgets/filters/merchant_filter_row_text_selection'
import { BottomSheetSize, showZuviBottomSheet } from '@/app/shared/presentation/widgets/sheets/zuvi_bottom_sheet'
import { EnumMerchantDetailsFilters, MerchantDetailsFilters } from '../../data/models/merchant_details_filters'
import styles from './merchant_detail_filter_modal.module.css'

const orders = [
  [EnumMerchantDetailsFilters.alphabeticallyAZ, translate('alphabetical_a_z')],
  [EnumMerchantDetailsFilters.alphabeticallyZA, translate('alphabetical_z_a')],
  [EnumMerchantDetailsFilters.priceLowToHigh, translate('price_low_high')],
  [EnumMerchantDetailsFilters.priceHighToLow, translate('price_high_low')],
] as const

/** Lets the customer choose the order of a catalogue, and tells it if it is another. */
export function showMerchantDetailFilterModal(
  color: string,
  filter: MerchantDetailsFilters,
  onChanged: (filter: MerchantDetailsFilters) => void,
): void {
  showZuviBottomSheet<MerchantDetailsFilters>(
    (close) => <MerchantDetailFilterModal color={color} filter={filter} close={close} />,
    {
      bottomSheetSize: BottomSheetSize.dynamic,
      inCLose: (chosen) => chosen && !chosen.equals(filter) && onChanged(chosen),
      isHarmless: true,
      opacity: 0.9,
      title: translate('filter'),
    },
  )
}

interface MerchantDetailFilterModalProps {
  color: string
  filter: MerchantDetailsFilters
  close: Close<MerchantDetailsFilters>
}

function MerchantDetailFilterModal({ color, filter, close }: MerchantDetailFilterModalProps) {
  const [updatedFilter, setUpdatedFilter] = useState(filter)
  const choose = (order: EnumMerchantDetailsFilters) => {
    const principalFilters = order === updatedFilter.principalFilters ? undefined : order
    setUpdatedFilter(updatedFilter.copyWith({ principalFilters }))
  }
  return (
    <div style={{ '--biz': color } as CSSProperties}>
      <ClearAllFiltersButton onTap={() => close(new MerchantDetailsFilters())} />
      <div className={`card ${styles.list}`} role="radiogroup" aria-label={translate('filter_by')}>
        {orders.map(([order, text]) => (
          <MerchantFilterRowTextSelection
            key={order}
            text={text}
            type={AttachmentSelectionType.radio}
            isSelected={order === updatedFilter.principalFilters}
            onTap={() => choose(order)}
          />
        ))}
      </div>
      <MerchantFilterButton onTap={() => close(updatedFilter)} />
    </div>
  )
}
