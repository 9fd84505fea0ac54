import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import { SearchCubit } from '../cubit/search_cubit'
import { SearchHomeItemsCubit } from '../cubit/search_home_items_cubit'

/** Loads what belongs into the tab that a customer has turned to. Offline, the page gives way to an error message. */
export function useFillTab(): (load: () => Promise<void>) => Promise<void> {
  const internet = useCubit(InternetCubit)
  const merchants = useCubit(SearchCubit)
  const items = useCubit(SearchHomeItemsCubit)
  return async (load) => {
    if (await internet.hasConnection()) return load()
    merchants.emitError()
    items.emitError()
  }
}
