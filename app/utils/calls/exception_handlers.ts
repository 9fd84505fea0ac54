import { injector } from '@/app/core/DI/service_locator'
import type { ErrorCodesModel } from '@/app/core/error/error_codes_model'
import {
  GenericErrorCodeException,
  ServerException,
  V3PaymentException,
  V3PaymentExceptionCheckout,
} from '@/app/core/error/exceptions'
import type { HttpRequestError } from '@/app/core/http/http_client'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { UtilExceptionsValidator } from './util_exceptions_validator'
import { utilGetSettingsMessage } from './util_settings_messages'

// Hooks for `serviceGenericFunction`. Each throws when the remote configuration explains the answer, else returns.

/** Throws when a payment provider refused a payment of a checkout or of debts. */
export function genericExceptionHandler(error: HttpRequestError, isCheckout: boolean): void {
  const { data, status } = Object(error.response)
  genericDebtResponseHandler(data, isCheckout, `${status}`)
}

export function genericDebtResponseHandler(body: unknown, isCheckout: boolean, code?: string): void {
  const { paymentProviderResponses, pending, error } = Object(body)
  const isPending = Array.isArray(pending) && pending.length > 0
  const debtErrors = isPending ? firstOf(pending).error : error

  const refusal = parseProviderResponse(
    isCheckout ? paymentProviderResponses : Object(firstOf(debtErrors).error).providersResponses,
  )
  if (refusal) {
    const PaymentException = isCheckout ? V3PaymentExceptionCheckout : V3PaymentException
    const key = messageKeyOf(refusal)
    throw new PaymentException(refusal, utilGetSettingsMessage(key), utilGetSettingsMessage(`${key}_subtitle`))
  }
  if (!isCheckout && (isPending || error != null)) throw new ServerException(code)
}

/** Throws when one of the error codes has a dialog. */
export function errorCodesFromDatabaseHandler(error: HttpRequestError): void {
  const { errorCodes, message } = Object(error.response?.data)
  const codes = UtilExceptionsValidator.convertDynamicToListString(errorCodes)
  const dialog = utilGetErrorCodesModalForErrorCode(codes)
  const messages = typeof message === 'string' ? message : ''
  if (dialog) throw new GenericErrorCodeException(dialog.copyWith({ messages, errorCodes: codes }))
}

function utilGetErrorCodesModalForErrorCode(codes: readonly string[]): ErrorCodesModel | undefined {
  const { modalErrorCodes } = injector.get(GlobalSettingsCubit).state
  return modalErrorCodes.get(codes.find((code) => modalErrorCodes.has(code)) ?? '')
}

function messageKeyOf(refusal: string) {
  if (refusal === 'expired_card') return 'debt_credit_card_expired'
  return refusal === 'insufficient_funds' ? 'debt_insufficient_funds' : 'debt_payment_not_processed'
}

/** The name under which the configuration lists the provider's response code. */
function parseProviderResponse(responses: unknown): string | undefined {
  const { provider, response } = firstOf(responses)
  const code: unknown = Object(response).response_code
  if (typeof code !== 'string') return undefined
  const names = Object(injector.get(GlobalSettingsCubit).state.paymentErrorCodes.get(provider))
  return Object.keys(names).find((name) => Array.isArray(names[name]) && names[name].includes(code))
}

function firstOf(list: unknown) {
  return Object(Array.isArray(list) ? list[0] : undefined)
}
