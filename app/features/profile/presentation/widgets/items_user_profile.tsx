import { Fragment } from 'react'
import whatsapp from '@/assets/icons/whatsapp1.png'
import info from '@/assets/images/info.png'
import location from '@/assets/images/location.png'
import { ZuviAnalytics } from '@/app/core/analytics/zuvi_analytics'
import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { utilOpenWhatsappChat } from '@/app/utils/util_open_whatsapp_chat'
import { getStringForMessageWithUserName } from '@/app/utils/util_whatsapp_messages'
import { DividerWidget } from './divider_widget'
import { ProfileRow } from './profile_row'
import styles from './items_user_profile.module.css'

async function openSupport(): Promise<void> {
  await utilOpenWhatsappChat(getStringForMessageWithUserName())
  new ZuviAnalytics().logWhatsapp('profile')
}

const rows = [
  {
    image: location,
    text: translate('favorite_locations_profile_text'),
    onTap: () => void ZuviRouter.router.push('/profile/favorite_locations'),
  },
  { image: whatsapp, imageWidth: 25, text: translate('technical_support'), onTap: () => void openSupport() },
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
