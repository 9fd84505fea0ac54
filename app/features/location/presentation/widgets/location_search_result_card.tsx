import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { SharedSearchResult } from '@/app/shared/presentation/widgets/location/shared_search_result'
import type { LocationSearchResult } from '../../data/models/search_place_response'
import type { ZuviLatLng } from '../../data/models/zuvi_lat_lng'
import { SearchMapCubit } from '../cubit/search_map_cubit'

interface LocationSearchResultCardProps {
  result: LocationSearchResult
  onSelect: (result: LocationSearchResult, position: ZuviLatLng) => void
}

/** A place that was found, to be chosen. */
export function LocationSearchResultCard({ result, onSelect }: LocationSearchResultCardProps) {
  const query = useCubitState(SearchMapCubit, (state) => state.query)
  const { name = '', formattedAddress = '', position } = result
  return (
    <SharedSearchResult
      title={name}
      subtitle={formattedAddress}
      highlight={query}
      borderRadius={0}
      onTap={() => position && onSelect(result, position)}
    />
  )
}
