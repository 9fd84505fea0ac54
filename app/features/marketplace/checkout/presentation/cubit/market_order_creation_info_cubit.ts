import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'
import type { MarketOrderCreationModel } from '../../data/models/market_order_creation_model'

/** What the customer has last confirmed and not yet got, for as long as it may be tried again. */
export class MarketOrderCreationInfoCubit extends Cubit<MarketOrderCreationModel | undefined> {
  constructor() {
    super(undefined)
  }

  setOrderCreationInfo(order: MarketOrderCreationModel): void {
    this.emit(order)
  }

  /** This card is to pay it, whatever was to before. */
  setCard(card: CardResponseModel): void {
    this.emit(this.state?.copyWith({ card, paymentType: EnumPaymentType.credit }))
  }

  setInitial(): void {
    this.emit(undefined)
  }

  override forgetCustomer(): void {
    this.setInitial()
  }
}

injector.registerLazySingleton(MarketOrderCreationInfoCubit, () => new MarketOrderCreationInfoCubit())
