import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import {
  DeletePaymentMethodUserHasOrdersInProgressException,
  DeletePaymentMethodUserInDebtVarnokException,
  DeletePaymentMethodUserInDebtZuviException,
} from '@/app/core/error/exceptions'
import { HttpClient, type HttpRequestError } from '@/app/core/http/http_client'
import { readableOf } from '@/app/core/model/readers'
import { preferences } from '@/app/core/preferences/preferences'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { readAnswer } from '@/app/utils/calls/util_exceptions_validator'
import { encryptAESCryptoJS } from '../../utils/encrypt_aes_crypto_js'
import type { CardRequestModel } from '../models/card_request_model'
import { CardResponseModel } from '../models/card_response_model'
import type { CardYappiRequestModel } from '../models/card_yappi_request_model'
import { CashResponse } from '../models/cash_response'

/** The vault of the customer's cards, their balance, and the bank account of their Yappy wallet. */
export abstract class IWalletRemoteSource {
  abstract getCashZUVI(): Promise<CashResponse>
  /** The newest first. */
  abstract getAllCustomerVault(): Promise<readonly CardResponseModel[]>
  abstract createCustomerVault(card: CardRequestModel): Promise<CardResponseModel>
  /** Leaves the number as it is, and with a masked one the code too. */
  abstract updateCustomerVault(card: CardRequestModel, cardId: string, defaultCard: boolean): Promise<void>
  abstract deleteVault(card: CardResponseModel): Promise<void>
  abstract createCustomerVaultYappy(account: CardYappiRequestModel): Promise<void>
  abstract updateCustomerVaultYappy(account: CardYappiRequestModel, clientId: string): Promise<void>
}

export class WalletRemoteSource implements IWalletRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  getCashZUVI(): Promise<CashResponse> {
    return serviceGenericFunction(async () => {
      const { data } = await this.httpClient.send({ url: AppEndpoints.customerZuviCash })
      return CashResponse.fromJson(data)
    }, 'GET_ZUVI_CASH')
  }

  getAllCustomerVault(): Promise<readonly CardResponseModel[]> {
    return serviceGenericFunction(async () => {
      const { data } = await this.httpClient.send({ url: AppEndpoints.customerVault })
      return readableOf(CardResponseModel)(data).toSorted((a, b) => b.createdAt.getTime() - a.createdAt.getTime())
    }, 'GET_ALL_CARDS')
  }

  createCustomerVault(card: CardRequestModel): Promise<CardResponseModel> {
    return serviceGenericFunction(async () => {
      const body = { credit_card: await this.#encrypt(card) }
      const { data } = await this.httpClient.send({ method: 'POST', url: AppEndpoints.customerVault, body })
      return CardResponseModel.fromJson(data)
    }, 'CREATE_CUSTOMER_VAULT')
  }

  updateCustomerVault({ name, ccexp, cvv }: CardRequestModel, cardId: string, defaultCard: boolean): Promise<void> {
    return serviceGenericFunction(async () => {
      const changes = { default_card: defaultCard, ccexp, ...(!cvv.includes('*') && { ccv: cvv }) }
      const url = `${AppEndpoints.customerVault}/basics/${encodeURIComponent(cardId)}`
      await this.httpClient.send({ method: 'PATCH', url, body: { name, credit_card: await this.#encrypt(changes) } })
    }, 'UPDATE_VAULT')
  }

  deleteVault({ id }: CardResponseModel): Promise<void> {
    return serviceGenericFunction(
      async () => {
        const url = `${AppEndpoints.customerVault}/${encodeURIComponent(id)}`
        await this.httpClient.send({ method: 'DELETE', url })
      },
      'DELETE_VAULT',
      { exceptionHandler: explainRefusedDeletion },
    )
  }

  createCustomerVaultYappy(account: CardYappiRequestModel): Promise<void> {
    return serviceGenericFunction(async () => {
      await this.httpClient.send({ method: 'PATCH', url: AppEndpoints.customerBankAccountAdd, body: account })
    }, 'CREATE_CUSTOMER_VAULT_YAPPI')
  }

  updateCustomerVaultYappy(account: CardYappiRequestModel, clientId: string): Promise<void> {
    return serviceGenericFunction(async () => {
      const url = AppEndpoints.customerBankAccountEdit.replace('#client_id#', () => encodeURIComponent(clientId))
      await this.httpClient.send({ method: 'PATCH', url, body: account })
    }, 'UPDATE_VAULT_YAPPI')
  }

  #encrypt(cardData: object): Promise<string> {
    const { vaultPassphrase } = preferences
    if (!vaultPassphrase) throw new Error('Without a passphrase anyone could read the card')
    return encryptAESCryptoJS(JSON.stringify(cardData), vaultPassphrase)
  }
}

injector.registerLazySingleton(IWalletRemoteSource, (get) => new WalletRemoteSource(get(HttpClient)))

function explainRefusedDeletion({ response }: HttpRequestError): void {
  const { says, codeHas } = readAnswer(response?.data)
  if (says('active order') || codeHas('card-has-active-order') || codeHas('cannotDeleteActiveOrders'))
    throw new DeletePaymentMethodUserHasOrdersInProgressException()
  if (says('user has a debt') || codeHas('user-has-a-debt') || codeHas('cannotDeleteVarnokDebt'))
    throw new DeletePaymentMethodUserInDebtVarnokException()
  if (codeHas('cannotDeleteZuviDebt')) throw new DeletePaymentMethodUserInDebtZuviException()
}
