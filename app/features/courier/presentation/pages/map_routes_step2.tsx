import { useEffect, useEffectEvent } from 'react'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { useBackGuard } from '@/app/core/routes/back_guard'
import { usePage } from '@/app/core/routes/page'
import { loginBottomSheet } from '@/app/features/authentication/presentation/widgets/login_bottom_sheet'
import { UtilMarketCheckoutErrorHandler } from '@/app/features/marketplace/checkout/utils/util_market_checkout_error_handler'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { ShippingDetailAccount } from '@/app/shared/presentation/widgets/account/shipping_detail_account'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { DisableWidget } from '@/app/shared/presentation/widgets/wrappers/disable_widget'
import { useCompanyCheck } from '@/app/utils/hooks/use_company_check'
import { useCompanyLoss } from '@/app/utils/hooks/use_company_loss'
import { useFreshPrice } from '@/app/utils/hooks/use_fresh_price'
import { useSignedIn } from '@/app/utils/hooks/use_signed_in'
import { isOfCompany } from '../../data/models/courier_refusal'
import { PolylinesRoutesCubit } from '../cubit/polylines_routes_cubit'
import { RouteMapCubit } from '../cubit/route_map_cubit'
import { useSelectedFare } from '../cubit/use_selected_fare'
import { VehicletypeCubit } from '../cubit/vehicletype_cubit'
import { BottomBarShippingDetails } from '../widgets/bottom_bar_shipping_details'
import { CourierPageFrame } from '../widgets/courier_page_frame'
import { DatePickerWidget } from '../widgets/details/date_picker_widget'
import { ShippingAccountSuccess } from '../widgets/details/shipping_account_success'
import { TakePhotoWidget } from '../widgets/details/take_photo_widget'
import { VehicleFares } from '../widgets/details/vehicle_fares'
import styles from './map_routes_step.module.css'

/** The second step of an errand: who pays, with what and when the courier comes, and what the parcel looks like. */
export default function MapRoutesStep2() {
  useScreenName('zuvi_page_courier_step2')
  const fares = useCubit(VehicletypeCubit)
  const page = usePage()
  const isSignedIn = useSignedIn()
  useFares(isSignedIn)
  useCompanyLoss('selectCorporate', useSelectedFare())

  const hasFare = useCubitState(VehicletypeCubit, ({ fares }) => fares.length > 0)
  const arePicturesReady = useCubitState(RouteMapCubit, (state) => state.arePicturesReady)
  const leave = () => {
    fares.setInitial()
    page.close()
  }
  useBackGuard(leave)
  return (
    <CourierPageFrame step={2} onTapStep={[leave]}>
      <div className={styles.sections}>
        {isSignedIn ? (
          <ShippingAccountSuccess onChanged={() => void fares.getVehiclesFare()} />
        ) : (
          <ShippingDetailAccount color="var(--brand)" onLogin={() => loginBottomSheet({ isFromCourier: true })} />
        )}
        <DisableWidget isDisabled={!isSignedIn} fade>
          <VehicleFares />
          <DatePickerWidget />
          <TakePhotoWidget />
        </DisableWidget>
      </div>
      <BottomBarShippingDetails onBack={leave}>
        <SharedAcceptBtn
          text={translate('continue_button')}
          width={135}
          height={40}
          fontSize={19}
          isEnabled={hasFare && arePicturesReady}
          onTap={() => void page.push('/map_routes/map-routes-step3')}
        />
      </BottomBarShippingDetails>
    </CourierPageFrame>
  )
}

/** Asks what the errand costs; again when somebody signs in, whose company may pay, and when the best order is found. */
function useFares(isSignedIn: boolean): void {
  const page = usePage()
  const fares = useCubit(VehicletypeCubit)
  const bestOrder = useCubitState(PolylinesRoutesCubit, ({ optimizedResponse }) => optimizedResponse)
  const checkCompany = useCompanyCheck(isSignedIn)
  const ask = useEffectEvent(async () => {
    if (!isSignedIn) return
    await checkCompany()
    await fares.getVehiclesFare()
  })
  useEffect(() => void ask(), [isSignedIn, bestOrder])
  useFreshPrice(fares, () => fares.getVehiclesFare())

  useCubitListener(VehicletypeCubit, ({ refusal }) => {
    if (refusal && isOfCompany(refusal) && page.isHere) void UtilMarketCheckoutErrorHandler.corporateError(refusal)
  })
}
