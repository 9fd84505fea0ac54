import { beforeEach, expect, test, vi } from 'vitest'
import {
  DeletePaymentMethodUserHasOrdersInProgressException,
  DeletePaymentMethodUserInDebtVarnokException,
  DeletePaymentMethodUserInDebtZuviException,
  ServerException,
} from '@/app/core/error/exceptions'
import { HttpClient, HttpRequestError, type HttpRequest, type HttpResponse } from '@/app/core/http/http_client'
import { preferences } from '@/app/core/preferences/preferences'
import type { Customer } from '@/backend/features/auth'
import { unseal } from '@/backend/features/wallet'
import { CardRequestModel } from '../models/card_request_model'
import { CardResponseModel } from '../models/card_response_model'
import { WalletRemoteSource } from './wallet_remote_source'

const vaulted = {
  _id: 'c/1',
  default_card: false,
  type: 'master-card',
  name: 'Ana',
  last_numbers: '2093',
  ccexp: '08/28',
  month: 8,
  year: 2028,
  credit_card_brand: 'mastercard',
  short_name: '**** 2093',
  created_at: '2026-01-02T00:00:00Z',
}
const card = new CardRequestModel({ ccnumber: '4111', cvv: '123', ccexp: '08/28', name: 'Ana', cardType: 'credit' })

function create(answer: Partial<HttpResponse>) {
  const client = new HttpClient()
  const send = vi.spyOn(client, 'send').mockImplementation(async (options) => {
    const request = options as HttpRequest
    const response = { request, ...answer } as HttpResponse
    if (answer.status) throw new HttpRequestError('response', request, response)
    return response
  })
  const sentBody = () => send.mock.lastCall![0].body as { name?: string; credit_card: string }
  return { source: new WalletRemoteSource(client), send, sentBody }
}

const open = (sealed: string) => unseal({ settings: { access_token: 'secret' } } as Customer, sealed)

beforeEach(() => void vi.spyOn(console, 'error').mockImplementation(() => {}))

test('cards leave the phone encrypted, or not at all', async () => {
  const { source, send, sentBody } = create({ data: vaulted })
  await preferences.set({ vaultPassphrase: 'secret' })
  expect((await source.createCustomerVault(card)).type).toBe('master')
  expect(open(sentBody().credit_card)).toEqual(card.toJSON())

  await source.updateCustomerVault(card, 'c/1', true)
  expect(send.mock.lastCall![0].url).toMatch(/basics\/c%2F1$/)
  expect(sentBody().name).toBe('Ana')
  expect(open(sentBody().credit_card)).toEqual({ default_card: true, ccexp: '08/28', ccv: '123' })
  await source.updateCustomerVault(card.copyWith({ cvv: '***' }), 'c/1', false)
  expect(open(sentBody().credit_card)).toEqual({ default_card: false, ccexp: '08/28' })

  send.mockClear()
  await preferences.clearUserSesion()
  await expect(source.createCustomerVault(card)).rejects.toThrow()
  expect(send).not.toHaveBeenCalled()
  expect(String(card)).not.toMatch(/4111|123/)
})

test.each([
  [{ message: 'user has an active order' }, DeletePaymentMethodUserHasOrdersInProgressException],
  [
    { errorCodes: ['cannotDeleteActiveOrders', 'cannotDeleteZuviDebt'] },
    DeletePaymentMethodUserHasOrdersInProgressException,
  ],
  [{ message: 'user has a debt', errorCodes: ['cannotDeleteZuviDebt'] }, DeletePaymentMethodUserInDebtVarnokException],
  [{ errorCodes: ['cannotDeleteZuviDebt'] }, DeletePaymentMethodUserInDebtZuviException],
  [{ message: 'no' }, ServerException],
])('a deletion refused with %j throws %o', async (data, exception) => {
  const { source } = create({ status: 409, data })
  await expect(source.deleteVault(CardResponseModel.fromJson(vaulted))).rejects.toBeInstanceOf(exception)
})
