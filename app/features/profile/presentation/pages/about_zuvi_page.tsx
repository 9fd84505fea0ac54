import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { useScreenName } from '@/app/shared/analytics/use_screen_name'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import { PageHeader } from '@/app/shared/presentation/widgets/page_header/page_header'
import terms from '@/assets/images/terms.png'
import { VersionCubit } from '../cubit/version_cubit'
import { DividerWidget } from '../widgets/divider_widget'
import { ProfileRow } from '../widgets/profile_row'
import styles from './about_zuvi_page.module.css'

export default function AboutZuviPage() {
  useScreenName('zuvi_page_about')
  const page = usePage()
  const version = useCubitState(VersionCubit)
  return (
    <SharedInternetMessageProvider>
      <main data-biz="account">
        <PageHeader title={translate('about_zuvi')} showDivider />
        <p className={styles.version}>
          {translate('version')}
          <span>{version}</span>
        </p>
        <DividerWidget />
        <h2 className={styles.legal}>{translate('legal')}</h2>
        <ProfileRow
          image={terms}
          imageWidth={30}
          text={translate('terms_and_conditions')}
          onTap={() => void page.push('/profile/terms')}
        />
      </main>
    </SharedInternetMessageProvider>
  )
}
