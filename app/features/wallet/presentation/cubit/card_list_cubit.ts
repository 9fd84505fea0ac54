import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { CardResponseModel } from '../../data/models/card_response_model'
import { IWalletRepository } from '../../data/repositories/wallet_repository'
import {
  CardListStateError,
  CardListStateInitial,
  CardListStateLoaded,
  CardListStateLoading,
  type CardListState,
} from './card_list_state'

/** The customer's cards, and what the next order is paid with. */
export class CardListCubit extends Cubit<CardListState> {
  /** As last loaded, the oldest first. */
  cards: readonly CardResponseModel[] | undefined
  paymentType = EnumPaymentType.credit
  /** A card that has just been added is chosen by the next load. */
  #lastCardId: string | undefined
  #lastRequest: unknown

  constructor(private readonly repository: IWalletRepository) {
    super(new CardListStateInitial())
  }

  /** Chooses the card that has just been added, else the default one. */
  async getAllCards(): Promise<void> {
    if (await this.#load()) this.#showWith(EnumPaymentType.credit)
  }

  /** Keeps to what the customer has chosen, be it a card or Yappy. */
  async getAllCardsKeepingSelected(): Promise<void> {
    const { paymentType } = this
    const selected = this.getSelectedCard()
    if (!(await this.#load())) return
    if (paymentType === EnumPaymentType.yappy) this.selectYappy()
    else if (selected) this.selectCard(selected.id)
    else this.#showWith(paymentType)
  }

  selectCard(cardId: string): void {
    if (!this.cards?.length) return this.emit(new CardListStateError())
    this.#choose(cardId)
    this.#showWith(EnumPaymentType.credit)
  }

  selectYappy(): void {
    this.#mark(() => false)
    this.#showWith(EnumPaymentType.yappy)
  }

  /** Yappy is no longer offered. */
  unselectYappy(): void {
    this.paymentType = EnumPaymentType.credit
    this.initDefaultCard()
  }

  initDefaultCard(): void {
    if (!this.cards) return
    this.#choose()
    this.#showWith(EnumPaymentType.credit)
  }

  getSelectedCard(): CardResponseModel | undefined {
    return this.cards?.find(({ selected }) => selected) ?? this.getDefaultCard()
  }

  getDefaultCard(): CardResponseModel | undefined {
    return this.cards?.findLast(({ defaultCard }) => defaultCard)
  }

  /** Whether the chosen card can no longer pay. */
  isCardExpired(): boolean {
    return this.getSelectedCard()?.isCardExpired ?? false
  }

  addLastCard(cardId: string | undefined): void {
    this.#lastCardId = cardId
  }

  /** Another holder is about to change the list. */
  loadingFromOtherCubit(): void {
    this.emit(new CardListStateLoading())
  }

  override forgetCustomer(): void {
    this.cards = this.#lastCardId = this.#lastRequest = undefined
    this.paymentType = EnumPaymentType.credit
    this.emit(new CardListStateInitial())
  }

  /** Tells whether there is a list to show; a newer request makes the answer worthless. */
  async #load(): Promise<boolean> {
    this.emit(new CardListStateLoading())
    const request = (this.#lastRequest = this.repository.getAllCustomerVault())
    const { failure, value } = await request
    if (request !== this.#lastRequest) return false

    const lastCardId = this.#lastCardId
    this.#lastCardId = undefined
    if (failure) {
      this.emit(new CardListStateError())
      return false
    }
    this.cards = value.toSorted((a, b) => a.createdAt.getTime() - b.createdAt.getTime())
    this.#choose(lastCardId)
    return true
  }

  /** Without the card, the default one is chosen, so that what pays is always what shows. */
  #choose(cardId?: string): void {
    const isThere = this.cards?.some(({ id }) => id === cardId)
    this.#mark(({ id, defaultCard }) => (isThere ? id === cardId : defaultCard))
  }

  #mark(isSelected: (card: CardResponseModel) => boolean): void {
    this.cards = this.cards?.map((card) => card.copyWith({ selected: isSelected(card) }))
  }

  #showWith(paymentType: EnumPaymentType): void {
    this.paymentType = paymentType
    this.emit(new CardListStateLoaded(this.cards ?? [], paymentType))
  }
}

injector.registerLazySingleton(CardListCubit, (get) => new CardListCubit(get(IWalletRepository)))
