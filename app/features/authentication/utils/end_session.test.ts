import { expect, test, vi } from 'vitest'
import { injector } from '@/app/core/DI/service_locator'
import { ZuviRouter } from '@/app/core/routes/router'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { endSession } from './end_session'

const { router } = ZuviRouter

test.each([
  { isPerhapsDeleted: false, shown: ['/home', '/market_checkout', 'bar', '/order', 'dialog'] },
  { isPerhapsDeleted: true, shown: ['/home', '/market_checkout', 'bar', '/profile/form', '/order'] },
])('to sign in again is offered unless the account is gone: $shown', async ({ isPerhapsDeleted, shown }) => {
  const paths = ['/home', '/market_checkout', '/profile/form', '/order']
  router.routes = paths.map((path) => ({ path, build: () => undefined }))
  router.go('/home')
  void router.push('/market_checkout')
  void router.show(() => 'Guardamos tu dirección', { kind: 'bar' })
  void router.push('/profile/form')
  const logout = vi.fn<UserProfileCubit['logout']>()
  injector.registerSingleton(UserProfileCubit, { isPerhapsDeleted, logout } as unknown as UserProfileCubit)
  await endSession()
  await new Promise((resolve) => setTimeout(resolve))
  // The customer had tapped the news of it.
  void router.push('/order')
  expect(logout).toHaveBeenCalledWith({ hasExpired: !isPerhapsDeleted })
  expect(router.state.map(({ name, kind }) => name ?? kind)).toEqual(shown)
})
