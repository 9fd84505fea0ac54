import { expect, test, vi } from 'vitest'
import { NoInternetFailure, PriceSmartCheckCodeErrorTokenFailure, ServerFailure } from '@/app/core/error/failures'
import { preferences } from '@/app/core/preferences/preferences'
import { CustomerUserModel } from '@/app/features/profile/data/models/customer_user_model'
import { MembershipModel } from '../../data/models/memberships_list_model'
import type { IMembershipLinkingRepository } from '../../data/repositories/membership_linking_repository'
import { MembershipCreationCubit } from './membership_creation_cubit'
import { getCleaned, isValidInput } from './membership_creation_state'

const customer = (settings: object) =>
  CustomerUserModel.fromJson({ _id: 'u', first_name: 'A', last_name: 'N', phone: '5', settings })

function create({ isRetry = true, totalRetry = 2 } = {}) {
  const sendOtp = vi.fn<IMembershipLinkingRepository['sendOtp']>().mockResolvedValue({ failure: new ServerFailure() })
  const verifyOtp = vi.fn<IMembershipLinkingRepository['verifyOtp']>()
  const userProfile = {
    user: customer({ memberships_retry: { pricesmart: { is_retry: isRetry } } }),
    userCheckRetry: vi.fn(),
  }
  const settings = { state: { pricesmartSettings: { retry: { totalRetry } } } }
  const cubit = new MembershipCreationCubit({ sendOtp, verifyOtp } as never, userProfile as never, settings as never)
  cubit.provider = new MembershipModel({ linkedId: 'club', handle: 'pricesmart', enabled: true })
  return { cubit, sendOtp, verifyOtp, userProfile }
}

test.each([
  ['7012-345 6789', true, '70123456789', true],
  ['701234', true, '701234', false],
  ['AB-12', false, 'AB12', false],
])('the number "%s", with digits alone: %s', (typed, isNumeric, number, isValid) => {
  expect(getCleaned(typed, { isNumeric })).toBe(number)
  expect(isValidInput(number, { min: 11, max: 11, isNumeric })).toBe(isValid)
})

test('a first code that could not be sent may come all the same; another one may not', async () => {
  const { cubit, sendOtp } = create()
  expect(await cubit.sendOtp('SMS')).toBeInstanceOf(ServerFailure)
  expect(cubit.state.step).toBe('code')
  cubit.backNavigation()
  expect(await cubit.sendOtp('SMS')).toBeInstanceOf(ServerFailure)
  expect(cubit.state).toMatchObject({ step: 'contact', isWorking: false })

  cubit.provider = undefined
  await cubit.sendOtp('SMS')
  expect(sendOtp).toHaveBeenCalledTimes(2)
})

test('a membership is linked also if the answer that says so got lost', async () => {
  const { cubit, verifyOtp, userProfile } = create()
  verifyOtp.mockResolvedValueOnce({ failure: new NoInternetFailure() })
  expect(await cubit.verifyOtp()).toBeInstanceOf(NoInternetFailure)
  expect(cubit.state.step).not.toBe('done')

  // The backend takes no code twice.
  verifyOtp.mockResolvedValueOnce({ failure: new PriceSmartCheckCodeErrorTokenFailure() })
  userProfile.userCheckRetry.mockImplementation(async () => {
    userProfile.user = customer({ memberships: { pricesmart: { onboarding_status: 'completed' } } })
  })
  expect(await cubit.verifyOtp()).toBeUndefined()
  expect(cubit.state).toMatchObject({ step: 'done', isWorking: false })
})

test('whoever fails twice at the same may go on without a linked membership', () => {
  const { cubit } = create()
  const failures = ['a', 'b', 'b', 'b', 'a'].map((key) => cubit.isRetryAddCounter(key))
  expect(failures).toEqual([false, false, true, true, false])
  expect(preferences.isRetryNavigate).toBe(true)
  const { cubit: strict } = create({ isRetry: false })
  const { cubit: never } = create({ totalRetry: 0 })
  for (const cubit of [strict, never]) {
    expect(['a', 'a', 'a'].some((key) => cubit.isRetryAddCounter(key))).toBe(false)
  }
})
