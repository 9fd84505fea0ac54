import { beforeEach, expect, test, vi } from 'vitest'
import type { BrowserCrashReports } from '@/app/core/device/crash_reports'
import { device } from '@/app/core/device/device'
import { injector } from '@/app/core/DI/service_locator'
import { HttpClient, type HttpRequest, type HttpResponse } from '@/app/core/http/http_client'
import { AppLocalDatabase } from '@/app/core/local_database/app_local_database'
import { MemoryDatabase } from '@/app/core/local_database/memory_database'
import type { NotificationsRepository } from '@/app/core/notification_handler/notifications_repository'
import { preferences } from '@/app/core/preferences/preferences'
import { SocketRepository } from '@/app/core/socket/socket_repository'
import {
  EnumPurchaseStatus,
  SettingsPurchaseLogMemberships,
} from '@/app/features/profile/data/models/customer_user_model'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { isErrandPaidByCompany } from '@/app/features/wallet/utils/paid_by_company'
import { EnumLoginType } from '../../enums/enum_login_type'
import { SignupRequestModel } from '../models/signup_request_model'
import { ILoginRemoteSource, LoginRemoteSource } from './login_remote_source'

const ana = { _id: 'c1', first_name: 'Ana', last_name: 'Núñez', phone: '+50761234567', email: 'ana@correo.example' }
const tokens = { jwt: 'new', refresh_token: 'refresh' }

/** Answers each path with what is given for its end. */
function create(answers: Record<string, unknown>) {
  const sent: Partial<HttpRequest>[] = []
  const client = new HttpClient()
  vi.spyOn(client, 'send').mockImplementation(async (request) => {
    sent.push(request)
    const path = Object.keys(answers).find((end) => request.url.endsWith(end))
    return { data: answers[path ?? ''] } as HttpResponse
  })
  const notifications = { getMyToken: async () => 'push' } as NotificationsRepository
  return { source: new LoginRemoteSource(client, client, notifications), sent }
}

beforeEach(async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  vi.spyOn(device.information, 'read').mockResolvedValue({
    model: 'P1',
    appVersion: '1.2.0',
    buildNumber: '7',
  } as never)
  await preferences.clearUserSesion()
})

test('a code is asked for with the country code, and the answer tells whether the customer is new', async () => {
  const otp_info = { token: 't', metadata: { action: 'NEW_SIGNUP' } }
  const { source, sent } = create({ '/otp/login': { data: { otp_info } } })
  await preferences.set({ phoneCode: '+1684' })
  expect(await source.loginWithOtp(EnumLoginType.call, '61234567')).toBe('t')
  expect(sent[0]?.body).toEqual({ login_type: 'call', username: '+168461234567', zuvi_autofill_hash: '' })
  expect(preferences.isNewSignup).toBe(true)
  await expect(create({}).source.loginWithOtp(EnumLoginType.call, '6')).rejects.toThrow()
})

test('a right code begins the session, names the customer to crash reporting and the phone to the backend', async () => {
  const { source, sent } = create({ '/otp/verify': { data: { jw_token: tokens, customer_user: ana } } })
  await source.verifyOtp('1234', 't')
  const { token, refreshToken, userId, emailUser, userName, phoneNumber, isLogged } = preferences
  const kept = [token, refreshToken, userId, emailUser, userName, phoneNumber, isLogged]
  expect(kept).toEqual(['new', 'refresh', 'c1', ana.email, 'Ana Núñez', ana.phone, true])
  expect((device.crashReports as BrowserCrashReports).user).toBe(ana.email)
  await vi.waitFor(() => expect(sent).toHaveLength(2))
  const settings = Object.fromEntries(sent[1]?.body as FormData)
  expect(settings).toMatchObject({ 'settings[device_name]': 'P1', 'settings[app_version]': '1.2.0+7' })
})

test('a sign-up begins the session with what the customer has typed', async () => {
  const { source } = create({ '/otp/signup': { data: { jw_token: tokens } } })
  const request = {
    prevToken: 't',
    signupType: 'phone',
    firstName: 'Eva',
    lastName: 'Paz',
    email: 'e@a.pa',
    phone: '+5076',
  }
  await source.signUpWithOtp(new SignupRequestModel(request))
  expect([preferences.userId, preferences.userName, preferences.emailUser]).toEqual(['', 'Eva Paz', 'e@a.pa'])
})

test.each([
  [{ is_corporate: true, corporate_info: { user_details: [{ status: 0, menus_enable: 2 }] } }, [false, true, false]],
  [{ is_corporate: true, corporate_info: { user_details: [] } }, [true, false, false]],
  [{ corporate_info: { user_details: [{ status: 1, trovask_enable: 1 }] } }, [false, false, true]],
  [undefined, [false, false, false]],
])('settings %j tell what may be charged to the corporate account', async (settings, flags) => {
  const { source } = create({ '/user': { ...ana, settings } })
  await source.checkUser()
  expect([preferences.isCorporate, preferences.isMarketCorporate, preferences.isCourierCorporate]).toEqual(flags)
})

test('errands are charged to the company only as long as it pays them', async () => {
  const settings = { is_corporate: true, corporate_info: { user_details: [{ status: 1, trovask_enable: 1 }] } }
  const pays = { '/user': { ...ana, settings } }
  await preferences.set({ selectCorporate: true })
  await create(pays).source.checkUser()
  expect(isErrandPaidByCompany()).toBe(true)
  settings.corporate_info.user_details[0]!.trovask_enable = 0
  await create(pays).source.checkUser()
  expect(isErrandPaidByCompany()).toBe(false)
})

test('the corporate account decides whether the customer belongs to it', async () => {
  const corporate = { ...ana, settings: { is_corporate: true, corporate_info: { corporate_id: 15 } } }
  const { source } = create({ '/user/corporate': corporate, '/user': { ...ana, settings: { is_corporate: false } } })
  await preferences.set({ userId: 'c1' })
  expect((await source.checkUserCorporate()).settings?.isCorporate).toBe(true)
  expect([preferences.corporateId, preferences.isCorporate]).toEqual(['15', true])
})

test('whenever the customer has been fetched, the push address is told, until the backend has it', async () => {
  await preferences.set({ token: 'new', isLogged: true, userId: 'c1' })
  const told: unknown[] = []
  const client = new HttpClient()
  vi.spyOn(client, 'send').mockImplementation(async ({ url, body }) => {
    if (url.endsWith('/user')) return { data: ana } as HttpResponse
    told.push(Object(body).push_token)
    if (told.length === 1) throw new Error('lost')
    return {} as HttpResponse
  })
  const address = vi.fn(async () => 'a')
  const notifications = { getMyToken: address as () => Promise<string> } as NotificationsRepository
  injector.registerSingleton(ILoginRemoteSource, new LoginRemoteSource(client, client, notifications))
  injector.registerSingleton(SocketRepository, {} as SocketRepository)
  injector.registerSingleton(AppLocalDatabase, new MemoryDatabase())
  const customer = injector.get(UserProfileCubit)
  for (const expected of [['a'], ['a', 'a'], ['a', 'a'], ['a', 'a', 'b']]) {
    if (expected.includes('b')) address.mockResolvedValue('b')
    await customer.userCheck()
    await vi.waitFor(() => expect(told).toEqual(expected))
  }
})

test('the log of purchases goes as a form, with the time of the phone', async () => {
  const { source, sent } = create({ '/user': 'User updated' })
  const entry = SettingsPurchaseLogMemberships.fromJson({ id: 'a', created_at: '2024-05-01T18:30:00.000' })
  await source.updateSettingUserMembership([entry, entry.copyWith({ id: 'b', status: EnumPurchaseStatus.started })])
  const name = 'settings[memberships_purchase_log]'
  expect(Object.fromEntries(sent[0]?.body as FormData)).toEqual({
    [`${name}[0][id]`]: 'a',
    [`${name}[0][created_at]`]: '2024-05-01T18:30:00.000',
    [`${name}[1][id]`]: 'b',
    [`${name}[1][created_at]`]: '2024-05-01T18:30:00.000',
    [`${name}[1][status]`]: 'started',
  })
})
