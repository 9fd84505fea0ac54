import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { SharedItemThumbnail } from '@/app/features/marketplace/merchant_item/presentation/widgets/shared_item_thumbnail'
import { capitalize } from '@/app/features/marketplace/shared/utils/capitalize'
import { Struck } from '@/app/shared/presentation/widgets/text/struck'
import { DisableWidget } from '@/app/shared/presentation/widgets/wrappers/disable_widget'
import { money } from '@/app/utils/text/money'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { CartItem } from '../../data/models/cart_item'
import { askToRemove } from '../../utils/ask_to_remove'
import { editCartItem } from '../../utils/edit_cart_item'
import { CartCubit } from '../cubit/cart_cubit'
import styles from './cart_details_item.module.css'
import { ItemDisableContainer } from './item_disable_container'

/** A line of the cart. A tap on it opens the item on what was chosen. */
export function CartDetailsItem({ line }: { line: CartItem }) {
  const { close } = usePage()
  const cart = useCubit(CartCubit)
  const { merchant, color, cartItems } = useCubitState(CartCubit)
  const { merchantItem, quantity, disabled = false } = line

  const isLast = cartItems.length === 1
  const remove = () =>
    askToRemove(translate(isLast ? 'cart_details_delete_last_item' : 'cart_details_delete_item'), () => {
      cart.removeCartItem(line)
      if (isLast) close()
    })
  return (
    <>
      <ItemDisableContainer line={line} />
      <DisableWidget isDisabled={disabled} fade opacity={0.4}>
        <article className={styles.line}>
          <button className={styles.open} onClick={() => merchant && editCartItem(line, merchant)}>
            <CartDetailsItemInfo line={line} />
            <SharedItemThumbnail url={merchantItem.thumbnail?.url} color={color} quantity={quantity} />
          </button>
          <button className="touch" aria-label={`${translate('remove')} ${merchantItem.name}`} onClick={remove}>
            <Icon icon={AppIcons.trash} size={20} />
          </button>
        </article>
      </DisableWidget>
    </>
  )
}

function CartDetailsItemInfo({ line }: { line: CartItem }) {
  const { merchantItem, selectecAttachments, description, price, hasDisabledAttachmentOrOption } = line
  return (
    <span className="grow" data-changed={hasDisabledAttachmentOrOption}>
      <b className={styles.name}>{merchantItem.name}</b>
      {selectecAttachments.map((group) =>
        group.selectedItems.map(({ id, name, disabled }) => (
          <span key={`${group.attachmentId} ${id}`} className={styles.option}>
            {disabled || group.disabled ? (
              <Struck meaning={translate('cart_item_unavailable')}>{capitalize(name)}</Struck>
            ) : (
              capitalize(name)
            )}
          </span>
        )),
      )}
      {description && <span className={styles.note}>{capitalize(description)}</span>}
      <strong className={styles.price}>{money(price)}</strong>
    </span>
  )
}
