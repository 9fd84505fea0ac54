import { model } from '@/app/core/model/model'
import { optional, text } from '@/app/core/model/readers'
import { CustomerUserModel } from './customer_user_model'

export class TokenModel extends model({
  jwt: ['jwt', text, 'secret'],
  refreshToken: ['refresh_token', text, 'secret'],
}) {}

/** What signing in and refreshing the token give. */
export class UserSessionModel extends model({
  jwToken: ['jw_token', optional(TokenModel)],
  customerUser: ['customer_user', optional(CustomerUserModel)],
}) {}
