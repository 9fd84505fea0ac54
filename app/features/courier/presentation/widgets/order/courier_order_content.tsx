/*
 * Lays out the details of a courier order as a list of labelled rows: vehicle, payment, times,
 * stops, photos and costs. Everything is read from the one order that is passed in, and nothing is
 * loaded or changed here. Rows whose data may be absent are left out or given a fallback.
 * InfoRoutes turns the deliveries into lettered stops, and a tap on one opens a page with its
 * instructions.
 */
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { letterOfStop } from '@/app/features/location/utils/util_step'
import type { CourierOrderModel } from '@/app/features/order/data/models/courier_order_model'
import type { Delivery } from '@/app/features/order/data/models/delivery'
import { isOrderCancelled } from '@/app/features/order/enums/enum_order_status'
import { getYappyCancelledText } from '@/app/features/order/enums/enum_order_status_value'
import { OrderCosts } from '@/app/features/order/presentation/widgets/costs/order_costs'
import { CancelledOrder } from '@/app/features/order/presentation/widgets/details/cancelled_order'
import { IconListItem } from '@/app/features/order/presentation/widgets/details/icon_list_item'
import { OrderPaymentMethod } from '@/app/features/order/presentation/widgets/details/order_payment_method'
import { ListPictureFromAmazon } from '@/app/shared/presentation/widgets/images/preview_pic_amazon'
import { SharedSearchAvatarText } from '@/app/shared/presentation/widgets/input_search/shared_search_avatar_text'
import { getDateTimeOrder } from '@/app/utils/time/date_texts'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { getVehicle, nameOfVehicle, VehicleType } from '../../../data/models/fare_estimate_model'
import styles from './courier_order_content.module.css'

/** How an errand goes, where it leads, what is carried and what it costs. */
export function CourierOrderContent({ order }: { order: CourierOrderModel }) {
  const { orderDetails: details, createdAt, images, orderStatus } = order
  // The details may be missing. The empty object lets the vehicle type come out undefined instead
  // of throwing.
  const { vehicleType } = details ?? {}
  // Without a vehicle type the order is shown as one by car.
  const vehicle = vehicleType ? getVehicle(vehicleType.keyword) : VehicleType.car
  // Only an explicit 0 makes the order scheduled; missing details or any other value count as
  // immediate. A true result also proves that the details exist, which is why deliveryTime is read
  // below without another check.
  const isScheduled = details?.isImmediate === 0
  // Stops are shown only with details, since these tell whether the way is a round trip, and
  // photos only if there are some. The reason for a cancellation is added at the end, just for a
  // cancelled order.
  return (
    <div className={styles.content}>
      <IconListItem label={translate('payorder_vehicle_type')} text={nameOfVehicle(vehicle)} />
      <OrderPaymentMethod order={order} />
      <IconListItem label={translate('payorder_hour')} text={getDateTimeOrder(createdAt)} />
      <IconListItem
        label={translate('payorder_time')}
        text={isScheduled ? getDateTimeOrder(details.deliveryTime) : 'ZUVI'}
      />
      {details && (
        <IconListItem label={translate('payorder_points')}>
          <InfoRoutes deliveries={order.deliveries} isRoundTrip={details.isOneway === 0} />
        </IconListItem>
      )}
      {images.length > 0 && (
        <IconListItem label={translate('payorder_photo_ref')}>
          <div className={styles.photos}>
            <ListPictureFromAmazon pictures={images} label={translate('payorder_photo_ref')} />
          </div>
        </IconListItem>
      )}
      <IconListItem label={translate('payorder_invoice')}>
        <OrderCosts order={order} />
      </IconListItem>
      {isOrderCancelled(orderStatus) && (
        <CancelledOrder reason={getYappyCancelledText(orderStatus, details?.cancelledReason)} showWarning />
      )}
    </div>
  )
}

/** The doors of the errand. A tap tells all that the courier does there. */
function InfoRoutes({ deliveries, isRoundTrip }: { deliveries: readonly Delivery[]; isRoundTrip: boolean }) {
  // A round trip ends where it began.
  const stops = isRoundTrip ? deliveries.slice(0, -1) : deliveries
  // The final delivery of a round trip is replaced by a line of its own. Three deliveries, out
  // from A to B and back, give the rows A and B and then the return marked A; one way, the same
  // three give A, B and C. For this reason no row of a round trip counts as the last, while one
  // way it is index 2 of three.
  return (
    <div className={styles.stops}>
      {stops.map(({ address = '', notes = '' }, index) => (
        <IconListRouteItemShadow
          key={index}
          letter={letterOfStop(index)}
          address={address}
          notes={notes}
          isLast={!isRoundTrip && index === stops.length - 1}
        />
      ))}
      {isRoundTrip && (
        <p className={styles.way_back}>
          <SharedSearchAvatarText color="var(--ink)">A</SharedSearchAvatarText>
          {translate('payorder_return')}
        </p>
      )}
    </div>
  )
}

interface IconListRouteItemShadowProps {
  /**
   * Made from the position in the list, and used both for the sign beside the row and in the title
   * of the page it opens.
   */
  letter: string
  address: string
  /**
   * Shown shortened under the address, and passed on unshortened to the page that a tap opens.
   */
  notes: string
  /** There the notes tell where to leave things, not what to do. */
  isLast: boolean
}

function IconListRouteItemShadow({ letter, address, notes, isLast }: IconListRouteItemShadowProps) {
  const page = usePage()
  // The title, address and notes travel with the push, so the next page is given its texts by this
  // row. The row can be tapped whether or not there are notes.
  const open = () => {
    const extra = { title: translate('order_point_instructions', { letter }), subTitle: address, bodyText: notes }
    void page.push('/details_route', { extra })
  }
  // The note sign needs both notes and a stop that is not the last. The text of the notes below
  // the address does not depend on that, so a last stop shows its notes without the sign.
  return (
    <button className={styles.stop} onClick={open}>
      <span className={styles.letter}>
        <SharedSearchAvatarText color="var(--ink)">{letter}</SharedSearchAvatarText>
        {notes && !isLast && <Icon icon={AppIcons.note} size={20} color="var(--ink)" />}
      </span>
      <span className="grow">
        <strong className="one">{address}</strong>
        {notes && <span className="two">{notes}</span>}
      </span>
      <Icon icon={AppIcons.arrowRight} size={24} color="var(--ink-faint)" />
    </button>
  )
}
