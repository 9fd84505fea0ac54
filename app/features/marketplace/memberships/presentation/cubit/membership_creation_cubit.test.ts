import { expect, test, vi } from 'vitest'
import { ServerFailure } from '@/app/core/error/failures'
import { preferences } from '@/app/core/preferences/preferences'
import { CustomerUserModel } from '@/app/features/profile/data/models/customer_user_model'
import { MembershipModel } from '../../data/models/memberships_list_model'
import type { IMembershipLinkingRepository } from '../../data/repositories/membership_linking_repository'
import { MembershipCreationCubit } from './membership_creation_cubit'
import { getCleaned, isValidInput } from './membership_creation_state'

function create({ isRetry = true } = {}) {
  const sendOtp = vi.fn<IMembershipLinkingRepository['sendOtp']>().mockResolvedValue({ failure: new ServerFailure() })
  const settings = { memberships_retry: { pricesmart: { is_retry: isRetry } } }
  const user = CustomerUserModel.fromJson({ _id: 'u', first_name: 'A', last_name: 'N', phone: '5', settings })
  const cubit = new MembershipCreationCubit({ sendOtp } as never, { user } as never, { state: {} } as never)
  cubit.provider = new MembershipModel({ linkedId: 'club', handle: 'pricesmart', enabled: true })
  return { cubit, sendOtp }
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

test('whoever fails twice at the same may go on without a linked membership', () => {
  const { cubit } = create()
  const failures = ['a', 'b', 'b', 'b', 'a'].map((key) => cubit.isRetryAddCounter(key))
  expect(failures).toEqual([false, false, true, true, false])
  expect(preferences.isRetryNavigate).toBe(true)
  const { cubit: strict } = create({ isRetry: false })
  expect(['a', 'a', 'a'].some((key) => strict.isRetryAddCounter(key))).toBe(false)
})
