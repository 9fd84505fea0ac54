import { useEffect, type ReactNode } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { preferences } from '@/app/core/preferences/preferences'
import type { CustomerAddress } from '@/app/features/location/data/models/customer_address'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { FavoriteLocationsListCubit } from '../cubit/favorite_locations_list_cubit'
import { ProfileOptionsTileShimmer } from './profile_options_tile_shimmer'

interface SavedAddressesProps {
  /** Guests have none. */
  children: (saved: readonly CustomerAddress[], recent: readonly CustomerAddress[]) => ReactNode
}

/** Loads the customer's addresses anew, and shows those that are known meanwhile. */
export function SavedAddresses({ children }: SavedAddressesProps) {
  const favoriteLocations = useCubit(FavoriteLocationsListCubit)
  const { status, savedAddresses, recentAddresses = [] } = useCubitState(FavoriteLocationsListCubit)
  const load = () => void favoriteLocations.getAddresses()
  useEffect(() => {
    if (!preferences.isGuest) void favoriteLocations.getAddresses()
  }, [favoriteLocations])

  if (preferences.isGuest) return children([], [])
  if (savedAddresses && status !== 'loading') return children(savedAddresses, recentAddresses)
  if (status === 'failed') return <FailurePanel onRetry={load} />
  return [0, 1, 2].map((row) => <ProfileOptionsTileShimmer key={row} />)
}
