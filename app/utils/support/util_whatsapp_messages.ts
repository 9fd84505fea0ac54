import { translate } from '@/app/core/localization/translate'
import { introduce } from './support_greeting'

// How chats with the support begin that are about something certain.

export const getStringForMessageWithUserNameAndErrorCode = (error: string): string =>
  introduce(translate('chat_error', { error }), (name) => translate('chat_error_named', { name, error }))

export const getStringForMessageWithUserNameToPayZuviDebt = (corporateId: string): string =>
  introduce(translate('chat_corporate_debt', { corporateId }), (name) =>
    translate('chat_corporate_debt_named', { name, corporateId }),
  )

export const getStringForMessageWithUserNameCorporate = (): string =>
  introduce(translate('chat_corporate'), (name) => translate('chat_corporate_named', { name }))

export const getStringForMessageWithUserNameForYappyOrder = (): string =>
  introduce(translate('chat_yappy'), (name) => translate('chat_yappy_named', { name }))

export const getMessageYappyOrder = (orderId: string): string =>
  introduce(translate('chat_yappy_refund', { orderId }), (name) =>
    translate('chat_yappy_refund_named', { name, orderId }),
  )

/** The action is what the customer wants to do with a membership, such as "renovar". */
export const getMessageHelpPriceSmart = (action: string): string =>
  introduce(translate('chat_membership', { action }), (name) => translate('chat_membership_named', { name, action }))

export const getStringForMessageToDeleteUser = (): string =>
  introduce(translate('chat_delete_user'), (name) => translate('chat_delete_user_named', { name }))
