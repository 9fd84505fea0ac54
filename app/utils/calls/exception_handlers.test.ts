import { expect, test } from 'vitest'
import { injector } from '@/app/core/DI/service_locator'
import { ErrorCodesModel } from '@/app/core/error/error_codes_model'
import { ServerException, V3PaymentException, V3PaymentExceptionCheckout } from '@/app/core/error/exceptions'
import { GenericErrorCodeFailure } from '@/app/core/error/failures'
import { HttpRequestError, type HttpRequest, type HttpResponse } from '@/app/core/http/http_client'
import { translate } from '@/app/core/localization/translate'
import { Message } from '@/app/features/global_settings/data/models/message'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { errorCodesFromDatabaseHandler, genericExceptionHandler } from './exception_handlers'

const state = {
  errorCodesMessages: [new Message({ key: 'debt_insufficient_funds', text: 'Sin saldo' })],
  paymentErrorCodes: new Map([['bank', { lost_card: ['41'], expired_card: ['54'], insufficient_funds: ['51', '54'] }]]),
  modalErrorCodes: new Map([['b', ErrorCodesModel.fromJson({ title: 'B', modal_type: 'modal_a' })]]),
}
const loaded = { state } as Partial<GlobalSettingsCubit> as GlobalSettingsCubit

const refused = (data: unknown) =>
  new HttpRequestError('response', { url: '/x' } as HttpRequest, { status: 400, data } as HttpResponse)
const answers = (response_code: unknown) => [{ provider: 'bank', response: { response_code } }]
const debt = (code: unknown) => [{ error: { providersResponses: answers(code) } }]

const noFunds = ['insufficient_funds', 'Sin saldo', translate('debt_insufficient_funds_subtitle')] as const
const expired = [
  'expired_card',
  translate('debt_credit_card_expired'),
  translate('debt_credit_card_expired_subtitle'),
] as const
const notProcessed = [
  'lost_card',
  translate('debt_payment_not_processed'),
  translate('debt_payment_not_processed_subtitle'),
] as const

test.each([
  [{ paymentProviderResponses: answers('51') }, true, new V3PaymentExceptionCheckout(...noFunds)],
  [{ paymentProviderResponses: answers('54') }, true, new V3PaymentExceptionCheckout(...expired)],
  [{ paymentProviderResponses: answers(51) }, true, undefined],
  [{ paymentProviderResponses: answers('51') }, false, undefined],
  ['Bad gateway', true, undefined],
  [{ pending: [{ error: debt('51') }] }, false, new V3PaymentException(...noFunds)],
  [{ pending: [], error: debt('41') }, false, new V3PaymentException(...notProcessed)],
  [{ pending: [{ error: debt('99') }] }, false, new ServerException('400')],
  [{ pending: [] }, false, undefined],
])('a provider answers %j (checkout: %s): %s', (data, isCheckout, exception) => {
  injector.registerSingleton(GlobalSettingsCubit, loaded)
  const handle = () => genericExceptionHandler(refused(data), isCheckout)
  if (exception) expect(handle).toThrow(exception)
  else expect(handle).not.toThrow()
})

test('the first error code that has a dialog is explained by it, in the words of the backend', () => {
  injector.registerSingleton(GlobalSettingsCubit, loaded)
  const handle = (data: unknown) => () => errorCodesFromDatabaseHandler(refused(data))
  const dialog = state.modalErrorCodes.get('b')!.copyWith({ messages: 'No', errorCodes: ['a', 'b'] })
  expect(handle({ errorCodes: ['a', 'b'], message: 'No' })).toThrow(
    expect.objectContaining({ failure: new GenericErrorCodeFailure(dialog) }),
  )
  expect(handle({ errorCodes: ['b', 5] })).not.toThrow()
  expect(handle(undefined)).not.toThrow()
})

test('until the configuration has loaded, no refusal is explained', () => {
  injector.registerSingleton(GlobalSettingsCubit, new GlobalSettingsCubit({} as never))
  expect(() => genericExceptionHandler(refused({ paymentProviderResponses: answers('51') }), true)).not.toThrow()
  expect(() => genericExceptionHandler(refused({ error: debt('51') }), false)).toThrow(ServerException)
})
