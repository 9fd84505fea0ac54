import { Cubit } from '@/app/core/cubit/cubit'
import { record } from '@/app/core/model/value'

/** The reason that customers put into their own words. */
export const others = 'Otros'

interface Fields {
  /** Whether the backend is being asked, or told why. */
  isWorking: boolean
  /** What customers can choose from. */
  reasons: readonly string[]
  selectedReason: string
  /** The customer's own words, and how many letters they need. */
  otherReason: string
  minLength: number
}

/** How far a customer is with telling why. */
export class ReasonState extends record<Fields>() {
  get canSend(): boolean {
    return this.selectedReason === others ? this.otherReason.length >= this.minLength : this.selectedReason !== ''
  }
}

/** Does what customers give a reason for. */
export abstract class ReasonCubit extends Cubit<ReasonState> {
  constructor({ minLength }: { minLength: number }) {
    super(new ReasonState({ isWorking: false, reasons: [], selectedReason: '', otherReason: '', minLength }))
  }

  setSelectedReason(selectedReason: string): void {
    this.change({ selectedReason, ...(selectedReason !== others && { otherReason: '' }) })
  }

  setOtherReason(otherReason: string): void {
    this.change({ otherReason })
  }

  protected change(changes: Partial<ReasonState>): void {
    this.emit(this.state.copyWith(changes))
  }
}
