import { record } from '@/app/core/model/value'
import type { AttachmentModel, SelectedAttachmentEntity } from '../../data/models/attachment_model'

/** Comes between any two loaded states, so that listeners hear of each. */
export class ItemDetailsAttachmentsStateInitial {}
export class ItemDetailsAttachmentsStateLoaded extends record<{
  selectedAttachments: readonly SelectedAttachmentEntity[]
  quantity: number
  /** The groups in error stand out since the customer tried to go on without them. */
  showSubmitError: boolean
  attachmentsWithError: readonly AttachmentModel[]
  /** The tap was refused: its group is full. */
  optionsLimitReached: boolean
  /** The line is in the cart. */
  isSubmitted: boolean
  /** It is not, since the customer has yet to choose something. */
  requiredOptionsMissing: boolean
}>() {}

export type ItemDetailsAttachmentsState = ItemDetailsAttachmentsStateInitial | ItemDetailsAttachmentsStateLoaded
