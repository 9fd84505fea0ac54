import { useState } from 'react'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { OrderModel } from '../../data/models/order_model'
import { getEnumOrderStatusValue } from '../../enums/enum_order_status_value'
import styles from './order_in_progress_state_button.module.css'

interface OrderInProgressStateButtonProps {
  order: OrderModel
  /** Says that there is more to see. */
  showArrow?: boolean
}

/** Where an order stands, at the end of its card. */
export function OrderInProgressStateButton({ order, showArrow = false }: OrderInProgressStateButtonProps) {
  const { title, textColor, buttonColor } = getEnumOrderStatusValue(order.orderStatus, order.type)
  const [first] = useState(title)
  return (
    <span
      className={styles.state}
      data-status={order.orderStatus}
      style={{ color: textColor, backgroundColor: buttonColor }}
    >
      <span key={title} className={title === first ? undefined : styles.news}>
        {title}
      </span>
      {showArrow && <Icon icon={AppIcons.arrowRight} size={10} />}
    </span>
  )
}
