import { preferences } from '@/app/core/preferences/preferences'
import type { Close } from '@/app/core/routes/page_stack'
import { ZuviRouter } from '@/app/core/routes/router'
import type { OrderModel } from '@/app/features/order/data/models/order_model'
import { isOrderCancelled } from '@/app/features/order/enums/enum_order_status'
import { MarketOrderPageComeFromEnum } from '@/app/features/order/enums/market_order_page_come_from_enum'
import { isOrderInSight, openOrder } from '@/app/features/order/utils/open_order'
import info from '@/assets/images/info.png'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import { SharedSearchAvatarText } from '../input_search/shared_search_avatar_text'
import { NoticeText } from './notice_text'
import { showBar } from './show_bar'
import styles from './util_show_custom_notification.module.css'

/** What has yet to be shown: of each order, the newest. */
const waiting = new Map<string | undefined, () => Promise<void>>()
let isShowing = false
/** Takes the news in sight away, unless they are bad. */
let giveWay = () => {}

/**
 * Tells news while the app is open. Good ones give way to whatever is newer, bad ones have it wait. A tap opens the order
 * that they are about; its own page tells them itself. Before home is there, nothing shows.
 */
export function utilShowCustomNotification(
  body: string,
  title: string,
  { order, isBad = order && isOrderCancelled(order.orderStatus) }: { order?: OrderModel; isBad?: boolean } = {},
): void {
  const { userId } = preferences
  const content = (close: Close) => {
    giveWay = isBad ? () => {} : close
    return (
      <span className={styles.notice}>
        {isBad ? badSign : goodSign}
        <NoticeText title={title} body={body} />
      </span>
    )
  }
  waiting.set(order?.id, async () => {
    const isSameCustomer = userId === preferences.userId
    if (!isSameCustomer || !ZuviRouter.isHomeOpen || (order && isOrderInSight(order.id))) return
    await showBar(content, {
      backgroundColor: 'rgb(78 75 102 / 95%)',
      duration: 5000,
      isDismissible: true,
      onTap: order && (() => void openOrder(order, MarketOrderPageComeFromEnum.profile)),
    })
  })
  giveWay()
  void showWaiting()
}

async function showWaiting(): Promise<void> {
  if (isShowing) return
  isShowing = true
  for (const [about, show] of waiting) {
    waiting.delete(about)
    await show()
  }
  isShowing = false
}

const badSign = <TintedImage src={info} color="var(--notice)" width={26} height={26} />
const goodSign = (
  <SharedSearchAvatarText color="var(--success)">
    <Icon icon={AppIcons.check} size={16} color="var(--success)" />
  </SharedSearchAvatarText>
)
