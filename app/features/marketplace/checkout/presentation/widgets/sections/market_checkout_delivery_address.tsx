import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { LocationPageFromEnum } from '@/app/features/location/enums/location_page_from_enum'
import { LocationManagerCubit } from '@/app/features/location/presentation/cubit/location_manager_cubit'
import { ZuviAnalytics } from '@/app/shared/analytics/zuvi_analytics'
import { DisableWidget } from '@/app/shared/presentation/widgets/wrappers/disable_widget'
import { wait } from '@/app/utils/time/wait'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import warningError from '@/assets/icons/warning-error-m.png'
import { AppExpansionTile } from '@/zuvi_ds/elements/expansion_tile/app_expansion_tile'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { MarketcheckoutfareCubit } from '../../cubit/marketcheckoutfare_cubit'
import { MarketcheckoutfareStateLoading } from '../../cubit/marketcheckoutfare_state'
import styles from './market_checkout_delivery_address.module.css'

const wanted = { enum: LocationPageFromEnum.marketCheckout }

/** Where the order goes. Couriers find the places that the customer has saved, so others must be completed first. */
export function MarketCheckoutDeliveryAddress({ isGuest }: { isGuest: boolean }) {
  const page = usePage()
  const { location, address, homeAddress } = useCubitState(LocationManagerCubit, ({ place }) => place)
  const isLoading = useCubitState(MarketcheckoutfareCubit, (state) => state instanceof MarketcheckoutfareStateLoading)
  const color = homeAddress ? 'var(--biz)' : 'var(--error)'

  const title = translate('market_checkout_delivery_address')
  const chooseAnother = async () => {
    closeKeyboard()
    await wait(150)
    void page.push('/location', { extra: wanted })
  }
  const complete = async () => {
    new ZuviAnalytics().logZuviAdress('checkout')
    closeKeyboard()
    await wait(200)
    const form = { adressName: address, position: location }
    void page.push('/profile/favorite_locations/form', { extra: { ...wanted, form } })
  }
  return (
    <DisableWidget isDisabled={isGuest || isLoading} fade={isGuest}>
      <AppExpansionTile
        key={`${isGuest}`}
        title={title}
        leading={<Icon icon={AppIcons.mapPin} size={26} color={color} />}
        trailing={
          <button className="touch" aria-label={`${translate('edit')} ${title}`} onClick={() => void chooseAnother()}>
            <Icon icon={AppIcons.pencil} size={18} />
          </button>
        }
        initiallyExpanded={!isGuest}
        hideArrow
      >
        <div className={styles.place}>
          <p className={styles.address}>{address || translate('market_checkout_no_location')}</p>
          {!homeAddress && (
            <>
              <button className={styles.complete} onClick={() => void complete()}>
                <img src={warningError} width={37} alt="" />
                {translate('market_checkout_confirm_delivery_address_please')}
                <u>{translate('market_checkout_confirm_delivery_address_confirm')}</u>
                {translate('market_checkout_confirm_delivery_address')}
              </button>
              <button className={styles.favorites} onClick={() => void chooseAnother()}>
                {translate('market_checkout_choose_favorite')} <u>{translate('market_checkout_favorites')}</u>
              </button>
            </>
          )}
        </div>
      </AppExpansionTile>
    </DisableWidget>
  )
}
