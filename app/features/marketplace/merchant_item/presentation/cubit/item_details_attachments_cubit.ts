import { v4 as newId } from 'uuid'
import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { CartItem } from '@/app/features/marketplace/cart/data/models/cart_item'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import {
  AttachmentSelectionType,
  SelectedAttachmentEntity,
  type AttachmentItemModel,
  type AttachmentModel,
} from '../../data/models/attachment_model'
import type { MerchantItemModel } from '../../data/models/merchant_item_model'
import { ItemDetailsAttachmentsState } from './item_details_attachments_state'

const { radio } = AttachmentSelectionType
const initial = new ItemDetailsAttachmentsState({
  itemMainPrice: 0,
  quantity: 1,
  requiredAttachments: [],
  selectedAttachments: [],
  showSubmitError: false,
})

/** What the customer makes of an item before it goes into the cart: options, quantity and a note. */
export class ItemDetailsAttachmentsCubit extends Cubit<ItemDetailsAttachmentsState> {
  item: MerchantItemModel | undefined
  notes = ''

  constructor(private readonly cart: { addCartItem(line: CartItem): void }) {
    super(initial)
  }

  setItemMainPrice(itemMainPrice: number): void {
    this.#change({ itemMainPrice })
  }

  setNotes(notes: string): void {
    this.notes = notes
  }

  addRequiredAttachment(group: AttachmentModel): void {
    const { requiredAttachments: groups } = this.state
    if (!groups.some((other) => other.equals(group))) this.#change({ requiredAttachments: [...groups, group] })
  }

  attachmentItemPressed(group: AttachmentModel, option: AttachmentItemModel): void {
    const selection = this.state.selectionOf(group)
    if (!selection || group.look === radio) return this.#replace(selection, selectionOf(group, option))
    const { selectedItems, upperLimit } = selection
    const index = selectedItems.findIndex((other) => other.equals(option))
    const isFull = selectedItems.length >= upperLimit
    if (isFull && (index < 0 || selectedItems.length > upperLimit))
      return this.#change({ outcome: 'optionsLimitReached' })

    const left = index < 0 ? [...selectedItems, option] : selectedItems.toSpliced(index, 1)
    this.#replace(selection, left.length > 0 ? selection.copyWith({ selectedItems: left }) : undefined)
  }

  addQuantity(): void {
    this.setQuantity(this.state.quantity + 1)
  }

  removeQuantity(): void {
    if (this.state.quantity > 1) this.setQuantity(this.state.quantity - 1)
  }

  setQuantity(quantity: number): void {
    this.#change({ quantity })
  }

  /** Begins with what a line of the cart holds, as far as the groups still offer it. */
  preloadSelectedAttachments(line: CartItem, groups: readonly AttachmentModel[]): void {
    this.notes = line.description
    this.#change({ selectedAttachments: [], quantity: line.quantity })
    if (line.disabled) return
    for (const { attachmentId, selectedItems, disabled } of line.selectecAttachments) {
      const group = groups.find(({ id, isListed }) => id === attachmentId && isListed)
      if (!group || disabled) continue
      for (const chosen of selectedItems) {
        const option = group.activeItems.find(({ id }) => id === chosen.id)
        if (option && !chosen.disabled) this.attachmentItemPressed(group, option)
      }
    }
  }

  /** Puts the line into the cart, in place of the one with this id, if there is one. */
  submit(uid: string = newId()): void {
    const { item: merchantItem, notes: description } = this
    const { finalPrice: price, quantity, selectedAttachments: selectecAttachments, attachmentsWithError } = this.state
    if (attachmentsWithError.length > 0)
      return this.#change({ showSubmitError: true, outcome: 'requiredOptionsMissing' })
    if (!merchantItem || this.#isSubmitted) return
    this.cart.addCartItem(new CartItem({ uid, description, price, quantity, merchantItem, selectecAttachments }))
    this.#change({ outcome: 'isSubmitted' })
  }

  get #isSubmitted(): boolean {
    return this.state.outcome === 'isSubmitted'
  }

  #replace(old: SelectedAttachmentEntity | undefined, next: SelectedAttachmentEntity | undefined): void {
    const { selectedAttachments: all } = this.state
    const index = old ? all.indexOf(old) : all.length
    this.#change({ selectedAttachments: all.toSpliced(index, 1, ...(next ? [next] : [])) })
  }

  /** What is in the cart no longer changes here. */
  #change(changes: Partial<ItemDetailsAttachmentsState>): void {
    if (this.#isSubmitted) return
    const next = this.state.copyWith({ outcome: undefined, ...changes })
    this.emit(next.attachmentsWithError.length > 0 ? next : next.copyWith({ showSubmitError: false }))
  }
}

function selectionOf(group: AttachmentModel, option: AttachmentItemModel) {
  return new SelectedAttachmentEntity({
    attachmentId: group.id,
    isRequired: group.isRequired,
    attachmentName: group.title,
    upperLimit: group.upperLimit,
    attachmentSelectionType: group.selectionType,
    selectedItems: [option],
  })
}

injector.registerFactory(ItemDetailsAttachmentsCubit, (get) => new ItemDetailsAttachmentsCubit(get(CartCubit)))
