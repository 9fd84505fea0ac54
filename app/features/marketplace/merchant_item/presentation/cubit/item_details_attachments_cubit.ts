import { v4 as newId } from 'uuid'
import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { CartItem } from '@/app/features/marketplace/cart/data/models/cart_item'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { centsOf, sumOf } from '@/app/utils/text/money'
import {
  AttachmentSelectionType,
  SelectedAttachmentEntity,
  type AttachmentItemModel,
  type AttachmentModel,
} from '../../data/models/attachment_model'
import type { MerchantItemModel } from '../../data/models/merchant_item_model'
import {
  ItemDetailsAttachmentsStateInitial,
  ItemDetailsAttachmentsStateLoaded,
  type ItemDetailsAttachmentsState,
} from './item_details_attachments_state'

const { radio, check } = AttachmentSelectionType

/** What the customer makes of an item before it goes into the cart: options, quantity and a note. */
export class ItemDetailsAttachmentsCubit extends Cubit<ItemDetailsAttachmentsState> {
  item: MerchantItemModel | undefined
  notes = ''
  quantity = 1
  /** Of one, without options. */
  itemMainPrice = 0
  /** Of all, with their options. */
  finalPrice = 0
  requiredAttachments: readonly AttachmentModel[] = []
  selectedAttachments: readonly SelectedAttachmentEntity[] = []
  /** The required groups in which something has yet to be chosen. */
  attachmentsWithError: readonly AttachmentModel[] = []
  isButtonEnabled = false
  showSubmitError = false
  #isSubmitted = false

  constructor(private readonly cart: { addCartItem(line: CartItem): void }) {
    super(new ItemDetailsAttachmentsStateInitial())
  }

  setItemMainPrice(price: number): void {
    this.itemMainPrice = price
    this.calculateFinalPrice()
  }

  setNotes(notes: string): void {
    this.notes = notes
  }

  addRequiredAttachment(group: AttachmentModel): void {
    if (!this.requiredAttachments.some((other) => other.equals(group))) {
      this.requiredAttachments = [...this.requiredAttachments, group]
    }
    this.#publish()
  }

  /** `look` is how the group is shown: one that takes exactly one option looks and works like a radio group. */
  attachmentItemPressed(
    group: AttachmentModel,
    look: AttachmentSelectionType,
    isRequired: boolean,
    option: AttachmentItemModel,
  ): void {
    const selection = this.#selectionOf(group)
    if (!selection || selection.attachmentSelectionType === radio || look === radio) {
      this.#replace(selection, selectionOf(group, isRequired, option))
      return this.#publish()
    }
    const { selectedItems, upperLimit } = selection
    const index = selectedItems.findIndex((other) => other.equals(option))
    const isFull = selectedItems.length >= upperLimit
    if (isFull && (index < 0 || selectedItems.length > upperLimit)) return this.#publish({ optionsLimitReached: true })

    const left = index < 0 ? [...selectedItems, option] : selectedItems.toSpliced(index, 1)
    this.#replace(selection, left.length > 0 ? selection.copyWith({ selectedItems: left }) : undefined)
    this.#publish()
  }

  addQuantity(): void {
    this.setQuantity(this.quantity + 1)
  }

  removeQuantity(): void {
    if (this.quantity > 1) this.setQuantity(this.quantity - 1)
  }

  setQuantity(quantity: number): void {
    this.quantity = quantity
    this.#publish()
  }

  /** Begins with what a line of the cart holds, as far as the groups still offer it. */
  preloadSelectedAttachments(line: CartItem, groups: readonly AttachmentModel[]): void {
    this.notes = line.description
    this.selectedAttachments = []
    this.setQuantity(line.quantity)
    if (line.disabled) return
    for (const { attachmentId, attachmentSelectionType, selectedItems, disabled } of line.selectecAttachments) {
      const group = groups.find(({ id, isListed }) => id === attachmentId && isListed)
      if (!group || disabled) continue
      for (const chosen of selectedItems) {
        const option = group.activeItems.find(({ id }) => id === chosen.id)
        if (!option || chosen.disabled) continue
        this.attachmentItemPressed(group, attachmentSelectionType, group.isRequired, option)
      }
    }
  }

  /** Puts the line into the cart, in place of the one with this id, if there is one. Only the first time counts. */
  submit(uid: string = newId()): void {
    if (this.#isSubmitted) return
    this.calculateFinalPrice()
    this.chechkIfButtonisEnable()
    this.showSubmitError = !this.isButtonEnabled
    const { item: merchantItem, notes: description, finalPrice: price, quantity } = this
    this.#isSubmitted = this.isButtonEnabled && merchantItem !== undefined
    if (this.#isSubmitted) {
      const selectecAttachments = this.selectedAttachments
      this.cart.addCartItem(
        new CartItem({ uid, description, price, quantity, merchantItem: merchantItem!, selectecAttachments }),
      )
    }
    this.#emitLoaded({ isSubmitted: this.#isSubmitted, requiredOptionsMissing: this.showSubmitError })
  }

  calculateFinalPrice(): void {
    const options = this.selectedAttachments.flatMap(({ selectedItems }) => selectedItems)
    const unitPrice = sumOf([this.itemMainPrice, ...options.map(({ price }) => price)])
    this.finalPrice = (centsOf(unitPrice) * this.quantity) / 100
  }

  chechkIfButtonisEnable(): void {
    this.attachmentsWithError = this.requiredAttachments.filter((group) => !this.#isSatisfied(group))
    this.isButtonEnabled = this.attachmentsWithError.length === 0
  }

  checkIfSubmitError(): void {
    if (!this.showSubmitError) return
    this.chechkIfButtonisEnable()
    this.showSubmitError = !this.isButtonEnabled
  }

  #isSatisfied(group: AttachmentModel): boolean {
    const selection = this.#selectionOf(group)
    if (!selection) return false
    return selection.attachmentSelectionType !== check || selection.selectedItems.length >= group.lowerLimit
  }

  #selectionOf({ id }: AttachmentModel): SelectedAttachmentEntity | undefined {
    return this.selectedAttachments.find(({ attachmentId }) => attachmentId === id)
  }

  #replace(old: SelectedAttachmentEntity | undefined, next: SelectedAttachmentEntity | undefined): void {
    const all = this.selectedAttachments
    const index = old ? all.indexOf(old) : all.length
    this.selectedAttachments = all.toSpliced(index, 1, ...(next ? [next] : []))
  }

  #publish(news: Partial<ItemDetailsAttachmentsStateLoaded> = {}): void {
    this.calculateFinalPrice()
    this.chechkIfButtonisEnable()
    this.checkIfSubmitError()
    this.#emitLoaded(news)
  }

  #emitLoaded(news: Partial<ItemDetailsAttachmentsStateLoaded>): void {
    const { selectedAttachments, quantity, showSubmitError, attachmentsWithError } = this
    const nothingNew = { optionsLimitReached: false, isSubmitted: false, requiredOptionsMissing: false }
    this.emit(new ItemDetailsAttachmentsStateInitial())
    this.emit(
      new ItemDetailsAttachmentsStateLoaded({
        selectedAttachments,
        quantity,
        showSubmitError,
        attachmentsWithError,
        ...nothingNew,
        ...news,
      }),
    )
  }
}

function selectionOf(group: AttachmentModel, isRequired: boolean, option: AttachmentItemModel) {
  return new SelectedAttachmentEntity({
    attachmentId: group.id,
    isRequired,
    attachmentName: group.title,
    upperLimit: group.upperLimit,
    attachmentSelectionType: group.selectionType,
    selectedItems: [option],
  })
}

injector.registerFactory(ItemDetailsAttachmentsCubit, (get) => new ItemDetailsAttachmentsCubit(get(CartCubit)))
