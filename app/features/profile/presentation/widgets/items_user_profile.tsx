import { Fragment } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { usePage, type Page } from '@/app/core/routes/page'
import { DebtInfoCubit } from '@/app/features/debt/presentation/cubit/debt_info_cubit'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import { openSupportChat } from '@/app/utils/support/open_support_chat'
import warning from '@/assets/icons/warning-outline.png'
import whatsapp from '@/assets/icons/whatsapp1.png'
import creditCard from '@/assets/images/creditCard.png'
import info from '@/assets/images/info.png'
import location from '@/assets/images/location.png'
import order from '@/assets/images/order.png'
import priceSmart from '@/assets/images/priceSmartBig.png'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import { DeleteUserCubit } from '../cubit/delete_user_cubit'
import { utilDeleteUserBottomSheet } from './deletion/util_delete_user_bottom_sheet'
import { DividerWidget } from './divider_widget'
import styles from './items_user_profile.module.css'
import { ProfileRow } from './profile_row'

const rows = [
  {
    image: location,
    text: translate('favorite_locations_profile_text'),
    open: (page: Page) => page.push('/profile/favorite_locations'),
  },
  {
    image: order,
    text: translate('order_history_profile_text'),
    open: (page: Page) => page.push('/profile/order_history'),
  },
  {
    image: whatsapp,
    imageWidth: 25,
    text: translate('technical_support'),
    open: () => openSupportChat('profile'),
  },
  { image: info, text: translate('about_zuvi'), open: (page: Page) => page.push('/profile/about_zuvi') },
  {
    image: priceSmart,
    text: translate('pricesmart_settings'),
    open: openMembership,
  },
]

async function openMembership(page: Page): Promise<void> {
  const club = await import('@/app/features/marketplace/memberships/utils/enter_club')
  if (page.isHere) await club.openMembership()
}

/** Where the customer can go from the profile. */
export function ItemsUserProfile() {
  const page = usePage()
  return (
    <nav className={styles.items}>
      <WalletRow />
      <DividerWidget />
      {rows.map(({ open, ...row }) => (
        <Fragment key={row.text}>
          <ProfileRow {...row} onTap={() => void open(page)} />
          <DividerWidget />
        </Fragment>
      ))}
      <CubitProvider type={DeleteUserCubit}>
        <DeleteAccountRow />
      </CubitProvider>
      <DividerWidget />
    </nav>
  )
}

/** Tells beside the wallet that something is to be paid. */
function WalletRow() {
  const page = usePage()
  const hasDebt = useCubitState(DebtInfoCubit, ({ totalDebt }) => Boolean(totalDebt))
  const mark = (
    <TintedImage src={warning} color="var(--delete)" width={20} height={20} label={translate('widget_debt_text')} />
  )
  return (
    <ProfileRow
      image={creditCard}
      text={translate('my_wallet_profile_text')}
      mark={hasDebt && mark}
      onTap={() => void page.push('/profile/wallet')}
    />
  )
}

/** Leads to the end of the account. */
function DeleteAccountRow() {
  const page = usePage()
  const cubit = useCubit(DeleteUserCubit)
  const isWorking = useCubitState(DeleteUserCubit, (state) => state.isWorking)
  const ask = async () => {
    const hasReasons = await cubit.getDeleteUserReason()
    if (!page.isHere) return
    if (hasReasons) utilDeleteUserBottomSheet(cubit)
    else utilOrderErrorMessage()
  }
  const trash = <Icon icon={AppIcons.trash} size={28} color="var(--error)" />
  return (
    <ProfileRow
      sign={isWorking ? <Spinner size={22} stroke={3} color="var(--error)" /> : trash}
      text={translate('delete_user')}
      onTap={() => void (isWorking || ask())}
    />
  )
}
