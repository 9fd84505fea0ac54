import { useEffect } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { FavoritesLocationCubit } from '../cubit/favorites_location_cubit'
import { HomeLocationManagerCubit } from '../cubit/home_location_manager_cubit'

/** Lets a page begin and end without what the holders of maps have last told. */
export function useMapHolders(): void {
  const favorites = useCubit(FavoritesLocationCubit)
  const home = useCubit(HomeLocationManagerCubit)
  useEffect(() => {
    const reset = () => {
      favorites.setInitial()
      home.setInitial()
    }
    reset()
    return reset
  }, [favorites, home])
}
