import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import { DebtPartiallyPaidException } from '@/app/core/error/exceptions'
import { HttpClient, type HttpRequestError } from '@/app/core/http/http_client'
import { AppLogger } from '@/app/core/logger/zuvi_logger'
import { model } from '@/app/core/model/model'
import { number, optional } from '@/app/core/model/readers'
import { genericDebtResponseHandler, genericExceptionHandler } from '@/app/utils/calls/exception_handlers'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { UtilApiVersion, type EnumApisVersion } from '@/app/utils/calls/util_api_version'
import { UtilExceptionsValidator } from '@/app/utils/calls/util_exceptions_validator'
import { sumOf } from '@/app/utils/text/money'

class DebtResponse extends model({
  userDebt: ['user_debt', optional(number)],
  debt: ['debt', optional(number)],
}) {}

/** How a debt was settled. */
export interface CancelDebtResponse {
  /** Somebody had paid it before. */
  readonly debtAlreadyPaid: boolean
}

export abstract class IDebtRemoteSource {
  /** What the customer owes to one generation of the backend. */
  abstract getDebt(version: EnumApisVersion): Promise<number>
  /** Pays all that is owed to the older generation, with the default card. */
  abstract cancelV2Debt(): Promise<void>
  /** Pays what is owed to the newer one, for one order or all; without a card with the default one. */
  abstract cancelV3Debt(payment: { orderId?: string; cardId?: string }): Promise<CancelDebtResponse>
}

export class DebtRemoteSource implements IDebtRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  getDebt(version: EnumApisVersion): Promise<number> {
    return serviceGenericFunction(async () => {
      const { data } = await this.httpClient.send({ url: UtilApiVersion.endpoints[version].getZuviDebtUrl })
      const { debt, userDebt } = DebtResponse.fromJson(data)
      return sumOf([debt ?? userDebt ?? 0])
    }, 'GET_DEBT')
  }

  cancelV2Debt(): Promise<void> {
    return serviceGenericFunction(async () => {
      await this.httpClient.send({ method: 'PUT', url: AppEndpoints.settleDebt })
    }, 'cancelV2Debt')
  }

  cancelV3Debt({ orderId, cardId }: { orderId?: string; cardId?: string }): Promise<CancelDebtResponse> {
    return serviceGenericFunction(
      async () => {
        const payment = { ...(orderId && { order_id: orderId }), ...(cardId && { payment_method: cardId }) }
        const body = Object.keys(payment).length > 0 ? payment : undefined
        AppLogger.info(`DEBT: Cancel debt order ${orderId ?? null} and ${JSON.stringify(payment)}`)
        const { status, data } = await this.httpClient.send({ method: 'PATCH', url: AppEndpoints.v3SettleDebt, body })
        if (status === 204) return { debtAlreadyPaid: false }

        // Good answers, too, may tell of payments that were refused.
        const { settled, pending, message } = Object(data)
        if (isFilled(settled) && isFilled(pending)) throw new DebtPartiallyPaidException()
        genericDebtResponseHandler(data, false)
        const isPaid = UtilExceptionsValidator.utilDynamicStringContainsString(message, 'already paid')
        return { debtAlreadyPaid: status === 200 && isPaid }
      },
      '_handleV3SettleDebt',
      { exceptionHandler: (error: HttpRequestError) => genericExceptionHandler(error, false) },
    )
  }
}

const isFilled = (list: unknown) => Array.isArray(list) && list.length > 0

injector.registerLazySingleton(IDebtRemoteSource, (get) => new DebtRemoteSource(get(HttpClient)))
