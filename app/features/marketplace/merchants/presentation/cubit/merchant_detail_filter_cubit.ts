import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { record, Value } from '@/app/core/model/value'

export enum EnumMerchantDetailsFilters {
  alphabeticallyAZ = 'alphabeticallyAZ',
  alphabeticallyZA = 'alphabeticallyZA',
  priceHighToLow = 'priceHighToLow',
  priceLowToHigh = 'priceLowToHigh',
}

/** The order of a catalogue: `new MerchantDetailsFilters()` leaves it as the merchant has it, its copies may not. */
export class MerchantDetailsFilters extends Value {
  readonly principalFilters: EnumMerchantDetailsFilters | undefined = undefined
  readonly withPromotion: boolean = false
  readonly withoutPromotion: boolean = false
}

export class MerchantDetailFilterState extends record<{ filter: MerchantDetailsFilters }>() {}

/** The order that the customer chose on a merchant's page. */
export class MerchantDetailFilterCubit extends Cubit<MerchantDetailFilterState> {
  constructor() {
    super(new MerchantDetailFilterState({ filter: new MerchantDetailsFilters() }))
  }

  changeFilter(filter: MerchantDetailsFilters): void {
    this.emit(new MerchantDetailFilterState({ filter }))
  }
}

injector.registerFactory(MerchantDetailFilterCubit, () => new MerchantDetailFilterCubit())
