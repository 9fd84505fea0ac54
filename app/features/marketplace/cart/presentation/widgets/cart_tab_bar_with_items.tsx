import { useState } from 'react'
import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { SharedTabsSwitchButtons, TabSelected } from '@/app/shared/presentation/widgets/tabs/shared_tabs_switch_buttons'
import { orderBy } from '@/app/utils/lists/order_by'
import type { CartItem } from '../../data/models/cart_item'
import { CartCubit } from '../cubit/cart_cubit'
import { CartDeleteAllDisableItems } from './cart_delete_all_disable_items'
import { CartDetailsItem } from './cart_details_item'
import styles from './cart_tab_bar_with_items.module.css'

const { left, right } = TabSelected

/** The lines of the cart. Those that need the customer's attention stand apart from the others. */
export function CartTabBarWithItems() {
  const cart = useCubitState(CartCubit)
  const { cartItems, color } = cart
  const [selected, setSelected] = useState(right)
  const available = cartItems.filter(({ isAvailable }) => isAvailable)
  const affected = cartItems
    .filter(({ isAvailable }) => !isAvailable)
    .toSorted(orderBy(({ hasDisabledAttachmentOrOption }) => (hasDisabledAttachmentOrOption ? 0 : 1)))

  if (affected.length === 0) return <Lines lines={available} />
  const toReview = (
    <>
      {cart.cartHasDisableItems && <CartDeleteAllDisableItems />}
      <Lines lines={affected} />
    </>
  )
  if (!cart.cartHasAvailableItems) return toReview
  return (
    <>
      <div className={styles.tabs}>
        <SharedTabsSwitchButtons
          selectedColor={color}
          leftLabel={translate('cart_available_items_message')}
          rightLabel={translate('cart_affected_items_message')}
          selected={selected}
          onTapLeft={() => setSelected(left)}
          onTapRight={() => setSelected(right)}
        />
      </div>
      {selected === left ? <Lines lines={available} /> : toReview}
    </>
  )
}

const Lines = ({ lines }: { lines: readonly CartItem[] }) =>
  lines.map((line) => <CartDetailsItem key={line.uid} line={line} />)
