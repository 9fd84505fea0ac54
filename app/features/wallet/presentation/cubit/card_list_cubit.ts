import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { Cubit, type Leaving } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { CardResponseModel } from '../../data/models/card_response_model'
import { IWalletRepository } from '../../data/repositories/wallet_repository'
import { CardListState } from './card_list_state'

const { credit, yappy } = EnumPaymentType
const initial = new CardListState({ status: 'initial', paymentType: credit })

/** Loads the customer's cards, and keeps to what they choose to pay with. */
export class CardListCubit extends Cubit<CardListState> {
  /** The card that was to pay when the session ran out. */
  #awaitedCardId: string | undefined

  constructor(private readonly repository: IWalletRepository) {
    super(initial)
  }

  get cards(): readonly CardResponseModel[] | undefined {
    return this.state.cards
  }

  get paymentType(): EnumPaymentType {
    return this.state.paymentType
  }

  /** Chooses the default card. */
  getAllCards(): Promise<void> {
    return this.#load(credit)
  }

  /** Keeps to what the customer has chosen, be it a card or Yappy. */
  getAllCardsKeepingSelected(): Promise<void> {
    return this.#load(this.paymentType, this.getSelectedCard()?.id ?? this.#awaitedCardId)
  }

  selectCard(cardId: string): void {
    if (this.cards?.length) this.#choose(credit, cardId)
    else this.emit(this.state.copyWith({ status: 'failed' }))
  }

  selectYappy(): void {
    this.#choose(yappy)
  }

  /** Yappy is no longer offered. */
  unselectYappy(): void {
    this.initDefaultCard()
  }

  initDefaultCard(): void {
    this.#awaitedCardId = undefined
    if (this.cards) this.#choose(credit)
    else this.emit(this.state.copyWith({ paymentType: credit }))
  }

  getSelectedCard(): CardResponseModel | undefined {
    return this.state.selectedCard
  }

  getDefaultCard(): CardResponseModel | undefined {
    return this.state.defaultCard
  }

  /** A card that has just been added is there at once, and chosen. */
  addLastCard(card: CardResponseModel): void {
    this.#choose(credit, card.id, [...(this.cards ?? []), card])
    void this.getAllCardsKeepingSelected()
  }

  override forgetCustomer({ mayReturn }: Leaving = {}): void {
    this.newest()
    this.#awaitedCardId = mayReturn ? this.getSelectedCard()?.id : undefined
    this.emit(mayReturn ? initial.copyWith({ paymentType: this.paymentType }) : initial)
  }

  async #load(paymentType: EnumPaymentType, cardId?: string): Promise<void> {
    const isNewest = this.newest()
    this.emit(this.state.copyWith({ status: 'loading' }))
    const asked = this.state
    const { value } = await this.repository.getAllCustomerVault()
    if (!isNewest()) return
    if (!value) return this.emit(this.state.copyWith({ status: 'failed' }))
    const cards = value.toSorted((a, b) => a.createdAt.getTime() - b.createdAt.getTime())
    if (this.state === asked) this.#choose(paymentType, cardId, cards)
    else this.#choose(this.paymentType, this.getSelectedCard()?.id, cards) // chosen meanwhile
  }

  /** Without the card, the default one is chosen, so that what pays is always what shows. */
  #choose(paymentType: EnumPaymentType, cardId?: string, cards = this.cards): void {
    const isThere = cards?.some(({ id }) => id === cardId)
    const isChosen = ({ id, defaultCard }: CardResponseModel) => (isThere ? id === cardId : defaultCard)
    const marked = cards?.map((card) => card.copyWith({ selected: paymentType === credit && isChosen(card) }))
    this.emit(new CardListState({ status: 'loaded', cards: marked, paymentType }))
  }
}

injector.registerLazySingleton(CardListCubit, (get) => new CardListCubit(get(IWalletRepository)))
