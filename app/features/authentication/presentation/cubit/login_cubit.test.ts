import { expect, test, vi } from 'vitest'
import { NoInternetFailure, ServerFailure, type Failures } from '@/app/core/error/failures'
import { preferences } from '@/app/core/preferences/preferences'
import { TokenModel } from '@/app/core/session/renewed_session_model'
import type { SocketRepository } from '@/app/core/socket/socket_repository'
import type { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import type { SignupRequestModel } from '../../data/models/signup_request_model'
import { UserSessionModel } from '../../data/models/user_session_model'
import type { ILoginRepository } from '../../data/repositories/login_repository'
import { EnumLoginType } from '../../enums/enum_login_type'
import { LoginCubit } from './login_cubit'

const failure = { failure: new ServerFailure('400') }
const session = new UserSessionModel({ jwToken: new TokenModel({ jwt: 'new', refreshToken: 'refresh' }) })

function create() {
  vi.useFakeTimers()
  const steps: string[] = []
  const repository = {
    loginWithOtp: vi.fn<ILoginRepository['loginWithOtp']>(async () => ({ value: 't' })),
    verifyOtp: vi.fn<ILoginRepository['verifyOtp']>(async () => ({ value: session })),
    sendFirebaseToken: async () => void steps.push('notifications'),
    signUpWithOtp: vi.fn<ILoginRepository['signUpWithOtp']>(async () => ({ value: session })),
  }
  const userProfile = {
    userCheck: async () => {
      await Promise.resolve()
      steps.push('customer')
    },
  }
  const socket = { reconectSocket: async () => void steps.push('connection') }
  const cubit = new LoginCubit(
    repository as unknown as ILoginRepository,
    userProfile as unknown as UserProfileCubit,
    socket as unknown as SocketRepository,
    () => steps.push('address'),
  )
  cubit.listen(({ status }) => steps.push(status))
  return { cubit, repository, steps }
}

test('a wrong code lets the animation go first, and another one signs in', async () => {
  const { cubit, repository, steps } = create()
  await cubit.loginWithOtp(EnumLoginType.phone, '61234567')
  repository.verifyOtp.mockResolvedValueOnce(failure)
  const refused = cubit.verifyOtp('0000')
  await vi.advanceTimersByTimeAsync(199)
  expect(steps).toEqual(['sending', 'code_sent', 'checking_code', 'code_checked'])
  await vi.advanceTimersByTimeAsync(1)
  await refused

  const verified = cubit.verifyOtp('1234')
  await vi.advanceTimersByTimeAsync(100)
  await verified
  expect(repository.verifyOtp).toHaveBeenLastCalledWith('1234', 't')
  const signedIn = ['checking_code', 'customer', 'notifications', 'connection', 'address', 'verified', 'initial']
  expect(steps.slice(4)).toEqual(['code_refused', ...signedIn])
})

test.for([new NoInternetFailure(), new ServerFailure('503')])(
  'without an answer nothing counts as wrong, and one tap goes on: %s',
  async (unanswered) => {
    const { cubit, repository, steps } = create()
    repository.verifyOtp.mockResolvedValueOnce({ failure: unanswered })
    void cubit.verifyOtp('1234')
    await vi.advanceTimersByTimeAsync(200)
    expect(steps.at(-1)).toBe('unanswered')
    if (cubit.state.status === 'unanswered') cubit.state.tryAgain()
    await vi.advanceTimersByTimeAsync(100)
    expect(repository.verifyOtp.mock.calls.map(([code]) => code)).toEqual(['1234', '1234'])
    expect(steps).toContain('verified')
  },
)

test('a refused sign-up blames the e-mail, unless one before it may have made the account', async () => {
  const { cubit, repository } = create()
  const signUp = async (failure?: Failures) => {
    repository.signUpWithOtp.mockResolvedValueOnce(failure ? { failure } : { value: session })
    await cubit.signUpWithOtp({} as SignupRequestModel)
    return cubit.state.status
  }
  const refused = new ServerFailure('400')
  expect(await signUp(refused)).toBe('email_refused')
  expect(await signUp(new NoInternetFailure())).toBe('sign_up_unanswered')
  expect(await signUp(refused)).toBe('perhaps_signed_up')
  await cubit.loginWithOtp(EnumLoginType.phone, '61234567')
  expect(await signUp(refused)).toBe('email_refused')
})

test('whoever closes the sheet hears nothing more of what they had asked for', async () => {
  const { cubit, steps } = create()
  const asked = cubit.loginWithOtp(EnumLoginType.phone, '61234567')
  cubit.clearCubit()
  await asked
  expect([steps, cubit.otpToken]).toEqual([['sending', 'initial'], ''])
})

test('a new customer gets a live connection, and from the courier an account before all else', async () => {
  const { cubit, steps } = create()
  for (cubit.isFromCourier of [true, false]) await cubit.signUpWithOtp({} as SignupRequestModel)
  await vi.runAllTimersAsync()
  const [first, second] = [steps.slice(0, 7), steps.slice(7)]
  expect(first).toEqual(['sending', 'customer', 'notifications', 'connection', 'address', 'verified', 'initial'])
  expect(second.toSorted()).toEqual(first.toSorted())
})

test('only a session that is kept completes the sign-in', async () => {
  const { cubit } = create()
  await preferences.clearUserSesion()
  cubit.userValidate()
  expect(cubit.state.status).toBe('initial')
  await preferences.set({ isLogged: true })
  cubit.userValidate()
  expect(cubit.state.status).toBe('signed_in')
})
