import { model } from '@/app/core/model/model'
import { anything, listOf, withDefault } from '@/app/core/model/readers'

class PageInfo extends model({ total: ['total', anything] }) {}

/** One page of a long list. */
export class RecordPage extends model({
  records: ['data', anything],
  info: ['pageInfo', withDefault(listOf(PageInfo), [])],
}) {
  /** Of the whole list, if the backend has counted it. */
  get total(): number | undefined {
    const total = this.info[0]?.total
    return Number.isInteger(total) ? Number(total) : undefined
  }
}
