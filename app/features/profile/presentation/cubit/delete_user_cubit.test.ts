import { beforeEach, expect, test, vi } from 'vitest'
import { HttpClient, HttpRequestError, type HttpResponse } from '@/app/core/http/http_client'
import { preferences } from '@/app/core/preferences/preferences'
import { DeleteUserRepositoryImpl } from '../../data/repositories/delete_user_repository'
import { DeleteUserRemoteSource } from '../../data/sources/delete_user_remote_source'
import { DeleteUserCubit } from './delete_user_cubit'
import type { UserProfileCubit } from './user_profile_cubit'

beforeEach(() => void vi.spyOn(console, 'error').mockImplementation(() => {}))

function create() {
  const client = new HttpClient()
  const send = vi.spyOn(client, 'send').mockResolvedValue({ data: ['Ya no uso la app', 'Otros'] } as HttpResponse)
  const logout = vi.fn()
  const userProfile = { logout } as Partial<UserProfileCubit> as UserProfileCubit
  const cubit = new DeleteUserCubit(new DeleteUserRepositoryImpl(new DeleteUserRemoteSource(client)), userProfile)
  return { cubit, send, logout }
}

test('an account is deleted for a reason, in words of five letters at least, and its customer signed out', async () => {
  await preferences.set({ userId: 'u1' })
  const { cubit, send, logout } = create()
  expect(await cubit.getDeleteUserReason()).toBe(true)
  expect(cubit.state.canSend).toBe(false)
  cubit.setSelectedReason('Otros')
  cubit.setOtherReason('Nada')
  expect(cubit.state.canSend).toBe(false)
  cubit.setOtherReason('Viajo')
  expect(cubit.state.canSend).toBe(true)
  expect(await cubit.deleteUser()).toBeUndefined()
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
  await preferences.set({ userId: 'u1' })
  const { cubit, send, logout } = create()
  const errorCodes = codes.map((code) => `Unable-to-delete-a-user-${code}`)
  const response = { status: 400, data: { errorCodes } } as HttpResponse
  send.mockRejectedValue(new HttpRequestError('response', { method: 'PATCH', url: '' } as never, response))
  expect(await cubit.deleteUser()).toBe(obstacle)
  expect(logout).not.toHaveBeenCalled()
})

test('without a customer nothing is sent', async () => {
  const { cubit, send } = create()
  expect(await cubit.deleteUser()).toBe('failure')
  expect(send).not.toHaveBeenCalled()
})
