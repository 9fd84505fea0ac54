import { useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'

/** Calls back whenever a session has ended. What the backend refused to it may be had now. */
export function useLoggedOut(onLoggedOut: () => void): void {
  useCubitListener(UserProfileCubit, ({ status }) => {
    if (status === 'logged_out') onLoggedOut()
  })
}
