import { beforeEach, expect, test, vi } from 'vitest'
import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { NoInternetFailure, ServerFailure } from '@/app/core/error/failures'
import { HttpClient, HttpRequestError, type HttpResponse } from '@/app/core/http/http_client'
import { preferences } from '@/app/core/preferences/preferences'
import { DeleteUserRepositoryImpl } from '../../data/repositories/delete_user_repository'
import { DeleteUserRemoteSource } from '../../data/sources/delete_user_remote_source'
import { DeleteUserCubit } from './delete_user_cubit'
import type { UserProfileCubit } from './user_profile_cubit'

beforeEach(async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  await preferences.set({ token: 'own', userId: 'u1' })
})

function create() {
  const client = new HttpClient()
  const send = vi.spyOn(client, 'send').mockResolvedValue({ data: ['Ya no uso la app', 'Otros'] } as HttpResponse)
  const userProfile = {
    logout: vi.fn(),
    userCheckRetry: vi.fn<UserProfileCubit['userCheckRetry']>(async () => undefined),
  }
  const repository = new DeleteUserRepositoryImpl(new DeleteUserRemoteSource(client))
  const cubit = new DeleteUserCubit(repository, userProfile as Partial<UserProfileCubit> as UserProfileCubit)
  return { cubit, send, ...userProfile }
}

test('an account is deleted for a reason, in words of five letters at least, and its customer signed out', async () => {
  const { cubit, send, logout } = create()
  expect(await cubit.getDeleteUserReason()).toBe(true)
  expect(cubit.state.canSend).toBe(false)
  cubit.setSelectedReason('Otros')
  cubit.setOtherReason('Nada')
  expect(cubit.state.canSend).toBe(false)
  cubit.setOtherReason('Viajo')
  expect(cubit.state.canSend).toBe(true)
  expect(await cubit.deleteUser()).toBe('deleted')
  const url = expect.stringMatching(/\/customer-user\/u1\/delete$/)
  expect(send).toHaveBeenLastCalledWith({ method: 'PATCH', url, body: { deleted_reason: 'Viajo' } })
  expect(logout).toHaveBeenCalled()
})

test.each([
  ['debt', ['with-a-corporate-account', 'with-zuvi-debt']],
  ['company', ['associated-with-a-corporate-account']],
  ['order', ['with-order-in-progress']],
  ['failure', ['whatever']],
])('the obstacle "%s" keeps the customer in', async (obstacle, codes) => {
  const { cubit, send, logout } = create()
  const errorCodes = codes.map((code) => `Unable-to-delete-a-user-${code}`)
  const response = { status: 400, data: { errorCodes } } as HttpResponse
  send.mockRejectedValue(new HttpRequestError('response', { method: 'PATCH', url: '' } as never, response))
  expect(await cubit.deleteUser()).toBe(obstacle)
  expect(logout).not.toHaveBeenCalled()
})

test.each([
  ['deleted', AppEndpoints.socketJWToken, new ServerFailure('401')],
  ['unknown', 'own', undefined],
  ['unknown', 'own', new NoInternetFailure()],
])(
  'after a lost answer, whether the session goes on tells what became of the account: "%s"',
  async (outcome, token, failure) => {
    const { cubit, send, userCheckRetry } = create()
    send.mockRejectedValue(new HttpRequestError('connection', { method: 'PATCH', url: '' } as never))
    userCheckRetry.mockImplementation(async () => {
      await preferences.set({ token })
      return failure
    })
    expect(await cubit.deleteUser()).toBe(outcome)
  },
)

test('without a customer nothing is sent', async () => {
  await preferences.set({ userId: '' })
  const { cubit, send } = create()
  expect(await cubit.deleteUser()).toBe('failure')
  expect(send).not.toHaveBeenCalled()
})
