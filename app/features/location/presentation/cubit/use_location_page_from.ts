import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { usePage } from '@/app/core/routes/page'
import type { FavoriteLocationModel } from '../../data/models/favorite_location_model'
import { LocationPageFromEnum } from '../../enums/location_page_from_enum'
import type { PlaceWanted } from '../../pages'
import { tellNotFound } from '../../utils/tell_not_found'
import { LocationManagerCubit, type ChosenPlace } from './location_manager_cubit'

/** What comes of a place that is chosen on a page, and the way back from there. */
export function useLocationPageFrom({ enum: origin, form }: PlaceWanted) {
  const page = usePage()
  const locationManager = useCubit(LocationManagerCubit)
  const fillIn = (form: FavoriteLocationModel) =>
    page.replace('/profile/favorite_locations/form', { extra: { enum: origin, form } })

  const choose = (place: ChosenPlace) => {
    // Who has turned back or chosen otherwise meanwhile has not chosen this.
    if (!page.isHere) return
    if (origin === LocationPageFromEnum.home) {
      void locationManager.selectLocation(place)
      return page.close()
    }
    const { address: adressName, location: position } = place
    if (!adressName) return tellNotFound('address_not_found')
    fillIn({ ...form, adressName, position })
  }
  return { choose, leave: () => (form ? fillIn(form) : page.close()) }
}
