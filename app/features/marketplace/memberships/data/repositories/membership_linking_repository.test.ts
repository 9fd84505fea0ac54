import { beforeEach, expect, test, vi } from 'vitest'
import * as failures from '@/app/core/error/failures'
import { HttpClient, HttpRequestError, type HttpResponse } from '@/app/core/http/http_client'
import { preferences } from '@/app/core/preferences/preferences'
import { MembershipLinkingRemoteSource } from '../sources/membership_linking_remote_source'
import { MembershipLinkingRepository } from './membership_linking_repository'

beforeEach(() => void vi.spyOn(console, 'error').mockImplementation(() => {}))

function create(data: unknown, status = 200) {
  const client = new HttpClient()
  const send = vi.spyOn(client, 'send')
  const response = { status, data } as HttpResponse
  if (status === 200) send.mockResolvedValue(response)
  else send.mockRejectedValue(new HttpRequestError('response', { method: 'POST', url: '' } as never, response))
  return { repository: new MembershipLinkingRepository(new MembershipLinkingRemoteSource(client)), send }
}

const refused = (...errorCodes: string[]) => ({ errorCodes })

test('a valid membership is asked for once a day, and anew for the next customer', async () => {
  vi.useFakeTimers()
  const { repository, send } = create({ result: true })
  const ask = () => repository.isMembershipValid('club')
  await ask()
  vi.setSystemTime(Date.now() + 86_399_000)
  expect(await ask()).toEqual({ value: undefined })
  expect(send).toHaveBeenCalledTimes(1)
  vi.setSystemTime(Date.now() + 1000)
  await ask()
  expect(send).toHaveBeenCalledTimes(2)
  await preferences.clearUserSesion()
  await ask()
  expect(send).toHaveBeenCalledTimes(3)
})

test.each([
  [{ result: false }, 200, failures.ValidationMembershipValidationInvalidFailure],
  [{}, 200, failures.ValidationMembershipValidationInvalidFailure],
  [{ result: 'yes' }, 200, failures.ServerFailure],
  ['', 200, failures.ServerFailure],
  [refused('invalidMembership', 'generalValidation'), 502, failures.ValidationMembershipUnexpectedFromProviderFailure],
  [refused('expiredMembership', 'generalValidation'), 400, failures.ValidationMembershipValidationExpiredFailure],
  [refused('expiredMembership'), 400, failures.ServerFailure],
])('the answer %j with status %d to a validation', async (data, status, failure) => {
  const { repository, send } = create(data, status)
  expect((await repository.isMembershipValid('club')).failure).toBeInstanceOf(failure)
  await repository.isMembershipValid('club')
  expect(send).toHaveBeenCalledTimes(2)
})

const contact = { email: 'an***@correo.example', phone: '+507 ****-4567' }

test.each([
  [
    { provider_response: { ...contact, email: 'INVALID@club' } },
    200,
    { value: { email: undefined, phone: contact.phone } },
  ],
  [{ result: true, provider_response: contact }, 200, { value: contact }],
  [
    { result: false, provider_response: contact },
    200,
    { failure: new failures.PriceSmartMembershipPriceSmartFailure() },
  ],
  [{ provider_response: { email: 'a@b' } }, 200, { failure: new failures.PriceSmartMembershipNoUserInfoFailure() }],
  [
    refused('invalidMembership', 'generalValidation'),
    502,
    { failure: new failures.PriceSmartGetContactErrorInvalidFailure() },
  ],
  ['Bad gateway', 502, { failure: new failures.PriceSmartMembershipPriceSmartFailure() }],
])('the answer %j with status %d to a number', async (data, status, result) => {
  const { repository } = create(data, status)
  expect(await repository.registerMembership('7', 'pricesmart')).toMatchObject(result)
})
