import { expect, test } from 'vitest'
import { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import * as exceptions from '@/app/core/error/exceptions'
import type { HttpResponse } from '@/app/core/http/http_client'
import { exceptionOfAnswer } from './exception_of_answer'

const { clave, credit, yappy } = EnumPaymentType
const {
  CardErrorNotFundsException: NotFunds,
  ItemInsufficientStockException: Stock,
  MerchantDoesntAcceptOrdersNowException: Closed,
  PaymentModeNotAvailableException: NotAvailable,
  UserInDebtException: InDebt,
  ZUVIBlockException: Block,
} = exceptions

/** In the order in which they are tried. */
test.each<[message: unknown, codes: unknown, exceptions.AppException]>([
  [undefined, ['orderDuplicated', 'orderId: 123'], new exceptions.OrderDuplicatedException('123')],
  [undefined, ['orderDuplicated', 'orderId'], new exceptions.OrderDuplicatedException('-')],
  [
    'Please contact your corporate administrator to continue transaction',
    undefined,
    new exceptions.CorporateInsufficientBalanceException(),
  ],
  [undefined, ['You are not linked with any corporate'], new exceptions.CorporateDisableWithAccountException()],
  [
    'Please contact your corporate administrator to use market place',
    undefined,
    new exceptions.CorporateDisableForMarketplaceException(),
  ],
  [
    'Please contact your corporate administrator to use couriers',
    undefined,
    new exceptions.CorporateDisableForCourierException(),
  ],
  [undefined, ['merchant_close_10_minutes_zuvi'], new NotAvailable('', yappy)],
  ['cart item not found', undefined, new exceptions.ItemCartNotFoundOnPayOrderException()],
  [undefined, ['noCorporateParamFound'], new exceptions.ErrorNoCorporateParamFoundDeeplinkMerchantException()],
  [undefined, ['noCorporateItemFound'], new exceptions.ErrorNoCorporateItemFoundDeeplinkMerchantException()],
  [undefined, ['noLocationParams'], new exceptions.ErrorNoLocationParamsDeeplinkMerchantException()],
  [undefined, ['noCorporate'], new exceptions.ErrorNoCorporateNotFoundDeeplinkMerchantException()],
  [undefined, ['itemNotFound'], new exceptions.ErrorItemNotFoundDeeplinkMerchantItemException()],
  [undefined, ['notAvailableInLocation'], new exceptions.ErrorItemNotFoundByLocationDeeplinkMerchantItemException()],
  ['Your address is not covered', undefined, new exceptions.ZUVIOutOfCoverageException()],
  ['we are not available in your location', undefined, new exceptions.ZUVIOutOfCoverageCourierException()],
  ['You can add a maximum of 3 units', undefined, new Stock('3')],
  ['You can add', ['You can add a maximum of 2 a day'], new Stock('2')],
  [undefined, ['customerHasDebtInZuvi', 'user_debt: 12.5'], new InDebt('12.5')],
  [undefined, ['customerHasDebtInZuvi'], new InDebt('')],
  ['Please settle your outstanding of 2 orders of $1,012.50.', undefined, new InDebt('1012.50')],
  ['settle your outstanding amount of $12.50 for 2 orders before 2026-01-05', undefined, new InDebt('12.50')],
  ['settle your outstanding 12.50 for 2 orders', undefined, new InDebt('12.50')],
  ['settle your outstanding B/.12.50 of 2 orders', undefined, new InDebt('12.50')],
  ['settle your outstanding. Amount 7', undefined, new InDebt('7')],
  ['error creating order', ['Please settle 7.5.'], new InDebt('7.5')],
  [undefined, ['400 - no customer found'], new Block('zuvi-block')],
  [undefined, ['Unable-to-delete-a-user-with-debt'], new InDebt('no-debt')],
  [
    undefined,
    ['Unable-to-delete-a-user-associated-with-a-corporate-account'],
    new exceptions.AccountIsCorporateException(),
  ],
  [undefined, ['Unable-to-delete-a-user-with-order-in-progress'], new exceptions.HasOrdersInProgressException()],
  ['The store does not deliver at the selected location', undefined, new exceptions.StoreOutOfCoverageException()],
  ['Some items in your cart are out of stock. Please try again.', undefined, new exceptions.ItemOutOfStockException()],
  ['A validation error ocurred', ['Item 5 does not exist'], new exceptions.ItemDoesntExistException()],
  ['sift', ['err-uba-07'], new Block('err-uba-07')],
  ['sift', undefined, new Block('err-uba-01')],
  ['ZUVI has blocked you', undefined, new Block('zuvi-block')],
  [undefined, ['err-mc-01'], new Closed('[err-mc-01]', 'null', '400')],
  ['It is not accepting any orders now', undefined, new Closed('null', 'It is not accepting any orders now', '400')],
  [
    undefined,
    ['invalid order status for cancellation', 'invalidOrderStatus'],
    new exceptions.OrderAlreadyCancelledExeption(),
  ],
  ['error creating order', ['Please choose a card'], new NotFunds('error creating order')],
  [undefined, ['err-yappy-disabled'], new NotAvailable('null', yappy)],
  ['No cards', ['paymentModeNotAllowed'], new NotAvailable('No cards', credit)],
  [undefined, ['err-pmu-01'], new NotAvailable('null', yappy)],
  [undefined, ['err-credit-disabled'], new NotAvailable('null', credit)],
  [undefined, ['err-clave-disabled'], new NotAvailable('null', clave)],
])('an answer with message %j and codes %j is a %s', (message, errorCodes, exception) => {
  const answered = exceptionOfAnswer({ status: 400, data: { message, errorCodes } } as HttpResponse)
  expect(String(answered)).toBe(String(exception))
  expect(answered?.message).toBe(exception.message)
})

test.each([undefined, 'covered', ['covered'], { message: 5, errorCodes: 'itemNotFound' }, { errorCodes: [5, null] }])(
  'an answer of %j is none that the app knows',
  (data) => expect(exceptionOfAnswer({ status: 500, data } as HttpResponse)).toBeUndefined(),
)
