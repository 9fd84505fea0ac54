import info from '@/assets/images/info.png'
import { ZuviRouter } from '@/app/core/routes/router'
import { isOrderCancelled, type EnumOrderStatus } from '@/app/features/order/enums/enum_order_status'
import type { EnumOrderType } from '@/app/features/order/enums/enum_order_type'
import type { MetadataApiVersion } from '@/app/utils/util_api_version'
import { utilNotificationNavegationToOrder } from '@/app/utils/util_notification_navegation_to_order'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import { MarketOrderPageComeFromEnum } from '@/app/features/order/enums/market_order_page_come_from_enum'
import { SharedSearchAvatarText } from '../input_search/shared_search_avatar_text'
import { NoticeText } from './notice_text'
import { showBar } from './show_bar'
import styles from './util_show_custom_notification.module.css'

/** What a notice needs to know of the order that it is about. */
interface NotifiedOrder {
  readonly id: string
  readonly orderStatus: EnumOrderStatus
  readonly type: EnumOrderType
  readonly externalOrderId: string
  readonly orderId: string
  readonly metadata?: MetadataApiVersion
}

/** Tells news while the app is open. A tap opens the order that they are about. Before home is there, nothing shows. */
export function utilShowCustomNotification(
  body: string,
  title: string,
  { order }: { order?: NotifiedOrder } = {},
): void {
  if (!ZuviRouter.router.state.some(({ name }) => name === '/home')) return
  const content = () => (
    <span className={styles.notice}>
      {infoIcon(order)}
      <NoticeText title={title} body={body} />
    </span>
  )
  const openOrder = ({ id, orderStatus, type, externalOrderId, orderId, metadata }: NotifiedOrder) =>
    utilNotificationNavegationToOrder(id, {
      enum: MarketOrderPageComeFromEnum.profile,
      current_state: orderStatus,
      order_type: type,
      external_id: externalOrderId,
      order_id: orderId,
      api_version: metadata?.apiVersion,
    })
  showBar(content, {
    backgroundColor: 'rgb(78 75 102 / 95%)',
    duration: 5000,
    isDismissible: true,
    onTap: order && (() => openOrder(order)),
  })
}

function infoIcon(order?: NotifiedOrder) {
  if (order && isOrderCancelled(order.orderStatus)) {
    return <TintedImage src={info} color="var(--notice)" width={26} height={26} />
  }
  return (
    <SharedSearchAvatarText color="var(--success)">
      <Icon icon={AppIcons.check} size={16} color="var(--success)" />
    </SharedSearchAvatarText>
  )
}
