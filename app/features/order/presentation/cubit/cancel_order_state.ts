import { record } from '@/app/core/model/value'
import { others } from '@/app/shared/domain/others'

interface Fields {
  /** Whether the backend is being asked to cancel, or told why. */
  isWorking: boolean
  /** What customers can choose from. */
  reasons: readonly string[]
  selectedReason: string
  /** The customer's own words. */
  otherReason: string
}

export const reasonLengths = { min: 10, max: 256 }

/** How far the customer is with cancelling an order. */
export class CancelOrderState extends record<Fields>() {
  get canSend(): boolean {
    const { length } = this.otherReason
    if (this.selectedReason === others) return length >= reasonLengths.min && length <= reasonLengths.max
    return this.selectedReason !== ''
  }
}
