import { expect, test, vi } from 'vitest'
import { injector } from '@/app/core/DI/service_locator'
import { ZuviRouter } from '@/app/core/routes/router'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { endSession } from './end_session'

const { router } = ZuviRouter

test.each([
  { isPerhapsDeleted: false, shown: ['/home', '/market_checkout', 'dialog'] },
  { isPerhapsDeleted: true, shown: ['/home', '/market_checkout', '/profile/form'] },
])('to sign in again is offered unless the account is gone: $shown', async ({ isPerhapsDeleted, shown }) => {
  router.routes = ['/home', '/market_checkout', '/profile/form'].map((path) => ({ path, build: () => undefined }))
  router.go('/home')
  for (const { path } of router.routes.slice(1)) void router.push(path)
  const logout = vi.fn<UserProfileCubit['logout']>()
  injector.registerSingleton(UserProfileCubit, { isPerhapsDeleted, logout } as unknown as UserProfileCubit)
  await endSession()
  await new Promise((resolve) => setTimeout(resolve))
  expect(logout).toHaveBeenCalledWith({ hasExpired: !isPerhapsDeleted })
  expect(router.state.map(({ name, kind }) => name ?? kind)).toEqual(shown)
})
