import { useState, type CSSProperties } from 'react'
import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { LocationPageFromEnum } from '@/app/features/location/enums/location_page_from_enum'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import { wait } from '@/app/utils/time/wait'
import exclamation from '@/assets/images/exclamation-grey.png'
import filters from '@/assets/images/filtro.svg'
import pins from '@/assets/images/location-3-pin-gray.png'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import { HeadercolorsCubit } from '../../cubit/headercolors_cubit'
import styles from './home_merchants_error_message.module.css'

interface HomeMerchantsErrorMessageProps {
  /** The list has loaded and is empty; otherwise loading it failed. */
  isEmptyState?: boolean
  /** Without it, other filters may find something, and the panel leads to them. */
  hasDefaultFilters?: boolean
  /** Nothing reaches the delivery position; another may help. */
  isLocationError?: boolean
  /** Replaces the usual message. */
  message?: string
  /** Loads anew, or opens the filters. */
  onAction?: () => void
  /** Runs the action without a moment of waiting. */
  immediateRefresh?: boolean
  /** A new attempt is under way. */
  isLoading?: boolean
  searchLayout?: boolean
  /** Without it the panel wears the colour of the selected home tab. */
  color?: string
}

/** Stands in the place of a list that could not be loaded or is empty, and leads out. */
export function HomeMerchantsErrorMessage(props: HomeMerchantsErrorMessageProps) {
  const { isEmptyState = false, hasDefaultFilters = true, isLocationError = false, isLoading = false } = props
  const { message = messageOf(props), onAction, immediateRefresh = false, searchLayout = false, color } = props
  const tabColor = useCubitState(HeadercolorsCubit, ({ selectedColor }) => selectedColor)
  const refreshColor = (immediateRefresh || searchLayout) && color ? color : tabColor
  return (
    <div
      role={isEmptyState ? 'status' : 'alert'}
      className={`${styles.panel} ${searchLayout ? styles.search : isEmptyState ? styles.empty : ''}`}
      style={{ '--biz': tabColor } as CSSProperties}
    >
      <img className={styles.sign} src={isLocationError ? pins : exclamation} alt="" />
      <p>{message}</p>
      {isLocationError && (
        <button className={`way_out ${styles.locate}`} onClick={openLocations}>
          {translate('location_dialog_locate_on_map')}
        </button>
      )}
      {!hasDefaultFilters && (
        <button className={`way_out ${styles.filters}`} onClick={onAction}>
          {translate('filters_modified')}
          <TintedImage src={filters} color="var(--biz)" width={18} height={18} />
        </button>
      )}
      {isLoading && <Spinner size={25} stroke={2} color={color ?? tabColor} />}
      {!isEmptyState && hasDefaultFilters && !isLoading && (
        <RefreshButton color={refreshColor} isImmediate={immediateRefresh} onPressed={onAction} />
      )}
    </div>
  )
}

function messageOf({ isEmptyState, isLocationError, hasDefaultFilters = true }: HomeMerchantsErrorMessageProps) {
  if (!isEmptyState) return translate('trouble_loading')
  if (isLocationError) return translate('merchant_empty_state_location_error')
  return translate(hasDefaultFilters ? 'no_merchants' : 'filters_message')
}

function openLocations() {
  void ZuviRouter.router.push('/location', { extra: { enum: LocationPageFromEnum.home } })
}

interface RefreshButtonProps {
  color: string
  isImmediate: boolean
  onPressed: (() => void) | undefined
}

/** Lets the network recover for a moment before it tries again. */
function RefreshButton({ color, isImmediate, onPressed }: RefreshButtonProps) {
  const [isBusy, setIsBusy] = useState(false)
  const refresh = async () => {
    if (!isImmediate) {
      setIsBusy(true)
      await wait(2000)
      setIsBusy(false)
    }
    onPressed?.()
  }
  if (isBusy) return <Spinner size={25} stroke={2} color={color} />
  return (
    <button className={`way_out ${styles.refresh}`} style={{ color }} onClick={() => void refresh()}>
      {translate('refresh')}
    </button>
  )
}
