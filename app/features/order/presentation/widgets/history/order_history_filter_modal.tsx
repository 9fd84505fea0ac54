import { useState } from 'react'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { translate } from '@/app/core/localization/translate'
import type { Close } from '@/app/core/routes/page_stack'
import { AttachmentSelectionType } from '@/app/features/marketplace/merchant_item/data/models/attachment_model'
import { ClearAllFiltersButton } from '@/app/shared/presentation/widgets/filters/clear_all_filters_button'
import { MerchantFilterButton } from '@/app/shared/presentation/widgets/filters/merchant_filter_button'
import { MerchantFilterRowTextSelection } from '@/app/shared/presentation/widgets/filters/merchant_filter_row_text_selection'
import { showZuviBottomSheet } from '@/app/shared/presentation/widgets/sheets/zuvi_bottom_sheet'
import { OrderHistoryFilter } from '../../../data/models/order_history_filter'
import type { OrderHistoryCubit } from '../../cubit/order_history_cubit'
import styles from './order_history_filter_modal.module.css'

const { shopping, restaurants, supermarkets } = BusinessTypeConstanst

const services = [
  [undefined, translate('what_you_want')],
  ...[shopping, restaurants, supermarkets].map(
    (id) => [id, BusinessTypeConstanst.getBusinessTypeNameFromId(id)] as const,
  ),
] as const

const accounts = [
  [0, translate('payorder_personal_title')],
  [1, translate('payorder_corporate_title')],
] as const

/** Lets the customer narrow the history, which loads anew when the sheet closes, in whatever way. */
export function showOrderHistoryFilterModal(history: OrderHistoryCubit): void {
  showZuviBottomSheet<OrderHistoryFilter>(
    (close) => <OrderHistoryFilterModal filter={history.state.filter} close={close} />,
    {
      inCLose: (filter) => void history.getFirstOrders(filter),
      isHarmless: true,
      opacity: 0.9,
      title: translate('filter'),
    },
  )
}

interface OrderHistoryFilterModalProps {
  filter: OrderHistoryFilter
  close: Close<OrderHistoryFilter>
}

function OrderHistoryFilterModal({ filter, close }: OrderHistoryFilterModalProps) {
  const [updatedFilter, setUpdatedFilter] = useState(filter)
  const { serviceType, isCorporate, orderWithDebt } = updatedFilter
  const change = (changes: Partial<OrderHistoryFilter>) => setUpdatedFilter(updatedFilter.copyWith(changes))
  const row = (text: string, isSelected: boolean, choice: Partial<OrderHistoryFilter>, none: typeof choice) => (
    <MerchantFilterRowTextSelection
      key={text}
      text={text}
      type={AttachmentSelectionType.radio}
      isSignFirst
      isSelected={isSelected}
      onTap={() => change(isSelected ? none : choice)}
    />
  )
  return (
    <div className={styles.sheet} data-biz="account">
      <ClearAllFiltersButton onTap={() => close(OrderHistoryFilter.none)} />
      <div className={`card ${styles.group}`} role="radiogroup" aria-label={translate('filter_by')}>
        {services.map(([id, name]) => row(name, serviceType === id, { serviceType: id }, { serviceType: '' }))}
      </div>
      <h2 className={styles.title}>{translate('type_account')}</h2>
      <div className={`card ${styles.group}`} role="radiogroup" aria-label={translate('type_account')}>
        {accounts.map(([account, name]) =>
          row(name, isCorporate === account, { isCorporate: account }, { isCorporate: -1 }),
        )}
      </div>
      <h2 className={styles.title}>{translate('order_debt_filter_title')}</h2>
      <div className={`card ${styles.group}`} role="radiogroup" aria-label={translate('order_debt_filter_title')}>
        {row(
          translate('order_debt_filter_pending_debt'),
          orderWithDebt,
          { orderWithDebt: true },
          { orderWithDebt: false },
        )}
      </div>
      <MerchantFilterButton onTap={updatedFilter.equals(filter) ? undefined : () => close(updatedFilter)} />
    </div>
  )
}
