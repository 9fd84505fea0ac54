import type { V3ItemAttachmentOrOptionNotAvailableFailure } from '@/app/core/error/failures'
import type { CartItem } from '../data/models/cart_item'

/** What the backend has switched off or lost, by its nine reasons. */
export type UnavailableIds = Partial<V3ItemAttachmentOrOptionNotAvailableFailure>

/** Copies of the lines on which exactly these are marked. The older generation knows an item by what all shops share. */
export function markUnavailable(lines: readonly CartItem[], ids: UnavailableIds): readonly CartItem[] {
  const items = new Set([ids.itemsDisabled, ids.itemsNotFound].flat())
  const catalogs = new Set([ids.catalogsDisabled, ids.catalogsNotFound, ids.catalogsOutTime].flat())
  const attachments = new Set([ids.attachmentsDisabled, ids.attachmentsNotFound].flat())
  const options = new Set([ids.optionsDisabled, ids.optionsNotFound].flat())

  return lines.map((line) => {
    const { id, parentItem, catalog } = line.merchantItem
    const isGone = items.has(id) || items.has(parentItem) || (catalog !== undefined && catalogs.has(catalog))
    if (isGone) return line.copyWith({ disabled: true })
    const selectecAttachments = line.selectecAttachments.map((group) =>
      attachments.has(group.attachmentId)
        ? group.copyWith({ disabled: true })
        : group.copyWith({
            disabled: false,
            selectedItems: group.selectedItems.map((option) => option.copyWith({ disabled: options.has(option.id) })),
          }),
    )
    return line.copyWith({ disabled: false, selectecAttachments })
  })
}
