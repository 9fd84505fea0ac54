import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { preferences } from '@/app/core/preferences/preferences'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import type { UserProfileState } from '@/app/features/profile/presentation/cubit/user_profile_state'

/** Whether a customer is signed in. */
export const useSignedIn = (): boolean => useCubitState(UserProfileCubit, isCustomerIn)

/** Until a customer has been fetched, the kept session tells whether there is one. */
function isCustomerIn({ status }: UserProfileState): boolean {
  return status === 'initial' || status === 'loading' ? preferences.isLogged : status !== 'logged_out'
}
