import { translate } from '@/app/core/localization/translate'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { ListPictureFromAmazon } from '@/app/shared/presentation/widgets/images/preview_pic_amazon'
import { SharedOptimizedImage } from '@/app/shared/presentation/widgets/images/shared_optimized_image'
import { openOutside } from '@/app/utils/navigation/open_outside'
import { getStringForMessageWithUserName } from '@/app/utils/support/support_greeting'
import { utilOpenWhatsappChat } from '@/app/utils/support/util_open_whatsapp_chat'
import { phoneText } from '@/app/utils/text/phone_text'
import whatsapp from '@/assets/icons/whatsapp2.png'
import rider from '@/assets/images/user-placeholder.png'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { OrderModel } from '../../../data/models/order_model'
import { EnumOrderStatus } from '../../../enums/enum_order_status'
import { courierNameOf } from '../../../utils/courier_name_of'
import { numberOfOrder } from '../../../utils/number_of_order'
import { utilGetCourierDeliveryImages, utilGetCourierPickupImages } from '../../../utils/util_courier_images'
import styles from './card_delivery_info.module.css'

/** Who brings an order: one tap from a call or a chat as long as it is under way, and with the photos once it is there. */
export function CardDeliveryInfo({ order }: { order: OrderModel }) {
  const { phone = '', fleetThumbImage } = order.orderDetails?.fleet ?? {}
  const isDelivered = order.orderStatus === EnumOrderStatus.delivered
  const name = courierNameOf(order)
  const placeholder = <img src={rider} width={75} height={70} alt="" />
  return (
    <div className={styles.card}>
      <div className={styles.person}>
        <div className={styles.photo}>
          {fleetThumbImage ? (
            <SharedOptimizedImage
              url={fleetThumbImage}
              width={75}
              height={70}
              progressWidget={placeholder}
              errorWidget={placeholder}
            />
          ) : (
            placeholder
          )}
        </div>
        <div className="grow">
          {isDelivered && <p>{translate('order_completed_driver')}</p>}
          <h3 className="one">{name}</h3>
          {!isDelivered && <InputCallDelivery name={name} phone={phone} orderNumber={numberOfOrder(order)} />}
        </div>
      </div>
      {isDelivered && (
        <>
          <CardDeliveryInfoImages title={translate('pickup_images')} pictures={utilGetCourierPickupImages(order)} />
          <CardDeliveryInfoImages title={translate('delivery_images')} pictures={utilGetCourierDeliveryImages(order)} />
        </>
      )}
    </div>
  )
}

interface InputCallDeliveryProps {
  name: string
  phone: string
  orderNumber: string | undefined
}

function InputCallDelivery({ name, phone, orderNumber }: InputCallDeliveryProps) {
  if (!phone) return null
  const write = async () => {
    const greeting = getStringForMessageWithUserName({ fromOrder: true, orderId: orderNumber })
    await utilOpenWhatsappChat(greeting, { whatsappNumber: phone })
    new ZuviAnalytics().logWhatsapp('order', { orderId: orderNumber })
  }
  return (
    <div className={styles.ways}>
      <button
        className={styles.phone}
        aria-label={translate('call_name', { name })}
        onClick={() => void openOutside(`tel:${phone}`)}
      >
        <Icon icon={AppIcons.phone} size={20} />
        {phoneText(phone)}
      </button>
      <button
        className={`filled ${styles.chat}`}
        aria-label={translate('write_name', { name })}
        onClick={() => void write()}
      >
        <img src={whatsapp} width={23} height={23} alt="" />
      </button>
    </div>
  )
}

function CardDeliveryInfoImages({ title, pictures }: { title: string; pictures: readonly string[] }) {
  if (pictures.length === 0) return null
  return (
    <div className={styles.photos}>
      <p>{title}</p>
      <div>
        <ListPictureFromAmazon pictures={pictures} label={title} />
      </div>
    </div>
  )
}
