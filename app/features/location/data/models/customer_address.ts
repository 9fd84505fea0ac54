import { model } from '@/app/core/model/model'
import { dateTime, listOf, memberOf, number, optional, text, withDefault } from '@/app/core/model/readers'
import { EnumFavoriteLocationType } from '@/app/features/profile/enums/enum_favorite_location_type'
import { addressTypeNames } from '../../utils/address_texts'
import type { FavoriteLocationModel } from './favorite_location_model'
import { ZuviLatLng } from './zuvi_lat_lng'

const typeOf = memberOf(EnumFavoriteLocationType, EnumFavoriteLocationType.other)
/** An address that the customer has saved. */
export class CustomerAddress extends model({
  id: ['_id', optional(text)],
  alias: ['alias', withDefault(text, '')],
  type: ['type', (json) => typeOf(text(json))],
  address: ['address', withDefault(text, '')],
  /** Latitude and longitude. */
  location: ['location', listOf(number)],
  buildingAppartment: ['building_appartment', withDefault(text, '')],
  referencePoint: ['reference_point', withDefault(text, '')],
  additionalInstructions: ['additional_instructions', withDefault(text, '')],
  createdAt: ['created_at', optional(dateTime)],
}) {
  get position(): ZuviLatLng | undefined {
    const [latitude, longitude] = [this.location[0], this.location.at(-1)]
    return latitude === undefined || longitude === undefined ? undefined : new ZuviLatLng({ latitude, longitude })
  }

  /** To be edited. */
  toForm(): FavoriteLocationModel {
    return {
      id: this.id,
      adressName: this.address,
      labelAdress: this.alias,
      position: this.position,
      building: this.buildingAppartment,
      referencePoint: this.referencePoint,
      aditionalInstructions: this.additionalInstructions,
      locationType: this.type,
    }
  }

  /** Takes a form whose fields are all filled in; only the name that the customer gives and the id may be missing. */
  static fromForm(form: FavoriteLocationModel): CustomerAddress {
    const { id, adressName, labelAdress, position, building, referencePoint, aditionalInstructions, locationType } =
      form
    if (!locationType || !position) throw new Error('The form has no kind or no position')
    return new CustomerAddress({
      id,
      alias: labelAdress ?? addressTypeNames[locationType],
      type: locationType,
      address: adressName ?? '',
      location: [position.latitude, position.longitude],
      buildingAppartment: building ?? '',
      referencePoint: referencePoint ?? '',
      additionalInstructions: aditionalInstructions ?? '',
    })
  }
}
