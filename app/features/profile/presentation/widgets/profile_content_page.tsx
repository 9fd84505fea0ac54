import { useState } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { NoticeText } from '@/app/shared/presentation/widgets/notices/notice_text'
import { showBar } from '@/app/shared/presentation/widgets/notices/show_bar'
import { PageHeader } from '@/app/shared/presentation/widgets/page_header/page_header'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { CustomShimmer, ShimmerShape } from '@/app/shared/presentation/widgets/shimmer/custom_shimmer'
import { phoneText } from '@/app/utils/text/phone_text'
import logout from '@/assets/images/box-arrow-right.png'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import type { CustomerUserModel } from '../../data/models/customer_user_model'
import { UserProfileCubit } from '../cubit/user_profile_cubit'
import { ItemsUserProfile } from './items_user_profile'
import styles from './profile_content_page.module.css'
import { ProfileRow } from './profile_row'

/** Who is signed in, what there is of theirs, and the way out. */
export function ProfileContentPage() {
  const page = usePage()
  const userProfile = useCubit(UserProfileCubit)
  const leave = () => {
    page.popUntil('/home')
    void userProfile.logout()
    showLoggedOut()
  }
  return (
    <>
      <PageHeader title={translate('header_profile_text')} />
      <span className={styles.avatar}>
        <Icon icon={AppIcons.user} size={50} />
      </span>
      <UserSection />
      <div className={styles.logout}>
        <ProfileRow image={logout} text={translate('logout')} onTap={leave} />
      </div>
    </>
  )
}

function UserSection() {
  const page = usePage()
  const userProfile = useCubit(UserProfileCubit)
  const { status, user } = useCubitState(UserProfileCubit)
  const [lastUser, setLastUser] = useState(user)
  if (user && user !== lastUser) setLastUser(user)
  // Whoever signs out is gone before the page is.
  const shown = user ?? (page.isHere ? undefined : lastUser)
  if (shown) return <UserData user={shown} />
  if (status === 'failed') {
    return <FailurePanel color="#6a9eb8" isImmediate onRetry={() => void userProfile.userCheck()} />
  }
  return (
    <CustomShimmer>
      <div className={styles.waiting}>
        <ShimmerShape width="49%" height={17} />
        <ShimmerShape width="49%" height={17} />
      </div>
      <div className={styles.waiting}>
        {[1, 2, 3, 4].map((row) => (
          <ShimmerShape key={row} width="90%" height={17} />
        ))}
      </div>
    </CustomShimmer>
  )
}

function UserData({ user: { firstName, lastName, email, phone } }: { user: CustomerUserModel }) {
  const isLong = firstName.length + lastName.length > 24
  return (
    <>
      <div className={styles.user}>
        <h2 className={styles.name}>
          {firstName}
          {isLong ? <br /> : ' '}
          {lastName}
        </h2>
        <p>{email}</p>
        <p>{phoneText(phone)}</p>
      </div>
      <ItemsUserProfile />
    </>
  )
}

function showLoggedOut(): void {
  const content = () => (
    <>
      <TintedImage src={logout} color="white" width={28} height={28} />
      <NoticeText title={translate('you_have_logged_out')} />
    </>
  )
  void showBar(content, { position: 'bottom', backgroundColor: 'rgb(78 75 102 / 95%)', margin: '0 15px 12.5vh' })
}
