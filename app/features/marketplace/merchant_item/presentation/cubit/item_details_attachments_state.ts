import { record } from '@/app/core/model/value'
import { centsOf, sumOf } from '@/app/utils/text/money'
import {
  AttachmentSelectionType,
  type AttachmentModel,
  type SelectedAttachmentEntity,
} from '../../data/models/attachment_model'

interface Fields {
  /** Of one, without options. */
  itemMainPrice: number
  quantity: number
  requiredAttachments: readonly AttachmentModel[]
  selectedAttachments: readonly SelectedAttachmentEntity[]
  /** The groups in error stand out since the customer tried to go on without them. */
  showSubmitError: boolean
  /**
   * What the last tap has led to: it was refused, since its group is full, the line is in the cart, or it is not, since
   * the customer has yet to choose something.
   */
  outcome?: 'optionsLimitReached' | 'isSubmitted' | 'requiredOptionsMissing'
}

export class ItemDetailsAttachmentsState extends record<Fields>() {
  /** Of all, with their options. */
  get finalPrice(): number {
    const options = this.selectedAttachments.flatMap(({ selectedItems }) => selectedItems)
    const unitPrice = sumOf([this.itemMainPrice, ...options.map(({ price }) => price)])
    return (centsOf(unitPrice) * this.quantity) / 100
  }

  /** The required groups in which something has yet to be chosen. */
  get attachmentsWithError(): readonly AttachmentModel[] {
    return this.requiredAttachments.filter((group) => {
      const selection = this.selectionOf(group)
      const isCheck = selection?.attachmentSelectionType === AttachmentSelectionType.check
      return !selection || (isCheck && selection.selectedItems.length < group.lowerLimit)
    })
  }

  selectionOf({ id }: AttachmentModel): SelectedAttachmentEntity | undefined {
    return this.selectedAttachments.find(({ attachmentId }) => attachmentId === id)
  }

  /** Whoever taps in vain hears of it every time. */
  override equals(other: unknown): boolean {
    return this === other
  }
}
