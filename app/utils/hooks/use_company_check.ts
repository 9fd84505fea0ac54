import { useEffect, useRef } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'

/** Gives what asks about the company of whoever has signed in on this page. For all others the page before has asked. */
export function useCompanyCheck(isSignedIn: boolean): () => Promise<void> {
  const profile = useCubit(UserProfileCubit)
  const isKnown = useRef(isSignedIn)
  useEffect(() => {
    if (!isSignedIn) isKnown.current = false
  }, [isSignedIn])
  return async () => {
    if (isKnown.current) return
    isKnown.current = true
    await profile.userCheckCorporate()
  }
}
