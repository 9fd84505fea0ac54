import type { AttachmentModel } from '../../data/models/attachment_model'

export class ItemDetailsStateLoading {}
export class ItemDetailsStateLoaded {
  constructor(readonly attachments: readonly AttachmentModel[]) {}
}
export class ItemDetailsStateError {}

export type ItemDetailsState = ItemDetailsStateLoading | ItemDetailsStateLoaded | ItemDetailsStateError
