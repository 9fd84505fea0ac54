/*
 * Turns the outcome of a fare request into vehicles to choose from, a reason why there are none,
 * or a placeholder. Fares and refusals come from VehicletypeCubit, while the chosen vehicle lives
 * in RouteMapCubit, so choosing changes the route and not the list of fares. Each refusal leads to
 * its own panel, and most of these can ask VehicletypeCubit for the fares again.
 */
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import {
  CompanyDoesNotPay,
  CustomerIsBarred,
  MarketCheckoutError,
} from '@/app/features/marketplace/checkout/presentation/widgets/costs/market_checkout_error'
import { isErrandPaidByCompany } from '@/app/features/wallet/utils/paid_by_company'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { MessagePanel } from '@/app/shared/presentation/widgets/panels/message_panel'
import { CustomShimmer, ShimmerShape } from '@/app/shared/presentation/widgets/shimmer/custom_shimmer'
import { getStringForMessageWithUserNameCorporate } from '@/app/utils/support/util_whatsapp_messages'
import { money } from '@/app/utils/text/money'
import moto from '@/assets/icons/moto-delivery.png'
import { AppExpansionTile } from '@/zuvi_ds/elements/expansion_tile/app_expansion_tile'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import { isOfCompany, type CourierRefusal } from '../../../data/models/courier_refusal'
import { nameOfVehicle, type FareEstimateModel } from '../../../data/models/fare_estimate_model'
import { backToStops } from '../../../utils/map_route_router'
import { vehiclePictures } from '../../../utils/vehicle_pictures'
import { RouteMapCubit } from '../../cubit/route_map_cubit'
import { VehicletypeCubit } from '../../cubit/vehicletype_cubit'
import { CheckRow } from './check_row'
import styles from './vehicle_fares.module.css'

/** What the errand costs with each vehicle, to choose one. */
export function VehicleFares() {
  // Fares go before a refusal: if both are present, the vehicles are shown. With neither, the
  // request counts as still running, so an empty list without a refusal looks like loading.
  const { fares, refusal } = useCubitState(VehicletypeCubit)
  const hasFares = fares.length > 0
  return (
    <AppExpansionTile
      title={translate('vehicle_type')}
      leading={<TintedImage src={moto} color={hasFares ? 'var(--brand)' : '#ffd789'} width={25} height={25} />}
      padding="20px 20px 0"
      initiallyExpanded
    >
      {hasFares ? <Fares fares={fares} /> : refusal ? <NoFares refusal={refusal} /> : <Loading />}
    </AppExpansionTile>
  )
}

function Fares({ fares }: { fares: readonly FareEstimateModel[] }) {
  const route = useCubit(RouteMapCubit)
  // Just the vehicle is taken from the route's state. If it matches none of the fares, no row is
  // checked.
  const chosen = useCubitState(RouteMapCubit, ({ vehicle }) => vehicle)
  // The vehicle type is the key of its row as well as the value that is chosen, so it must not
  // occur twice among the fares.
  return (
    <div className={styles.fares} role="radiogroup" aria-label={translate('vehicle_type')}>
      {fares.map(({ vehicleType, total }) => (
        <CheckRow
          key={vehicleType}
          role="radio"
          isChecked={vehicleType === chosen}
          onTap={() => route.chooseVehicle(vehicleType)}
          leading={<TintedImage src={vehiclePictures[vehicleType]} color="var(--brand)" width={28} height={28} />}
        >
          {nameOfVehicle(vehicleType)}
          <span className={styles.price}>{money(total)}</span>
        </CheckRow>
      ))}
    </div>
  )
}

/** Why nobody knows what the errand costs, and the way on. */
export function NoFares({ refusal }: { refusal: CourierRefusal }) {
  // The refusals are tried from the particular to the general, and the first match decides. The
  // two checks at the end apply to whatever the named refusals and those of the company have left
  // over.
  const fares = useCubit(VehicletypeCubit)
  const retry = () => void fares.getVehiclesFare()
  // Asking again for the same stops is not offered here; the way out leads back to the stops,
  // where they can be changed.
  if (refusal === 'out_of_coverage') {
    return (
      <MessagePanel
        isFailure
        message={translate('error_coverage_courier')}
        wayOut={translate('error_coverage_btn')}
        onWayOut={backToStops}
      />
    )
  }
  if (refusal === 'blocked') return <CustomerIsBarred onRefresh={retry} />
  if (isOfCompany(refusal)) return <CompanyDoesNotPay problem={refusal} onRefresh={retry} />
  // What remains is split by who pays. A customer who pays personally gets a plain retry. The
  // payer is read at the moment of drawing, with no subscription of its own.
  if (!isErrandPaidByCompany()) return <FailurePanel isImmediate message={translate('error_vehicle')} onRetry={retry} />
  // Reached only when the company pays. The customer then gets a prepared chat message besides the
  // retry, and its text is not built for the other refusals.
  const chatText = getStringForMessageWithUserNameCorporate()
  return <MarketCheckoutError message={translate('error_vehicle_corporate')} chatText={chatText} onRefresh={retry} />
}

/** Three rows in the shape of what comes. */
function Loading() {
  return (
    <CustomShimmer>
      <div className={styles.fares}>
        {[1, 2, 3].map((row) => (
          <div key={row} className={styles.loading}>
            <ShimmerShape width={25} height={25} borderRadius={12} />
            <ShimmerShape width="40%" height={17} />
          </div>
        ))}
      </div>
    </CustomShimmer>
  )
}
