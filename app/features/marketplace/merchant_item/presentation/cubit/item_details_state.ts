import type { AttachmentModel } from '../../data/models/attachment_model'

export class ItemDetailsStateLoading {}
export class ItemDetailsStateLoaded {
  constructor(readonly attachments: readonly AttachmentModel[]) {}
}
export class ItemDetailsStateError {
  /** The merchant may no longer have the item. */
  constructor(readonly isMissing = false) {}
}

export type ItemDetailsState = ItemDetailsStateLoading | ItemDetailsStateLoaded | ItemDetailsStateError
