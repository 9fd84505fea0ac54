import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import * as exceptions from '@/app/core/error/exceptions'
import type { HttpResponse } from '@/app/core/http/http_client'
import { textOf } from '@/app/core/model/value'
import { readAnswer, UtilExceptionsValidator, valueOfErrorCode } from './util_exceptions_validator'

/**
 * The exception that an error answer of the backend stands for, if the app knows it. An answer may fit several tests:
 * the first that holds decides.
 */
export function exceptionOfAnswer({ data, status }: HttpResponse): exceptions.AppException | undefined {
  const { message, errorCodes } = Object(data)
  const codes = Array.isArray(errorCodes) ? errorCodes : undefined
  const { says, codeHas } = readAnswer(data)
  const codeIs = (code: string) => codes?.includes(code) ?? false
  const tells = (text: string) => says(text) || codeHas(text)
  const codeWith = (text: string) => UtilExceptionsValidator.getErrorCodeFromList(codes, text)
  const without = (type: EnumPaymentType) => new exceptions.PaymentModeNotAvailableException(textOf(message), type)

  if (codeHas('orderDuplicated')) {
    const texts = UtilExceptionsValidator.convertDynamicToListString(codes)
    return new exceptions.OrderDuplicatedException(UtilExceptionsValidator.getValueFromErrorCode(texts))
  }

  if (says('Please contact your corporate administrator to continue transaction'))
    return new exceptions.CorporateInsufficientBalanceException()
  if (tells('You are not linked with any corporate')) return new exceptions.CorporateDisableWithAccountException()
  if (says('Please contact your corporate administrator to use market place'))
    return new exceptions.CorporateDisableForMarketplaceException()
  if (tells('Please contact your corporate administrator to use couriers'))
    return new exceptions.CorporateDisableForCourierException()

  if (codeHas('merchant_close_10_minutes_zuvi'))
    return new exceptions.PaymentModeNotAvailableException('', EnumPaymentType.yappy)
  if (says('cart item not found')) return new exceptions.ItemCartNotFoundOnPayOrderException()

  if (says('corporate param not found') || codeHas('noCorporateParamFound'))
    return new exceptions.ErrorNoCorporateParamFoundDeeplinkMerchantException()
  if (says('corporate item param not found') || codeHas('noCorporateItemFound'))
    return new exceptions.ErrorNoCorporateItemFoundDeeplinkMerchantException()
  if (says('Location not found in params') || codeHas('noLocationParams'))
    return new exceptions.ErrorNoLocationParamsDeeplinkMerchantException()
  if (says('corporate not found') || codeHas('noCorporate'))
    return new exceptions.ErrorNoCorporateNotFoundDeeplinkMerchantException()
  if (says('Item not Found') || codeHas('itemNotFound'))
    return new exceptions.ErrorItemNotFoundDeeplinkMerchantItemException()
  if (says('item not available in your location') || codeHas('notAvailableInLocation'))
    return new exceptions.ErrorItemNotFoundByLocationDeeplinkMerchantItemException()

  if (says('covered')) return new exceptions.ZUVIOutOfCoverageException()
  if (tells('we are not available in your location') || tells('available in the selected location'))
    return new exceptions.ZUVIOutOfCoverageCourierException()

  const [, limit] = /You can add\D*(\d+)/.exec(codeWith('You can add') ?? textOf(message)) ?? []
  if (limit) return new exceptions.ItemInsufficientStockException(limit)

  const mustSettle = (says('error creating order') && codeHas('settle')) || says('settle your outstanding')
  if (mustSettle || codeHas('customerHasDebtInZuvi')) {
    const named = codeHas('customerHasDebtInZuvi')
      ? valueOfErrorCode(UtilExceptionsValidator.getErrorCodeFromDynamicList(codes))
      : undefined
    return new exceptions.UserInDebtException(named ?? (mustSettle ? amountIn(codeWith('settle') ?? message) : ''))
  }

  if (codes ? codeHas('400 - no customer found') : says('error on customer 400 - no customer found'))
    return new exceptions.ZUVIBlockException('zuvi-block')

  if (codeHas('Unable-to-delete-a-user-with-debt') || codeHas('Unable-to-delete-a-user-with-zuvi-debt'))
    return new exceptions.UserInDebtException('no-debt')
  if (codeHas('Unable-to-delete-a-user-associated-with-a-corporate-account'))
    return new exceptions.AccountIsCorporateException()
  if (codeHas('Unable-to-delete-a-user-with-order-in-progress')) return new exceptions.HasOrdersInProgressException()

  if (tells('does not deliver at the selected location')) return new exceptions.StoreOutOfCoverageException()
  const soldOut = 'Some items in your cart are out of stock. Please try again.'
  if (says(soldOut) || codeIs(soldOut)) return new exceptions.ItemOutOfStockException()
  if (says('A validation error ocurred') && ['doest not exist', 'does not exist', 'is not found'].some(codeHas))
    return new exceptions.ItemDoesntExistException()

  const denied =
    'Sorry! Services have been denied because of violation of terms and conditions. ' +
    'Please contact the customer support to avail the services again.'
  if (codeIs(denied) || says('violation of terms and conditions') || says('sift'))
    return new exceptions.ZUVIBlockException(textOf(codes?.[0] ?? 'err-uba-01'))
  if (says('ZUVI') && says('blocked')) return new exceptions.ZUVIBlockException(textOf(codes?.[0] ?? 'zuvi-block'))

  const closed = 'is not accepting any orders now'
  if (says(closed) || codeHas(`${closed}.`) || codeHas('err-mc-01') || codeHas('err-mc-02'))
    return new exceptions.MerchantDoesntAcceptOrdersNowException(textOf(errorCodes), textOf(message), `${status}`)

  const isTooLate =
    codeIs('invalid order status for cancellation') ||
    codeIs("Apologies, your order can't be cancelled at the moment. Please contact customer support.") ||
    says('Status cancelled_by_customer is invalid for current status')
  const isCancelling = ['error cancelling order', 'error canceling order'].includes(message)
  if (isTooLate && (isCancelling || codeIs('invalidOrderStatus'))) return new exceptions.OrderAlreadyCancelledExeption()

  const badCards = ['Please choose a card', 'You have insufficient card balance', 'Card details could not be fetched']
  if ((badCards.some(codeIs) && message === 'error creating order') || says('card balance'))
    return new exceptions.CardErrorNotFundsException(message)

  if (codeIs('err-yappy-disabled')) return without(EnumPaymentType.yappy)
  if (codeHas('paymentModeNotAllowed')) return without(EnumPaymentType.credit)
  if (codeIs('err-pmu-01')) return without(EnumPaymentType.yappy)
  if (codeIs('err-credit-disabled')) return without(EnumPaymentType.credit)
  if (codeIs('err-clave-disabled')) return without(EnumPaymentType.clave)
  return undefined
}

/** "Settle your outstanding of $1,012.50 for 2 orders." names 1012.50. Without a sign, decimals tell money best. */
function amountIn(text: string): string {
  const numbers = text.match(/(\$|B\/\.)?\s*(\d[\d,]*(\.\d+)?|\.\d+)/g) ?? []
  const amount = numbers.find((n) => /^[$B]/.test(n)) ?? numbers.find((n) => n.includes('.')) ?? numbers.at(-1)
  return amount?.replaceAll(/B\/\.|[$\s,]/g, '') ?? ''
}
