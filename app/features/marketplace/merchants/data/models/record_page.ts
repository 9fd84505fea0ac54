import { model } from '@/app/core/model/model'
import { anything } from '@/app/core/model/readers'

/** Of the whole list, if the backend has counted it. */
function totalOf(pageInfo: unknown): number | undefined {
  const total = Object(Object(pageInfo)[0]).total
  return Number.isInteger(total) ? total : undefined
}

/** One page of a long list. */
export class RecordPage extends model({ records: ['data', anything], total: ['pageInfo', totalOf] }) {}
