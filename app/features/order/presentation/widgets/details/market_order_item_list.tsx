import { translate } from '@/app/core/localization/translate'
import type { MarketOrderModel } from '../../../data/models/market_order_model'
import type { Customization } from '../../../data/models/order_details'
import { IconListItem } from './icon_list_item'
import styles from './market_order_item_list.module.css'

/** What was ordered, as it was chosen. */
export function MarketOrderItemList({ order }: { order: MarketOrderModel }) {
  return (
    <IconListItem label={translate('payorder_summary')}>
      <ul className={styles.items}>
        {linesOf(order).map(({ name, quantity, details }, index) => (
          <li key={index}>
            <div className="grow">
              {name}
              {details.filter(Boolean).map((detail, index) => (
                <small key={index}>{detail}</small>
              ))}
            </div>
            <span>{`x${quantity}`}</span>
          </li>
        ))}
      </ul>
    </IconListItem>
  )
}

/** Some orders tell the chosen options, others only the goods. */
function linesOf({ orderDetails, items }: MarketOrderModel) {
  const { cart = [] } = orderDetails ?? {}
  if (cart.length === 0) return items.map(({ itemNotes, ...item }) => ({ ...item, details: [itemNotes] }))
  return cart.map(({ name, quantity, customizations, notes }) => ({
    name,
    quantity,
    details: [...customizations.map(textOf), notes],
  }))
}

/** "Extras: Queso, Tocino." */
function textOf({ title, options }: Customization): string {
  const names = options.map(({ name }) => name).join(', ')
  return `${title}: ${names}${names && '.'}`
}
