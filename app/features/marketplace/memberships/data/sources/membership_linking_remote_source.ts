import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { injector } from '@/app/core/DI/service_locator'
import * as exceptions from '@/app/core/error/exceptions'
import { HttpClient, type HttpRequestError } from '@/app/core/http/http_client'
import { model } from '@/app/core/model/model'
import { boolean, optional } from '@/app/core/model/readers'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { MembershipUserModel } from '../models/membership_user_model'

/** How a customer gets the club's code. */
export type CodeMethod = 'SMS' | 'EMAIL'

export abstract class IMembershipLinkingRemoteSource {
  /** Throws unless the customer's membership is good for what has this id. */
  abstract isMembershipValid(linkedId: string): Promise<void>
  abstract registerMembership(membershipNumber: string, handle: string): Promise<MembershipUserModel>
  abstract sendOtp(method: CodeMethod, handle: string): Promise<void>
  abstract verifyOtp(otp: string, handle: string): Promise<void>
}

class ValidationAnswer extends model({ result: ['result', optional(boolean)] }) {}

/** What an answer looks like, by its status or by codes that it holds together, and what it means. The first counts. */
type Refusals = readonly (readonly [sign: number | readonly string[], Exception: new () => Error])[]

const general = (code: string) => [code, 'generalValidation']

const validationRefusals: Refusals = [
  [502, exceptions.ValidationMembershipUnexpectedFromProviderException],
  [500, exceptions.ValidationMembershipZUVIErrorException],
  [general('invalidMembership'), exceptions.ValidationMembershipValidationInvalidException],
  [general('expiredMembership'), exceptions.ValidationMembershipValidationExpiredException],
  [['membershipNotFound', 'customerNotFound'], exceptions.ValidationMembershipCustomerNotFoundException],
]

const sharedRefusals: Refusals = [
  [general('expiredMembership'), exceptions.PriceSmartGetContactErrorExpiredException],
  [general('duplicatedMembership'), exceptions.PriceSmartMemAlreadyExistsException],
  [general('invalidToken'), exceptions.PriceSmartCheckCodeErrorTokenException],
]

const registrationRefusals: Refusals = [
  [general('getContactInfoFailed'), exceptions.PriceSmartRegisterMembershipNoUserInfoException],
  [general('contactInfoEmailNotFound'), exceptions.PriceSmartRegisterMembershipNoUserInfoException],
  [general('contactInfoPhoneNotFound'), exceptions.PriceSmartRegisterMembershipNoUserInfoException],
  [general('invalidMembership'), exceptions.PriceSmartGetContactErrorInvalidException],
  [502, exceptions.PriceSmartRegisterMembershipPriceSmartException],
  [500, exceptions.PriceSmartRegisterMembershipZUVIException],
  ...sharedRefusals,
]

const sendingRefusals: Refusals = [
  [general('errorInThirdPartyRequest'), exceptions.PriceSmartSendCodeErrorThirdException],
  [502, exceptions.PriceSmartSendCodePriceSmartErrorException],
  [500, exceptions.PriceSmartSendCodeZUVIErrorException],
  ...sharedRefusals,
]

const verificationRefusals: Refusals = [
  [general('invalidMembership'), exceptions.PriceSmartCheckCodeErrorInvalidException],
  [502, exceptions.PriceSmartCheckCodePriceSmartErrorException],
  [500, exceptions.PriceSmartCheckCodeZUVIErrorException],
  ...sharedRefusals,
]

export class MembershipLinkingRemoteSource implements IMembershipLinkingRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  async isMembershipValid(linkedId: string): Promise<void> {
    const body = { associate: [linkedId] }
    const read = (json: unknown) => ValidationAnswer.fromJson(json)
    const { result } = await this.#post(
      AppEndpoints.validateMembership,
      body,
      'IS_MEMBERSHIP_VALID',
      validationRefusals,
      read,
    )
    if (!result) throw new exceptions.ValidationMembershipValidationInvalidException()
  }

  async registerMembership(membershipNumber: string, handle: string): Promise<MembershipUserModel> {
    const data = { membership_number: membershipNumber }
    const answer = await this.#onboard(1, handle, data, 'PRICESMART_REGISTER_MEMBERSHIP', registrationRefusals)
    if (answer.result === false) throw new exceptions.PriceSmartRegisterMembershipPriceSmartException()
    const contact = MembershipUserModel.fromJson(answer.provider_response)
    if (contact.email === undefined || contact.phone === undefined) {
      throw new exceptions.PriceSmartRegisterMembershipNoUserInfoException()
    }
    // The club says so where it has no real address.
    return contact.email.toLowerCase().includes('invalid') ? contact.copyWith({ email: undefined }) : contact
  }

  async sendOtp(method: CodeMethod, handle: string): Promise<void> {
    await this.#onboard(2, handle, { method }, 'PRICESMART_SEND_OTP', sendingRefusals)
  }

  async verifyOtp(otp: string, handle: string): Promise<void> {
    await this.#onboard(3, handle, { code: otp }, 'PRICESMART_VERIFY_OTP', verificationRefusals)
  }

  #onboard(step: number, provider: string, data: object, tag: string, refusals: Refusals) {
    const read = (json: unknown): { result?: unknown; provider_response?: unknown } => Object(json)
    return this.#post(AppEndpoints.pricesmartEndpoint, { step, provider, data }, tag, refusals, read)
  }

  #post<Answer>(
    url: string,
    body: object,
    tag: string,
    refusals: Refusals,
    read: (json: unknown) => Answer,
  ): Promise<Answer> {
    return serviceGenericFunction(
      async () => read((await this.httpClient.send({ method: 'POST', url, body })).data),
      tag,
      { exceptionHandler: (error) => refuseBy(refusals, error) },
    )
  }
}

function refuseBy(refusals: Refusals, { response }: HttpRequestError): void {
  const { errorCodes } = Object(response?.data)
  const codes: readonly unknown[] = Array.isArray(errorCodes) ? errorCodes : []
  const refusal = refusals.find(([sign]) =>
    typeof sign === 'number' ? sign === response?.status : sign.every((code) => codes.includes(code)),
  )
  if (refusal) throw new refusal[1]()
}

injector.registerLazySingleton(
  IMembershipLinkingRemoteSource,
  (get) => new MembershipLinkingRemoteSource(get(HttpClient)),
)
