import { Fragment } from 'react'
import whatsapp from '@/assets/icons/whatsapp1.png'
import creditCard from '@/assets/images/creditCard.png'
import info from '@/assets/images/info.png'
import location from '@/assets/images/location.png'
import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { openSupportChat } from '@/app/utils/support/open_support_chat'
import { DividerWidget } from './divider_widget'
import { ProfileRow } from './profile_row'
import styles from './items_user_profile.module.css'

const rows = [
  {
    image: creditCard,
    text: translate('my_wallet_profile_text'),
    onTap: () => void ZuviRouter.router.push('/profile/wallet'),
  },
  {
    image: location,
    text: translate('favorite_locations_profile_text'),
    onTap: () => void ZuviRouter.router.push('/profile/favorite_locations'),
  },
  {
    image: whatsapp,
    imageWidth: 25,
    text: translate('technical_support'),
    onTap: () => void openSupportChat('profile'),
  },
  { image: info, text: translate('about_zuvi'), onTap: () => void ZuviRouter.router.push('/profile/about_zuvi') },
]

/** Where the customer can go from the profile. */
export function ItemsUserProfile() {
  return (
    <nav className={styles.items}>
      {rows.map((row) => (
        <Fragment key={row.text}>
          <ProfileRow {...row} />
          <DividerWidget />
        </Fragment>
      ))}
    </nav>
  )
}
