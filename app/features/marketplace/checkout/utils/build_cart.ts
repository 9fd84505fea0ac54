import { EnumApisVersion } from '@/app/utils/calls/util_api_version'

/** What requests need of a line of the cart. */
interface CartLine {
  readonly description: string
  readonly quantity: number
  readonly merchantItem: { readonly id: string; readonly parentItem?: string }
  readonly selectecAttachments: readonly {
    readonly attachmentId: string
    readonly selectedItems: readonly { readonly id: string }[]
  }[]
}

/** The lines of a cart as fare estimates and, with the customer's notes, new orders carry them. */
export function buildCartForMarketplaceFareAndOrderCreation(
  withNotes: boolean,
  version: EnumApisVersion,
  lines: readonly CartLine[],
): object[] {
  return lines.map(({ description, quantity, merchantItem, selectecAttachments }) => ({
    item_id: version === EnumApisVersion.v3 ? merchantItem.id : (merchantItem.parentItem ?? null),
    quantity,
    customizations: selectecAttachments.map(({ attachmentId, selectedItems }) => ({
      customization_id: attachmentId,
      options: selectedItems.map(({ id }) => ({ option_id: id })),
    })),
    ...(withNotes && { notes: description }),
  }))
}
