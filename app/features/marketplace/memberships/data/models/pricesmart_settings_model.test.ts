import { expect, test } from 'vitest'
import { PricesmartSettingsModel } from './pricesmart_settings_model'

test('numbers and switches may come in either form; texts and prices may not', () => {
  const settings = PricesmartSettingsModel.fromJson({
    landing: {
      annual_price: 35,
      offer: { active: 2 },
      inputs: { verification_code: { min: true, max: 6, is_numeric: 1 } },
    },
    retry: { total_retry: '3' },
    common: { contact_pricesmart_action: 'WhatsApp' },
  })
  expect(settings.landing?.offer?.active).toBeUndefined()
  expect(settings.landing?.inputs?.verificationCode).toMatchObject({ min: 1, max: 6, isNumeric: true })
  expect([settings.retry?.totalRetry, settings.common?.contactPricesmartAction]).toEqual([undefined, 'call'])
  expect(() => PricesmartSettingsModel.fromJson({ landing: { annual_price: '35' } })).toThrow('annual_price')
  expect(() => PricesmartSettingsModel.fromJson({ landing: { text_1: 5 } })).toThrow('text_1')
})
