import { beforeEach, expect, test, vi } from 'vitest'
import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { NoInternetFailure, ServerFailure } from '@/app/core/error/failures'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import { preferences } from '@/app/core/preferences/preferences'
import type { SocketRepository } from '@/app/core/socket/socket_repository'
import type { ILoginRepository } from '@/app/features/authentication/data/repositories/login_repository'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { CustomerUserModel, type SettingsPurchaseLogMemberships } from '../../data/models/customer_user_model'
import { UserProfileCubit } from './user_profile_cubit'

const failure = { failure: new ServerFailure() }
const ana = CustomerUserModel.fromJson({
  _id: 'c1',
  phone: '+50761234567',
  settings: { memberships_purchase_log: [{ id: 'old' }] },
  billing_information: { bank_accounts: [{ _id: 'b1' }] },
})

function create() {
  const steps: string[] = []
  const step = (name: string) => () => void steps.push(name)
  const logs: (readonly SettingsPurchaseLogMemberships[])[] = []
  const repository = {
    checkUser: vi.fn<ILoginRepository['checkUser']>(async () => ({ value: ana })),
    checkUserCorporate: vi.fn<ILoginRepository['checkUserCorporate']>(async () => ({ value: ana })),
    setUserCorporateToCache: vi.fn<ILoginRepository['setUserCorporateToCache']>(),
    updateSettingUserMembership: async (log: readonly SettingsPurchaseLogMemberships[]): Promise<Result<string>> => {
      logs.push(log)
      return { value: '' }
    },
    logout: vi.fn(async (token: string): Promise<Result<string>> => {
      steps.push(`logout ${token}`)
      return { value: '' }
    }),
  }
  let endPause = () => {}
  const pauses = { next: () => new Promise<void>((resolve) => (endPause = resolve)), restart: () => endPause() }
  const socket = { dispose: step('dispose'), initSocket: () => void steps.push(`connect ${preferences.token}`) }
  const cubit = new UserProfileCubit(
    repository as unknown as ILoginRepository,
    socket as unknown as SocketRepository,
    { forgetCustomer: async () => void steps.push('clear') },
    pauses,
  )
  return { cubit, repository, steps, logs, endPause: () => endPause() }
}

beforeEach(() => preferences.set({ token: 'ana', isLogged: true, userId: 'c1', userName: 'Ana' }))

test('a check tells a guest, a customer, and one who can not be fetched, apart', async () => {
  const { cubit, repository } = create()
  const states: unknown[] = []
  cubit.listen(({ status, user }) => states.push([status, user]))
  await cubit.userCheck()
  expect(cubit.bankAccount?.id).toBe('b1')
  repository.checkUser.mockResolvedValue(failure)
  await cubit.userCheck()
  await preferences.set({ token: AppEndpoints.socketJWToken })
  await cubit.userCheck()
  expect(states).toEqual([
    ['loading', undefined],
    ['loaded', ana],
    ['loading', ana],
    ['failed', ana],
    ['loading', ana],
    ['initial', undefined],
  ])
})

test('a customer who can not be fetched at first is asked for until they are there', async () => {
  vi.useFakeTimers()
  injector.registerSingleton(InternetCubit, new InternetCubit({ check: async () => true, listen: () => () => {} }))
  const { cubit, repository } = create()
  repository.checkUser.mockResolvedValueOnce(failure).mockResolvedValueOnce(failure)
  await cubit.userCheck()
  expect([cubit.state.status, cubit.user]).toEqual(['failed', undefined])
  await vi.advanceTimersByTimeAsync(60_000)
  expect(cubit.state).toMatchObject({ status: 'loaded', user: ana })
  expect(repository.checkUser).toHaveBeenCalledTimes(3)
})

test('without an answer about the corporate account, what was known holds', async () => {
  const { cubit, repository } = create()
  repository.checkUserCorporate.mockResolvedValue(failure)
  await cubit.userCheckCorporate()
  expect(cubit.state.status).toBe('failed')
  await cubit.userCheck()
  await cubit.userCheckCorporate()
  expect(cubit.state).toMatchObject({ status: 'loaded', user: ana })
  expect(repository.setUserCorporateToCache).toHaveBeenCalledWith(ana)
})

test('a logout ends the session and has every holder forget the customer, whatever still answers', async () => {
  const { cubit, repository, steps } = create()
  const wallet = new (class extends Cubit<string> {
    override forgetCustomer = () => this.emit('empty')
  })('full')
  await preferences.set({ merchantNotes: 'Para Ana' })
  await cubit.userCheck()
  let answer = () => {}
  repository.checkUser.mockReturnValue(new Promise((resolve) => (answer = () => resolve({ value: ana }))))
  const late = cubit.userCheck()
  await cubit.logout()
  answer()
  await late
  cubit.emitUser(ana)

  const guest = AppEndpoints.socketJWToken
  expect(steps).toEqual(['dispose', `connect ${guest}`, 'clear', 'logout ana'])
  expect(wallet.state).toBe('empty')
  expect(cubit.state.status).toBe('logged_out')
  expect([cubit.user, cubit.bankAccount]).toEqual([undefined, undefined])
  expect(preferences).toMatchObject({ userId: '', merchantNotes: '', isLogged: false })
})

test.each([
  ['nobody', undefined, 2],
  ['another customer', 'c2', 2],
  ['the same customer', 'c1', 1],
])('a logout that got lost is sent again, unless the same customer is back: %s', async (_, userId, times) => {
  const { cubit, repository, endPause } = create()
  repository.logout.mockResolvedValueOnce({ failure: new NoInternetFailure() })
  await cubit.logout()
  await vi.waitFor(() => expect(repository.logout).toHaveBeenCalledOnce())
  if (userId) await preferences.set({ token: 'next', isLogged: true, userId })
  endPause()
  await vi.waitFor(() => expect(preferences.formerToken).toBe(''))
  expect(repository.logout.mock.calls).toEqual(Array.from({ length: times }, () => ['ana']))
})

test.each([
  ['the same customer', 'c1', []],
  ['another', 'c2', [{ isReplaced: true }]],
])('what waits after an ended session, also over a restart, waits for %s', async (_, userId, forgotten) => {
  const kept = { marketSelectCorporate: true, merchantNotes: 'Para Ana', errand: 'begun' }
  await preferences.set(kept)
  await create().cubit.logout({ hasExpired: true })
  const { cubit, steps } = create()
  const forget = vi.fn<Cubit<unknown>['forgetCustomer']>(() => void preferences.set({ errand: 'of a guest' }))
  new (class extends Cubit<string> {
    override forgetCustomer = forget
  })('errand')
  await cubit.userCheck()
  expect(forget).not.toHaveBeenCalled()
  for (let check = 0; check < 2; check++) {
    await preferences.set({ token: 'next', isLogged: true, userId })
    await cubit.userCheck()
  }
  expect(forget.mock.calls.flat()).toEqual(forgotten)
  expect([steps, cubit.user]).toEqual([forgotten.map(() => 'clear'), ana])
  const nothing = { marketSelectCorporate: false, merchantNotes: '', errand: 'of a guest' }
  expect(preferences).toMatchObject(forgotten.length ? nothing : kept)
})

test('every step of a purchase is added to the log that was sent last', async () => {
  const { cubit, repository, logs } = create()
  await cubit.userUpdateSettingsMembership()
  repository.checkUser.mockResolvedValue(failure)
  await cubit.userUpdateSettingsMembership({ isCompleted: true })
  const [old, started, completed] = logs[1]!
  expect([old?.id, started, logs[1]?.length]).toEqual(['old', logs[0]?.[1], 3])
  expect(completed).toMatchObject({ transactionId: started?.id, provider: 'pricesmart', status: 'completed' })
  expect(completed?.id).not.toBe(started?.id)
})

test('a paid purchase is told until the backend has taken it, even if the phone ends the app meanwhile', async () => {
  vi.useFakeTimers()
  injector.registerSingleton(InternetCubit, new InternetCubit({ check: async () => true, listen: () => () => {} }))
  const { cubit, repository } = create()
  const tell = vi.spyOn(repository, 'updateSettingUserMembership').mockResolvedValue(failure)
  await cubit.userUpdateSettingsMembership({ isCompleted: true })
  const first = tell.mock.lastCall?.[0]
  cubit.forgetCustomer()

  const { cubit: restarted, logs } = create()
  await restarted.userCheck()
  await vi.advanceTimersByTimeAsync(60_000)
  expect(logs).toHaveLength(1)
  const [last] = logs
  expect(last).toEqual(first)
  expect(last!.map(({ status }) => status)).toEqual([undefined, 'completed'])
})

test('a payment is told even if neither app nor session has outlived it, and the customer fetched with what it bought', async () => {
  vi.useFakeTimers()
  const { cubit, repository } = create()
  repository.checkUser.mockReturnValue(new Promise(() => {}))
  void cubit.userUpdateSettingsMembership()
  await cubit.logout({ hasExpired: true })
  void cubit.userUpdateSettingsMembership({ isCompleted: true })

  await preferences.set({ token: 'ana', isLogged: true, userId: 'c1' })
  const { cubit: restarted, repository: later, logs } = create()
  await restarted.userCheck()
  const member = ana.copyWith({ firstName: 'Member' })
  later.checkUser.mockResolvedValue({ value: member })
  await restarted.tellPurchases()
  const [, started, completed] = logs[0]!
  expect([logs.length, started?.status, completed?.status]).toEqual([1, 'started', 'completed'])
  expect(completed?.transactionId).toBe(started?.id)
  await vi.advanceTimersByTimeAsync(0)
  expect(restarted.user).toBe(member)
})

test('a customer may return also if the app is closed as their session ends, or somebody only begins to sign up', async () => {
  const clear = preferences.clearUserSesion.bind(preferences)
  const isCleared = new Promise<void>((resolve) => {
    vi.spyOn(preferences, 'clearUserSesion').mockImplementationOnce(async () => {
      await clear()
      resolve()
      await new Promise(() => {})
    })
  })
  void create().cubit.logout({ hasExpired: true })
  await isCleared
  const { cubit, steps } = create()
  // There is no token before the sign-up is complete.
  await preferences.set({ isLogged: true })
  await cubit.userCheck()
  expect([preferences.awaitedUserId, steps]).toEqual(['c1', []])
})
