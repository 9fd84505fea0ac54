import { useCubit, useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { UserProfileStateLogout } from '@/app/features/profile/presentation/cubit/user_profile_state'
import { BannersCubit } from '../cubit/banners_cubit'
import { BannersStateError } from '../cubit/banners_state'

/** A session that the backend refuses leaves a tab without shops and banners. Once it has ended, they come. */
export function useRetryAfterLogout(businessTypeId: string, retry: () => void): void {
  const banners = useCubit(BannersCubit)
  useCubitListener(UserProfileCubit, (state) => {
    if (!(state instanceof UserProfileStateLogout)) return
    retry()
    if (banners.state instanceof BannersStateError) void banners.initialize(businessTypeId)
  })
}
