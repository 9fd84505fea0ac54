import { beforeEach, expect, test, vi } from 'vitest'
import { device } from '@/app/core/device/device'
import { HttpClient, type HttpResponse } from '@/app/core/http/http_client'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import { SettingsRemoteSource } from './settings_remote_source'

beforeEach(() => void vi.spyOn(console, 'error').mockImplementation(() => {}))

function answering(data: unknown) {
  const client = new HttpClient()
  vi.spyOn(client, 'send').mockResolvedValue({ data } as HttpResponse)
  return new SettingsRemoteSource(client)
}

test.each([
  [{}, 10, translate('yappy_back_button')],
  [{ time_config: { yappy_merchant_close_time: '15', yappy_back_button: 'Salir' } }, 15, 'Salir'],
  [{ time_config: { yappy_merchant_close_time: 'ten' } }, 10, translate('yappy_back_button')],
])('the settings of Yappy %j also reach the preferences', async (json, minutes, label) => {
  await answering(json).getPaymentMethodsYappySettings()
  expect([preferences.yappyMerchantCloseTime, device.store.read('yappyBackButton')]).toEqual([minutes, label])
})

test('one damaged dialog costs none of the others, but a wrong type elsewhere the whole document', async () => {
  const dialogs = {
    good: { title: 'A', buttons: [{ type: 'close' }] },
    none: null,
    damaged: { buttons: [{ text: 'no type' }] },
    other: { title: 'B', modal_type: 'modal_b' },
  }
  expect([...(await answering(dialogs).getModalErrorCodesMobile()).keys()]).toEqual(['good', 'other'])
  await expect(answering([{ name: 'YAPPY' }]).getPaymentMethodsSettings()).rejects.toThrow()
  await expect(answering({ dynamic_texts: [{ text: 5 }] }).getSettings()).rejects.toThrow()
})
