import { model } from '@/app/core/model/model'
import { optional } from '@/app/core/model/readers'
import { TokenModel } from '@/app/core/session/renewed_session_model'
import { CustomerUserModel } from '@/app/features/profile/data/models/customer_user_model'

/** What signing in gives. */
export class UserSessionModel extends model({
  jwToken: ['jw_token', optional(TokenModel)],
  customerUser: ['customer_user', optional(CustomerUserModel)],
}) {}
