import { record } from '@/app/core/model/value'
import type { OrderHistoryFilter } from '../../data/models/order_history_filter'
import type { OrderModel } from '../../data/models/order_model'
import type { OrdersPage } from '../../data/sources/orders_remote_source'
import { isOrderInACompletedState } from '../../enums/enum_order_status'

/** The two lists of the history, which are loaded page by page. */
export type HistoryPart = 'inProgress' | 'past'

interface Fields {
  status: 'loading' | 'loaded' | 'failed'
  filter: OrderHistoryFilter
  lists: Readonly<Record<HistoryPart, readonly OrderModel[]>>
  /** Of each list, as long as it has not ended. */
  nextPage: Readonly<Record<HistoryPart, number | undefined>>
}

export class OrderHistoryState extends record<Fields>() {
  static loading(filter: OrderHistoryFilter): OrderHistoryState {
    return new OrderHistoryState({
      status: 'loading',
      filter,
      lists: { inProgress: [], past: [] },
      nextPage: { inProgress: 1, past: 1 },
    })
  }

  get inProgress(): readonly OrderModel[] {
    return this.lists.inProgress
  }

  /** These wait until all that are in progress are there. */
  get past(): readonly OrderModel[] {
    return this.nextPage.inProgress ? [] : this.lists.past
  }

  get growingPart(): HistoryPart | undefined {
    if (this.nextPage.inProgress) return 'inProgress'
    return this.nextPage.past ? 'past' : undefined
  }

  /** An order that has moved from one page or list to the next meanwhile stays where it came first. */
  withPage(part: HistoryPart, { orders, isLast }: OrdersPage): OrderHistoryState {
    const listed = Object.values(this.lists).flat()
    const added = orders.filter((order) => !listed.some((other) => isSame(order, other)))
    const next = isLast ? undefined : this.nextPage[part]! + 1
    return (this as OrderHistoryState).copyWith({
      status: 'loaded',
      lists: { ...this.lists, [part]: [...this.lists[part], ...added] },
      nextPage: { ...this.nextPage, [part]: next },
    })
  }

  /** With a newer state of an order. One that has ended is the latest of the past. */
  withOrder(order: OrderModel): OrderHistoryState {
    const { inProgress, past } = this.lists
    const put = (orders: readonly OrderModel[]) => orders.map((other) => (other.id === order.id ? order : other))
    const others = inProgress.filter(({ id }) => id !== order.id)
    const hasEnded = others.length < inProgress.length && isOrderInACompletedState(order.orderStatus)
    const lists = hasEnded
      ? { inProgress: others, past: [order, ...past] }
      : { inProgress: put(inProgress), past: put(past) }
    return (this as OrderHistoryState).copyWith({ lists })
  }
}

/** A missing number reads as "null". */
function isSame(a: OrderModel, b: OrderModel): boolean {
  return a.id === b.id || (a.externalOrderId === b.externalOrderId && a.externalOrderId !== 'null')
}
