import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import { deliveryPlaceIn, type Place } from '../../utils/delivery_place_in'
import { LocationManagerCubit } from './location_manager_cubit'
import { useNewPlace } from './use_new_place'

/** What is known of the place that orders go to. Calls back when it is another than before. */
export function useDeliveryPlace(onNewPlace: () => void): Place {
  useNewPlace(onNewPlace)
  const place = useCubitState(LocationManagerCubit, deliveryPlaceIn)
  const isOnline = useCubitState(InternetCubit, ({ hasConnection }) => hasConnection)
  // Who is offline should hear of that first.
  return place === 'missing' && !isOnline ? 'known' : place
}
