import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import { ProfileContentPage } from '../widgets/profile_content_page'
import styles from './profile_page.module.css'

export default function ProfilePage() {
  useScreenName('zuvi_page_profile')
  return (
    <SharedInternetMessageProvider>
      <main className={styles.page} data-biz="account">
        <ProfileContentPage />
      </main>
    </SharedInternetMessageProvider>
  )
}
