import { useEffect, type CSSProperties } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { TitleBar } from '@/app/features/marketplace/shared/presentation/widgets/header/title_bar'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import { NoteBox } from '@/app/shared/presentation/widgets/notices/note_box'
import { utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import { money, shortMoney } from '@/app/utils/text/money'
import { onceLaidOut } from '@/app/utils/touch/once_laid_out'
import warning from '@/assets/icons/warning-small.png'
import { askToClearCart } from '../../utils/ask_to_remove'
import { CartCubit } from '../cubit/cart_cubit'
import { CartDetailsAddMore } from '../widgets/cart_details_add_more'
import { CartDetailsMerchantInfo } from '../widgets/cart_details_merchant_info'
import { CartDetailsPayOrderButton } from '../widgets/cart_details_pay_order_button'
import { CartTabBarWithItems } from '../widgets/cart_tab_bar_with_items'
import styles from './cart_details_page.module.css'

/** What the customer is about to order, and the way on to checkout. */
export default function CartDetailsPage() {
  useScreenName('zuvi_page_cart_details')
  const { close } = usePage()
  const cart = useCubit(CartCubit)
  const state = useCubitState(CartCubit)
  const { merchant, price, color, minimum, isBelowMinimum } = state
  useEffect(() => () => cart.resetDisabledStateOfItemsOptionsAndAttachments(), [cart])
  return (
    <div className={styles.page} style={{ '--biz': color } as CSSProperties}>
      <SharedInternetMessageProvider page="cartdetails" showLockBanner>
        <TitleBar title={translate('cart_details_your_cart')} height={60} />
        {merchant && <CartDetailsMerchantInfo merchant={merchant} />}
        {state.cartHasDisabledItemsAttachmentsOrOptions && (
          <div ref={bringIntoSight} className={styles.warning}>
            <NoteBox>
              {utilGetSettingsMessage(
                state.cartHasDisabledAttachemtsOrOptions ? 'cart_modified_edit_items_warning' : 'cart_modified_warning',
              )}
            </NoteBox>
          </div>
        )}
        <CartTabBarWithItems />
        {!state.cartHasDisabledAttachemtsOrOptions && (
          <>
            <CartDetailsAddMore />
            <hr className={styles.divider} />
          </>
        )}
        <p className={styles.subtotal}>
          {translate('cart_details_subtotal')}
          <b>
            {money(price)}
            {isBelowMinimum && <img src={warning} width={20} alt="" />}
          </b>
        </p>
        {isBelowMinimum && (
          <p className={styles.minimum}>
            {translate('cart_details_minimum_amount')} {shortMoney(minimum)}
          </p>
        )}
        <CartDetailsPayOrderButton />
        <button className={styles.clear} onClick={() => askToClearCart(close)}>
          {translate('item_details_clear_cart_button')}
        </button>
      </SharedInternetMessageProvider>
    </div>
  )
}

/** Customers come back to it from the checkout, which they had opened at the other end of the cart. */
const bringIntoSight = (notice: HTMLElement | null) =>
  onceLaidOut(notice!, (notice) => notice.scrollIntoView({ block: 'end' }))
