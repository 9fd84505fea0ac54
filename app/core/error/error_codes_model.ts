import { model } from '@/app/core/model/model'
import { listOf, memberOf, optional, text } from '@/app/core/model/readers'

export enum EnumModalType {
  modalA = 'modalA',
  modalB = 'modalB',
  generic = 'generic',
}

/** What the button of a dialog does. */
export enum ModalButtonType {
  close = 'close',
  contactZuvi = 'contactZuvi',
  payDebt = 'payDebt',
  createOrder = 'createOrder',
  createOrderForceUpdate = 'createOrderForceUpdate',
  redirectToCart = 'redirectToCart',
  returnToCart = 'returnToCart',
  redirectToMerchant = 'redirectToMerchant',
  redirectToHome = 'redirectToHome',
  redirectToBusinessType = 'redirectToBusinessType',
  refreshCheckout = 'refreshCheckout',
  generic = 'generic',
}

const getModalButtonTypeFromJson = memberOf(ModalButtonType, ModalButtonType.generic)

function getEnumModalTypeFromJson(json: unknown): EnumModalType {
  if (json === 'modal_a') return EnumModalType.modalA
  return json === 'modal_b' ? EnumModalType.modalB : EnumModalType.generic
}

export class ButtonModel extends model({
  text: ['text', optional(text)],
  type: ['type', (json) => getModalButtonTypeFromJson(text(json))],
}) {}

/** The dialog that explains an error code of the backend. */
export class ErrorCodesModel extends model({
  codeName: ['code_name', optional(text)],
  title: ['title', optional(text)],
  content: ['content', optional(text)],
  buttons: ['buttons', optional(listOf(ButtonModel))],
  modalUi: ['modal_ui', optional(text)],
  messages: ['messages', optional(text)],
  errorCodes: ['error_codes', optional(listOf(text))],
  modalType: ['modal_type', getEnumModalTypeFromJson],
}) {}
