import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { DisableWidget } from '@/app/shared/presentation/widgets/wrappers/disable_widget'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { MerchantItemModel } from '../../data/models/merchant_item_model'
import { ItemDetailsAttachmentsCubit } from '../cubit/item_details_attachments_cubit'
import styles from './item_details_units.module.css'

const mostUnits = 100

export function ItemDetailsUnits({ item, isDisabled }: { item: MerchantItemModel; isDisabled: boolean }) {
  return (
    <section className={`card ${styles.units}`}>
      <h2 className="title">{translate('item_details_units')}</h2>
      <DisableWidget isDisabled={isDisabled} fade opacity={0.4}>
        <ItemDetailsItemUnits item={item} />
      </DisableWidget>
    </section>
  )
}

/** How many: at least one, and no more than the merchant has. */
function ItemDetailsItemUnits({ item: { stock } }: { item: MerchantItemModel }) {
  const cubit = useCubit(ItemDetailsAttachmentsCubit)
  const quantity = useCubitState(ItemDetailsAttachmentsCubit, (line) => line.quantity)
  const most = stock === 0 ? mostUnits : Math.min(stock, mostUnits)
  return (
    <div className={styles.stepper}>
      <button
        className="touch"
        aria-label={translate('fewer')}
        disabled={quantity <= 1}
        onClick={() => cubit.removeQuantity()}
      >
        <Icon icon={AppIcons.minus} size={18} />
      </button>
      <output>{quantity}</output>
      <button
        className="touch"
        aria-label={translate('more')}
        disabled={quantity >= most}
        onClick={() => cubit.addQuantity()}
      >
        <Icon icon={AppIcons.plus} size={18} />
      </button>
    </div>
  )
}
