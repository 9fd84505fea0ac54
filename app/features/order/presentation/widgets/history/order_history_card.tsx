import { translate } from '@/app/core/localization/translate'
import { money } from '@/app/utils/text/money'
import { dayAndMonth, utilDateTimeAmOrPm } from '@/app/utils/time/date_texts'
import logo from '@/zuvi_ds/assets/images/zuvi_logo.png'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import type { OrderModel } from '../../../data/models/order_model'
import { OrderInProgressStateButton } from '../order_in_progress_state_button'
import { OrderKind, orderNumberOf, orderTitleOf } from '../order_kind'
import styles from './order_history_card.module.css'

/** An order in a list: what it was, what it cost or still owes, and where it stands. */
export function OrderHistoryCard({ order, onTap }: { order: OrderModel; onTap: () => void }) {
  const { createdAt, additionalInfo, calculatedTotal } = order
  const debt = additionalInfo?.debt
  return (
    <button className={styles.card} onClick={onTap}>
      <OrderKind className={styles.kind} order={order}>
        <TintedImage src={logo} color="white" width={29} height={13} />
      </OrderKind>
      <b className={`one ${styles.name}`}>{orderTitleOf(order)}</b>
      {debt ? (
        <span className={styles.warning}>
          <Icon icon={AppIcons.warning} size={12} />
          {translate('order_with_debt')}
        </span>
      ) : undefined}
      <span className={styles.number}>{orderNumberOf(order)}</span>
      <b className={styles.amount} data-is-owed={Boolean(debt)}>
        {money(debt || calculatedTotal)}
      </b>
      <span>{accountOf(order)}</span>
      <span>{`${utilDateTimeAmOrPm(createdAt)} | ${dayAndMonth(createdAt)} ${createdAt.getFullYear()}`}</span>
      <span className={styles.state}>
        <OrderInProgressStateButton order={order} showArrow />
      </span>
    </button>
  )
}

function accountOf({ orderDetails }: OrderModel): string {
  if (!orderDetails) return translate('payorder_account')
  return translate(orderDetails.isCorporate ? 'payorder_corporate_title' : 'payorder_personal_title')
}
