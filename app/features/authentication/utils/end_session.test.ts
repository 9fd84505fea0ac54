import { expect, test, vi } from 'vitest'
import { injector } from '@/app/core/DI/service_locator'
import { ZuviRouter } from '@/app/core/routes/router'
import { pages } from '@/app/features/marketplace/home/pages'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { endSession } from './end_session'

const { router } = ZuviRouter

test.each([
  { isPerhapsDeleted: false, shown: ['fade_page', 'dialog'] },
  { isPerhapsDeleted: true, shown: ['fade_page'] },
])('to sign in again is offered unless the account is gone: $shown', async ({ isPerhapsDeleted, shown }) => {
  router.routes = pages
  router.go('/home')
  const logout = vi.fn<UserProfileCubit['logout']>()
  injector.registerSingleton(UserProfileCubit, { isPerhapsDeleted, logout } as unknown as UserProfileCubit)
  await endSession()
  await new Promise((resolve) => setTimeout(resolve))
  expect(logout).toHaveBeenCalledWith({ hasExpired: !isPerhapsDeleted })
  expect(router.state.map(({ kind }) => kind)).toEqual(shown)
})
