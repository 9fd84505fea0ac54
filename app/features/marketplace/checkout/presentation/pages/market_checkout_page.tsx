import { useEffect, useEffectEvent, useRef, useState, type CSSProperties } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { useListenerLockAppMarket } from '@/app/features/app_lock/utils/app_lock_listeners'
import { loginBottomSheet } from '@/app/features/authentication/presentation/widgets/login_bottom_sheet'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { CartDetailsMerchantInfo } from '@/app/features/marketplace/cart/presentation/widgets/cart_details_merchant_info'
import { TitleBar } from '@/app/features/marketplace/shared/presentation/widgets/header/title_bar'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { utilGetZuviCashAndDebt } from '@/app/features/wallet/utils/util_get_zuvi_cash_and_debt'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { ShippingDetailAccount } from '@/app/shared/presentation/widgets/account/shipping_detail_account'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import { useCover } from '@/app/shared/presentation/widgets/overlay/cover_while'
import { MessagePanel } from '@/app/shared/presentation/widgets/panels/message_panel'
import { KeyboardDoneOption } from '@/app/shared/presentation/widgets/wrappers/keyboard_done_option'
import { useCompanyCheck } from '@/app/utils/hooks/use_company_check'
import { useCompanyLoss } from '@/app/utils/hooks/use_company_loss'
import { useFreshPrice } from '@/app/utils/hooks/use_fresh_price'
import { useSeenChange } from '@/app/utils/hooks/use_seen_change'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { MarketcheckoutfareCubit } from '../cubit/marketcheckoutfare_cubit'
import { MarketcheckoutfareStateLoaded, MarketcheckoutfareStateLoading } from '../cubit/marketcheckoutfare_state'
import { useCheckoutPlace } from '../cubit/use_checkout_place'
import { useFareRefusals } from '../cubit/use_fare_refusals'
import { MarketCheckoutCosts } from '../widgets/costs/market_checkout_costs'
import { MarketCheckoutPayButton } from '../widgets/payment/market_checkout_pay_button'
import { MarketCheckoutWallet } from '../widgets/payment/market_checkout_wallet'
import { MarketCheckoutAccount } from '../widgets/sections/market_checkout_account'
import { MarketCheckoutDeliveryAddress } from '../widgets/sections/market_checkout_delivery_address'
import { MarketCheckoutDiscountApplied } from '../widgets/sections/market_checkout_discount_applied'
import { MarketCheckoutNotes } from '../widgets/sections/market_checkout_notes'
import styles from './market_checkout_page.module.css'

/** Where a cart becomes an order: who pays, where it goes, what it costs and how it is paid. */
export default function MarketCheckoutPage() {
  useScreenName('zuvi_page_market_checkout')
  const { close } = usePage()
  const fare = useCubit(MarketcheckoutfareCubit)
  // They stay in sight while they are fetched anew.
  const user = useCubitState(UserProfileCubit, (state) => state.user)
  const { merchant, color, apisVersion } = useCubitState(CartCubit)
  const isMarketLocked = useListenerLockAppMarket()
  const { accepted, isNew } = useCheckoutPlace({ isGuest: !user })
  const driverField = useRef<HTMLTextAreaElement>(null)
  const merchantField = useRef<HTMLTextAreaElement>(null)

  const isSignedIn = user !== undefined
  const checkCompany = useCompanyCheck(isSignedIn)
  const start = useEffectEvent(async () => {
    utilGetZuviCashAndDebt(apisVersion)
    if (!isSignedIn) return
    await checkCompany()
    await fare.getMarketFare()
  })
  useEffect(() => void start(), [isSignedIn])
  useFreshPrice(fare, () => fare.getMarketFare())
  useFareRefusals(accepted)
  const fareState = useCubitState(MarketcheckoutfareCubit)
  useCover(isSignedIn && fareState instanceof MarketcheckoutfareStateLoading)
  // Until there is a new one, the fare is that of the last visit.
  const [lastVisit] = useState(fareState)
  const isPriced = fareState !== lastVisit && fareState instanceof MarketcheckoutfareStateLoaded
  const marketFare = isPriced ? fareState.marketFare : undefined
  const costs = useSeenChange(marketFare)
  useCompanyLoss('marketSelectCorporate', marketFare)

  const signIn = () => loginBottomSheet()
  const readNotes = () => ({
    driverNotes: driverField.current?.value ?? '',
    merchantNotes: merchantField.current?.value ?? '',
  })
  return (
    <div className={styles.page} style={{ '--biz': color } as CSSProperties}>
      <SharedInternetMessageProvider page="checkout" showLockBanner>
        <KeyboardDoneOption textColor="#6a9eb8">
          <TitleBar title={translate('market_checkout_checkout')} height={44} />
          <div className={styles.merchant}>{merchant && <CartDetailsMerchantInfo merchant={merchant} />}</div>
          {user ? <MarketCheckoutAccount user={user} /> : <ShippingDetailAccount color={color} onLogin={signIn} />}
          <MarketCheckoutDeliveryAddress isGuest={!user} />
          <MarketCheckoutDiscountApplied />
          <section ref={costs} className={styles.costs}>
            {user ? (
              <MarketCheckoutCosts isPlaceNew={isNew} />
            ) : (
              <MessagePanel
                message={translate('market_checkout_costs_logout')}
                color={color}
                wayOut={translate('refresh')}
                onWayOut={signIn}
              />
            )}
          </section>
          <MarketCheckoutWallet isGuest={!user} />
          {user && <MarketCheckoutNotes driverField={driverField} merchantField={merchantField} />}
        </KeyboardDoneOption>
        <footer className={styles.foot}>
          <button className={styles.back} aria-label={translate('back')} onClick={() => close()}>
            <Icon icon={AppIcons.arrowBack} size={20} />
          </button>
          {!isMarketLocked && <MarketCheckoutPayButton readNotes={readNotes} />}
        </footer>
      </SharedInternetMessageProvider>
    </div>
  )
}
