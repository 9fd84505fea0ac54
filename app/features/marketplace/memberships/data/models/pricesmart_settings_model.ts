import { model } from '@/app/core/model/model'
import { number, optional, readableOf, type Reader, text } from '@/app/core/model/readers'

// Whoever keeps this document writes some numbers and switches in either form. What is neither reads as absent.
const tolerantInteger: Reader<number | undefined> = (json) => {
  if (typeof json === 'boolean') return Number(json)
  return Number.isInteger(json) ? (json as number) : undefined
}
const tolerantBoolean: Reader<boolean | undefined> = (json) => {
  if (typeof json === 'boolean') return json
  return json === 0 || json === 1 ? json === 1 : undefined
}

/** Where a tap on the telephone number of PriceSmart leads. */
export enum ContactPricesmartAction {
  call = 'call',
  whatsapp = 'whatsapp',
}

export function getContactPricesmartAction(json: unknown): ContactPricesmartAction | undefined {
  if (typeof json !== 'string') return undefined
  return json === 'whatsapp' ? ContactPricesmartAction.whatsapp : ContactPricesmartAction.call
}

export class Offer extends model({
  active: ['active', tolerantBoolean],
  quantity: ['quantity', optional(text)],
}) {}

export class Conditions extends model({
  membershipType: ['membership_type', optional(text)],
  description: ['description', optional(text)],
  offerConditions: ['offer_conditions', optional(text)],
}) {}

/** How long an input may be, and whether it takes digits alone. */
export class TextInput extends model({
  min: ['min', tolerantInteger],
  max: ['max', tolerantInteger],
  isNumeric: ['is_numeric', tolerantBoolean],
}) {}

export class Inputs extends model({ verificationCode: ['verification_code', optional(TextInput)] }) {}

/** The offer to buy a membership or to renew it. */
export class Landing extends model({
  annualPrice: ['annual_price', optional(number)],
  offer: ['offer', optional(Offer)],
  text1: ['text_1', optional(text)],
  text2: ['text_2', optional(text)],
  /** HTML. */
  text3: ['text_3', optional(text)],
  text4: ['text_4', optional(text)],
  textMembershipRequired: ['text_membership_required', optional(text)],
  conditions: ['conditions', optional(Conditions)],
  textBuyMembership: ['text_buy_membership', optional(text)],
  urlBuyMembership: ['url_buy_membership', optional(text)],
  urlRenewMembership: ['url_renew_membership', optional(text)],
  urlContactPricesmart: ['url_contact_pricesmart', optional(text)],
  /** The pages that a finished and an abandoned payment end on. */
  urlSuccessDiamond: ['url_success_diamond', optional(text)],
  urlErrorDiamond: ['url_error_diamond', optional(text)],
  inputs: ['inputs', optional(Inputs)],
}) {}

export class MessagePricesmart extends model({
  key: ['key', optional(text)],
  title: ['title', optional(text)],
  description: ['description', optional(text)],
  titleRetry: ['title_retry', optional(text)],
  descriptionRetry: ['description_retry', optional(text)],
}) {}

/** After how many failures the customer may go on without a linked membership. */
export class RetryModel extends model({
  totalRetry: ['total_retry', tolerantInteger],
  timeoutRetry: ['timeout_retry', tolerantInteger],
}) {}

export class MembershipNumber extends model({
  textInput: ['text_input', optional(text)],
  textPlaceholder: ['text_placeholder', optional(text)],
  textError1: ['text_error1', optional(text)],
  min: ['min', tolerantInteger],
  max: ['max', tolerantInteger],
  isNumeric: ['is_numeric', tolerantBoolean],
}) {}

export class LinkMembershipInputs extends model({
  membershipNumber: ['membership_number', optional(MembershipNumber)],
}) {}

export class LinkMembership extends model({
  textTitle: ['text_title', optional(text)],
  textBody: ['text_body', optional(text)],
  inputs: ['inputs', optional(LinkMembershipInputs)],
}) {}

/** The message has "{phone}" where the telephone number goes. */
export class CommonPricesmart extends model({
  contactPricesmartMessage: ['contact_pricesmart_message', optional(text)],
  contactPricesmartPhone: ['contact_pricesmart_phone', optional(text)],
  contactPricesmartAction: ['contact_pricesmart_action', getContactPricesmartAction],
}) {}

/** The texts, links and limits of everything about PriceSmart memberships. */
export class PricesmartSettingsModel extends model({
  landing: ['landing', optional(Landing)],
  messages: ['messages', optional(readableOf(MessagePricesmart))],
  retry: ['retry', optional(RetryModel)],
  linkMembership: ['link_membership', optional(LinkMembership)],
  common: ['common', optional(CommonPricesmart)],
}) {}
