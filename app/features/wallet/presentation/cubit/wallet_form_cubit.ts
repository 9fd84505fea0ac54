import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { CardResponseModel } from '../../data/models/card_response_model'
import { CardPayment, WalletFormState } from './wallet_form_state'

const empty = new CardPayment({ name: '', number: '', expiry: '', cvv: '', isDefaultCard: false })

/** The form of a new card, or of a saved one. */
export class WalletFormCubit extends Cubit<WalletFormState> {
  constructor() {
    super(new WalletFormState({ paymentCard: empty }))
  }

  setInitialCard(card: CardResponseModel): void {
    const { name, shortName: number, ccexp: expiry, defaultCard: isDefaultCard } = card
    const fields = new CardPayment({ name, number, expiry, cvv: '***', isDefaultCard })
    this.emit(new WalletFormState({ paymentCard: fields, saved: { card, fields } }))
  }

  /** Takes over what the customer has written. */
  change(fields: Partial<CardPayment>): void {
    this.emit(this.state.copyWith({ paymentCard: this.state.paymentCard.copyWith(fields) }))
  }
}

injector.registerFactory(WalletFormCubit, () => new WalletFormCubit())
