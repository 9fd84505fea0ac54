import { record } from '@/app/core/model/value'
import type { FavoriteLocationModel } from '@/app/features/location/data/models/favorite_location_model'

interface Fields {
  form: FavoriteLocationModel
  /** The address is saved already and is being edited. */
  isEditing: boolean
  hasMadeAChange: boolean
}

export class FavoriteLocationFormState extends record<Fields>() {}
