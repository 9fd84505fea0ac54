import { beforeEach, expect, test, vi } from 'vitest'
import { injector } from '@/app/core/DI/service_locator'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { CardResponseModel } from '../../data/models/card_response_model'
import { CreditCardValidatorModel } from '../../data/models/credit_card_validator_model'
import { EnumCardType } from '../../enums/enum_card_type'
import { UtilInputFormatters } from '../../utils/util_input_formatters'
import { UtilsCardsValidate } from '../../utils/utils_cards_validate'
import { WalletFormCubit } from './wallet_form_cubit'
import { WalletFormYappiCubit } from './wallet_form_yappi_cubit'

const configure = (creditCardValidationRules?: CreditCardValidatorModel) =>
  injector.registerSingleton(GlobalSettingsCubit, { state: { creditCardValidationRules } } as GlobalSettingsCubit)

beforeEach(() => {
  configure()
  vi.useFakeTimers({ now: new Date(2026, 11, 31) })
})

const saved = (ccexp: string) =>
  CardResponseModel.fromJson({
    _id: 'c',
    default_card: false,
    type: 'visa',
    name: "Rosa O'Neill",
    last_numbers: '4815',
    ccexp,
    month: 1,
    year: 2030,
    credit_card_brand: 'visa',
    short_name: '**** 4815',
    created_at: '2026-01-01',
  })

test('a new card can be sent once all of it is right', () => {
  const form = new WalletFormCubit()
  expect(form.state.isButtonEnabled).toBe(false)
  form.change({ name: ' José Ñáñez ', number: '4111111111111111', expiry: '01/27', cvv: '123' })
  expect(form.state.isButtonEnabled).toBe(true)
  expect(form.state.request.toJSON()).toEqual({
    ccnumber: '4111111111111111',
    cvv: '123',
    ccexp: '01/27',
    name: 'José Ñáñez',
    card_type: 'credit',
  })
  form.change({ cvv: '' })
  expect([form.state.errorCCV, form.state.isButtonEnabled]).toEqual(['Escribe el CVV', false])
  expect(String(form.state)).not.toMatch(/4111/)
})

test('a saved card can be sent once something has changed, and an expired one once it has been renewed', () => {
  const form = new WalletFormCubit()
  form.setInitialCard(saved('12/26')) // its last month
  expect(form.state.isButtonEnabled).toBe(false)
  form.change({ isDefaultCard: true })
  expect(form.state.isButtonEnabled).toBe(true)
  form.change({ isDefaultCard: false })
  expect(form.state.isButtonEnabled).toBe(false)

  form.setInitialCard(saved('11/26'))
  form.change({ isDefaultCard: true })
  expect([form.state.errorDate, form.state.isButtonEnabled]).toEqual(['Ya venció o vence este mes', false])
  form.change({ expiry: '11/31', cvv: '316' })
  expect(form.state.isButtonEnabled).toBe(true)
})

test.each([
  ['', 'Escribe la fecha'],
  ['1', 'Revisa el año'],
  ['13/30', 'Revisa el mes'],
  ['12/26', 'Ya venció o vence este mes'],
  ['01/27', undefined],
])('the expiry "%s" says "%s"', (expiry, error) => {
  expect(UtilsCardsValidate.validateDate(expiry)).toBe(error)
})

test.each([
  ['0528136457', 'La cuenta empieza con 03 o 04'],
  ['04123', 'La cuenta tiene de 10 a 20 números'],
  ['0412345678', undefined],
])('the bank account "%s" says "%s"', (account, error) => {
  expect(UtilsCardsValidate.validateCardNumBG(account)).toBe(error)
})

test('the name that the form of a bank account proposes is good, whatever it holds, and no other like it', () => {
  const form = new WalletFormYappiCubit()
  form.setInitialCard("Carlos D'León")
  form.change({ accountNumber: '0412345678' })
  expect(form.state.isButtonEnabled).toBe(true)
  form.change({ accountName: "Carla D'León" })
  expect([form.state.errorName, form.state.isButtonEnabled]).toEqual(['Escribe el nombre solo con letras', false])
})

test('brands are told while the number is typed, by the rules of the settings as far as they can be read', () => {
  const brandOf = UtilsCardsValidate.getCardTypeFrmNumber
  expect(['55', '2221', '4', '37'].map(brandOf)).toEqual(['master', 'master', 'visa', 'invalid'])

  const rules = new Map([
    ['visa', '^9'],
    ['mastercard', '^9('],
  ])
  configure(new CreditCardValidatorModel({ creditCardIconValidators: rules }))
  expect(['4', '9'].map(brandOf)).toEqual([EnumCardType.invalid, EnumCardType.visa])
})

test.each([
  ['cardNumber', '4815-1623-4200-4815', '4815  1623  4200  4815'],
  ['cardNumber', '48151', '4815  1'],
  ['expiryDate', '12', '12'],
  ['expiryDate', '122', '12/2'],
  ['expiryDate', '12/271', '12/27'],
  ['expiryDate', '09/2028', '09/28'],
  ['expiryDate', '9/2028', '09/28'],
  ['expiryDate', '092028', '09/28'],
  ['expiryDate', '2028-09', '09/28'],
] as const)('%s writes "%s" as "%s"', (format, given, written) => {
  expect(UtilInputFormatters[format](given)).toBe(written)
})
