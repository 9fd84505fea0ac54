import { useEffect } from 'react'
import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { usePage } from '@/app/core/routes/page'
import { useIsRead } from '@/app/core/routes/use_is_settled'
import { AppLockedCubit } from '@/app/features/app_lock/presentation/cubit/app_locked_cubit'
import { areCouriersLocked } from '@/app/features/app_lock/presentation/cubit/app_locked_state'
import { loginBottomSheet } from '@/app/features/authentication/presentation/widgets/login_bottom_sheet'
import { EnumCancelDebtFrom } from '@/app/features/debt/enums/enum_cancel_debt_from'
import { EnumOpenWalletFrom } from '@/app/features/wallet/enums/enum_open_wallet_from'
import { EnumPaymentMethodsToShow } from '@/app/features/wallet/enums/enum_payment_methods_to_show'
import { CardListCubit } from '@/app/features/wallet/presentation/cubit/card_list_cubit'
import { Wallet } from '@/app/features/wallet/presentation/widgets/methods/wallet'
import { WalletZuviCash } from '@/app/features/wallet/presentation/widgets/methods/wallet_zuvi_cash'
import { isErrandPaidByCompany } from '@/app/features/wallet/utils/paid_by_company'
import { utilGetZuviCashAndDebt } from '@/app/features/wallet/utils/util_get_zuvi_cash_and_debt'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { ShippingDetailAccount } from '@/app/shared/presentation/widgets/account/shipping_detail_account'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { utilGetDynamicTexts } from '@/app/utils/calls/util_settings_messages'
import { useCompanyLoss } from '@/app/utils/hooks/use_company_loss'
import { useFreshPrice } from '@/app/utils/hooks/use_fresh_price'
import { useSignedIn } from '@/app/utils/hooks/use_signed_in'
import { createCourierOrder } from '../../utils/create_courier_order'
import { OrderCourierCubit } from '../cubit/order_courier_cubit'
import { OrderCourierStateLoaded, OrderCourierStateLoading } from '../cubit/order_courier_state'
import { useSelectedFare } from '../cubit/use_selected_fare'
import { VehicletypeCubit } from '../cubit/vehicletype_cubit'
import { BottomBarShippingDetails } from '../widgets/bottom_bar_shipping_details'
import { CourierPageFrame } from '../widgets/courier_page_frame'
import { SessionAccount } from '../widgets/details/shipping_account_success'
import { RouteResumed } from '../widgets/summary/route_resumed'
import { VehiclesCheckoutCosts } from '../widgets/summary/vehicles_checkout_costs'
import styles from './map_routes_step.module.css'

/** The last step of an errand: all of it once more, what it costs, and how it is paid. */
export default function MapRoutesStep3() {
  useScreenName('zuvi_page_courier_step3')
  const cards = useCubit(CardListCubit)
  const page = usePage()
  const isSignedIn = useSignedIn()
  const fares = useCubit(VehicletypeCubit)
  useFreshPrice(fares, () => fares.getVehiclesFare())
  // Who can pay is known anew with every fare.
  const isCorporate = useCubitState(VehicletypeCubit, isErrandPaidByCompany)
  useCompanyLoss('selectCorporate', useSelectedFare())
  useEffect(() => {
    if (!isSignedIn || isCorporate) return
    // Couriers are paid by card.
    if (cards.paymentType === EnumPaymentType.yappy) cards.unselectYappy()
    void cards.getAllCardsKeepingSelected()
    utilGetZuviCashAndDebt()
  }, [cards, isSignedIn, isCorporate])
  const goBack = () => page.close()
  return (
    <CourierPageFrame step={3} onTapStep={[() => page.popUntil('map-routes-confirm'), goBack]}>
      <div className={styles.sections}>
        {isSignedIn ? (
          <SessionAccount isCorporate={isCorporate} />
        ) : (
          <ShippingDetailAccount color="var(--brand)" onLogin={() => loginBottomSheet({ isFromCourier: true })} />
        )}
        <RouteResumed />
        {!isCorporate && (
          <>
            <Wallet
              isDisabled={!isSignedIn}
              color="var(--brand)"
              openWalletFrom={EnumOpenWalletFrom.courier}
              cancelDebtFrom={EnumCancelDebtFrom.courierCheckout}
              paymentMethodsToShow={EnumPaymentMethodsToShow.credit}
            />
            <div className={styles.cash}>
              <WalletZuviCash color="var(--brand)" isCompact />
            </div>
          </>
        )}
        <VehiclesCheckoutCosts />
      </div>
      <BottomBarShippingDetails onBack={goBack}>
        <BtnPaymentValidate isCorporate={isCorporate} />
      </BottomBarShippingDetails>
    </CourierPageFrame>
  )
}

/** Orders the errand, once there is a price and something that pays it, and while there are couriers. */
function BtnPaymentValidate({ isCorporate }: { isCorporate: boolean }) {
  const creation = useCubitState(OrderCourierCubit)
  const fare = useSelectedFare()
  const isRead = useIsRead(fare)
  const isLocked = useCubitState(AppLockedCubit, areCouriersLocked)
  const hasCard = useCubitState(
    CardListCubit,
    ({ status, selectedCard }) => status === 'loaded' && selectedCard?.isCardExpired === false,
  )
  return (
    <SharedAcceptBtn
      text={utilGetDynamicTexts('courier_pay_button')}
      width={210}
      height={40}
      fontSize={19}
      isEnabled={fare !== undefined && isRead && !isLocked && (isCorporate || hasCard)}
      isLoading={creation instanceof OrderCourierStateLoading}
      showCheck={creation instanceof OrderCourierStateLoaded}
      onTap={() => void createCourierOrder()}
    />
  )
}
