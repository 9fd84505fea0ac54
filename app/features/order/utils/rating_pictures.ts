import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { MarketOrderModel } from '../data/models/market_order_model'
import type { OrderModel } from '../data/models/order_model'

const pictures = import.meta.glob<string>('@/assets/images/{restaurantes,super,compras,pagos,loquequieras}/*.png', {
  eager: true,
  import: 'default',
  query: '?url&no-inline',
})

/** The beginning of the names of the rated pictures, and the name of the one that asks. */
const errand = ['loquequieras/lq', 'loquequieras/empty-loquequieras']
const names = new Map([
  [BusinessTypeConstanst.restaurants, ['restaurantes/r', 'restaurantes/res-sin-calificar']],
  [BusinessTypeConstanst.supermarkets, ['super/s', 'super/super-empty']],
  [BusinessTypeConstanst.shopping, ['compras/c', 'compras/compra-empty']],
  [BusinessTypeConstanst.payments, ['pagos/p', 'pagos/pagos-empty']],
])

/** Shows what was ordered and how many stars it got, if any. */
export function getStarFromLoadingBar(order: OrderModel, stars: number): string {
  const businessType = order instanceof MarketOrderModel ? order.businessType : undefined
  const [rated, asking] = names.get(businessType ?? '') ?? errand
  return pictures[`/assets/images/${stars < 1 ? asking : `${rated}${Math.min(stars, 5)}`}.png`]!
}
