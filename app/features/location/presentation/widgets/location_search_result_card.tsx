import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { SharedSearchResult } from '@/app/shared/presentation/widgets/location/shared_search_result'
import type { LocationSearchResult } from '../../data/models/search_place_response'
import type { LocationPageFromEnum } from '../../enums/location_page_from_enum'
import { SearchMapCubit } from '../cubit/search_map_cubit'
import { useLocationPageFrom } from '../location_page_origins'

interface LocationSearchResultCardProps {
  result: LocationSearchResult
  origin: LocationPageFromEnum
}

/** A place that was found, to be chosen. */
export function LocationSearchResultCard({ result, origin }: LocationSearchResultCardProps) {
  const { query } = useCubit(SearchMapCubit)
  const { selectLocationFromSearchAction } = useLocationPageFrom(origin)
  const { name = '', formattedAddress = '', position } = result
  return (
    <SharedSearchResult
      title={name}
      subtitle={formattedAddress}
      highlight={query}
      borderRadius={0}
      onTap={() => position && selectLocationFromSearchAction(result, position)}
    />
  )
}
