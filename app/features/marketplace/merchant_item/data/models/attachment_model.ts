import { model } from '@/app/core/model/model'
import { boolean, integer, listOf, memberOf, number, optional, text, readableOf } from '@/app/core/model/readers'

/** How many options of a group can be chosen. */
export enum AttachmentSelectionType {
  radio = 'radio',
  check = 'check',
  none = 'none',
}

export class AttachmentItemModel extends model({
  id: ['_id', text],
  name: ['name', text],
  active: ['active', boolean],
  price: ['price', number],
  /** Set by the cart for an option that the backend no longer has. */
  disabled: [undefined, optional(boolean)],
}) {}

/** A group of options of an item, such as sizes or sauces. */
export class AttachmentModel extends model({
  enabled: ['enabled', boolean],
  id: ['_id', text],
  corporateId: ['corporate_id', text],
  title: ['title', text],
  selectionType: ['selection_type', memberOf(AttachmentSelectionType, AttachmentSelectionType.none)],
  upperLimit: ['upper_limit', integer],
  lowerLimit: ['lower_limit', integer],
  itemsCount: ['items_count', integer],
  items: ['items', readableOf(AttachmentItemModel)],
}) {
  get activeItems(): readonly AttachmentItemModel[] {
    return this.items.filter(({ active }) => active)
  }

  /** Without enough options to choose from, customers never see the group. */
  get isListed(): boolean {
    return this.activeItems.length >= Math.max(1, this.lowerLimit)
  }

  get isRequired(): boolean {
    return this.lowerLimit >= 1 || this.selectionType === AttachmentSelectionType.radio
  }

  /** How its options look and work: exactly one of them is one of one, whatever the group says. */
  get look(): AttachmentSelectionType {
    return this.lowerLimit === 1 && this.upperLimit === 1 ? AttachmentSelectionType.radio : this.selectionType
  }
}

/** What the customer chose of one group. */
export class SelectedAttachmentEntity extends model({
  attachmentId: ['attachment_id', text],
  isRequired: ['is_required', boolean],
  attachmentName: ['attachment_name', text],
  upperLimit: ['upper_limit', integer],
  attachmentSelectionType: ['attachment_selection_type', memberOf(AttachmentSelectionType)],
  selectedItems: ['selected_items', listOf(AttachmentItemModel)],
  /** Set by the cart for a group that the backend no longer has. */
  disabled: [undefined, optional(boolean)],
}) {}
