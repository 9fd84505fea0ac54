import type { ReactNode } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { SharedInitialInfo } from '@/app/shared/presentation/widgets/location/shared_initial_info'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { SharedContainerRadius } from '@/app/shared/presentation/widgets/shared_container_radius'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import locationEmpty from '@/assets/images/location-empty.png'
import type { LocationSearchResult } from '../../data/models/search_place_response'
import type { ZuviLatLng } from '../../data/models/zuvi_lat_lng'
import { SearchMapCubit } from '../cubit/search_map_cubit'
import styles from './location_search_body.module.css'
import { LocationSearchResultCard } from './location_search_result_card'

interface LocationSearchBodyProps {
  /** The ways to a place without searching. */
  options: ReactNode
  /** Stands there until something is searched for. */
  children: ReactNode
  onSelect: (result: LocationSearchResult, position: ZuviLatLng) => void
}

/** What lies under the search field. */
export function LocationSearchBody({ options, ...results }: LocationSearchBodyProps) {
  const isLoading = useCubitState(SearchMapCubit, ({ status }) => status === 'loading')
  return (
    <SharedContainerRadius outerColor="transparent" innerColor="var(--paper)">
      {isLoading ? (
        <div className={styles.loading}>
          <Spinner size={36} stroke={3} color="var(--brand)" />
        </div>
      ) : (
        <div className={styles.body} onPointerDown={closeKeyboard}>
          {options}
          <Results {...results} />
        </div>
      )}
    </SharedContainerRadius>
  )
}

function Results({ children, onSelect }: Omit<LocationSearchBodyProps, 'options'>) {
  const searchMap = useCubit(SearchMapCubit)
  const { status, query, results } = useCubitState(SearchMapCubit)
  if (status === 'failed') {
    const search = () => void searchMap.searchPlacesByText(query)
    return <FailurePanel message={translate('cannot_load_results')} color="var(--brand)" onRetry={search} />
  }
  if (status !== 'loaded') return children
  if (results.length === 0) {
    const info = { title: translate('no_results'), text: translate('check_search') }
    return <SharedInitialInfo {...info} spaceAbove={70} image={locationEmpty} color="var(--ink-gone)" />
  }
  return (
    <>
      <h2 className={styles.title} aria-live="polite">
        {translate('results')}
      </h2>
      {results.map((result, index) => (
        <LocationSearchResultCard key={index} result={result} onSelect={onSelect} />
      ))}
    </>
  )
}
