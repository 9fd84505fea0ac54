import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { record } from '@/app/core/model/value'
import type { MerchantItemModel } from '../../data/models/merchant_item_model'

export class SelectedItemState extends record<{
  selectedItem?: MerchantItemModel
  /** Chosen elsewhere than on its merchant's page, which opens once it is in the cart. */
  fromSearch: boolean
  /** Whether its merchant is. */
  isOpen: boolean
}>() {}

/** The item that the item page shows. */
export class SelectedItemCubit extends Cubit<SelectedItemState> {
  constructor() {
    super(new SelectedItemState({ selectedItem: undefined, fromSearch: false, isOpen: true }))
  }

  setSelectedItem(fromSearch: boolean, isOpen: boolean, item: MerchantItemModel): void {
    this.emit(new SelectedItemState({ selectedItem: item, fromSearch, isOpen }))
  }
}

injector.registerLazySingleton(SelectedItemCubit, () => new SelectedItemCubit())
