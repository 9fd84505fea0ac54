import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { CartItem } from '../../data/models/cart_item'
import { editCartItem } from '../../utils/edit_cart_item'
import { CartCubit } from '../cubit/cart_cubit'
import styles from './cart_unavailable.module.css'

/** Says over a line of the cart that it, or something chosen with it, can no longer be had. */
export function ItemDisableContainer({ line }: { line: CartItem }) {
  const { merchant } = useCubitState(CartCubit)
  if (line.disabled) {
    return (
      <p className={styles.line} data-is="gone">
        {translate('cart_item_unavailable')}
        <span className="heard">{`: ${line.merchantItem.name}`}</span>
      </p>
    )
  }
  if (!line.hasDisabledAttachmentOrOption) return null
  return (
    <p className={styles.line}>
      <span className="grow">{translate('cart_item_options_changed')}</span>
      <button
        aria-label={`${translate('edit')} ${line.merchantItem.name}`}
        onClick={() => merchant && editCartItem(line, merchant)}
      >
        <Icon icon={AppIcons.pencil} size={18} />
        {translate('edit')}
      </button>
    </p>
  )
}
