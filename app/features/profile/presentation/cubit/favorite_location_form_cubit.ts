import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import type { CustomerAddress } from '@/app/features/location/data/models/customer_address'
import { FavoriteLocationModel } from '@/app/features/location/data/models/favorite_location_model'
import { FavoriteLocationFormState } from './favorite_location_form_state'

const emptyForm = new FavoriteLocationFormState({
  form: new FavoriteLocationModel({}),
  isEditing: false,
  hasMadeAChange: false,
})

/** Keeps the form of a saved address while the customer goes from page to page to fill it in. */
export class FavoriteLocationFormCubit extends Cubit<FavoriteLocationFormState> {
  constructor() {
    super(emptyForm)
  }

  /** Begins to edit a saved address. */
  addForm(address: CustomerAddress): void {
    const form = new FavoriteLocationModel({
      id: address.id,
      adressName: address.address,
      labelAdress: address.alias,
      position: address.position,
      building: address.buildingAppartment,
      referencePoint: address.referencePoint,
      aditionalInstructions: address.additionalInstructions,
      locationType: address.type,
    })
    this.emit(new FavoriteLocationFormState({ form, isEditing: true, hasMadeAChange: false }))
  }

  /** Takes over the fields that are given; the others stay. */
  saveForm(partial: FavoriteLocationModel): void {
    const { form, isEditing } = this.state
    const given = Object.entries(partial).filter(([name, value]) => name !== 'id' && value !== undefined)
    const hasMadeAChange = this.state.hasMadeAChange || this.hasMadeAChange(partial)
    const merged = form.copyWith(Object.fromEntries(given))
    this.emit(new FavoriteLocationFormState({ form: merged, isEditing, hasMadeAChange }))
  }

  clearForm(): void {
    this.emit(emptyForm)
  }

  /** Whether anything but the kind differs from the form. */
  hasMadeAChange(partial: FavoriteLocationModel): boolean {
    const { id, locationType } = this.state.form
    return !partial.copyWith({ id, locationType }).equals(this.state.form)
  }
}

injector.registerLazySingleton(FavoriteLocationFormCubit, () => new FavoriteLocationFormCubit())
