import locationEmpty from '@/assets/images/location-empty.png'
import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { SharedInitialInfo } from '@/app/shared/presentation/widgets/location/shared_initial_info'
import { SharedContainerRadius } from '@/app/shared/presentation/widgets/shared_container_radius'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import { LocationPageFromEnum } from '../../enums/location_page_from_enum'
import { SearchMapCubit } from '../cubit/search_map_cubit'
import { SearchMapStateError, SearchMapStateLoaded, SearchMapStateLoading } from '../cubit/search_map_state'
import { EmptyLocationsWarning } from './empty_locations_warning'
import { LocationFavoritesLocationsList } from './location_favorites_locations_list'
import { LocationOptions } from './location_options'
import styles from './location_search_body.module.css'
import { LocationSearchResultCard } from './location_search_result_card'

/** What lies under the search field. */
export function LocationSearchBody({ origin }: { origin: LocationPageFromEnum }) {
  const isLoading = useCubitState(SearchMapCubit, (state) => state instanceof SearchMapStateLoading)
  return (
    <SharedContainerRadius outerColor="transparent" innerColor="var(--paper)">
      {isLoading ? (
        <div className={styles.loading}>
          <Spinner size={36} stroke={3} color="var(--brand)" />
        </div>
      ) : (
        <div className={styles.body}>
          <LocationOptions origin={origin} />
          <Results origin={origin} />
        </div>
      )}
    </SharedContainerRadius>
  )
}

function Results({ origin }: { origin: LocationPageFromEnum }) {
  const state = useCubitState(SearchMapCubit)
  if (state instanceof SearchMapStateError) return <Nothing title={translate('cannot_load_results')} />
  if (!(state instanceof SearchMapStateLoaded)) {
    return origin === LocationPageFromEnum.favorites ? <EmptyLocationsWarning /> : <LocationFavoritesLocationsList />
  }
  const { results = [] } = state.response
  if (results.length === 0) return <Nothing title={translate('no_results')} text={translate('check_search')} />
  return (
    <>
      <h2 className={styles.title}>{translate('results')}</h2>
      {results.map((result, index) => (
        <LocationSearchResultCard key={index} result={result} origin={origin} />
      ))}
    </>
  )
}

const Nothing = (info: { title: string; text?: string }) => (
  <SharedInitialInfo {...info} spaceAbove={70} image={locationEmpty} color="var(--ink-gone)" />
)
