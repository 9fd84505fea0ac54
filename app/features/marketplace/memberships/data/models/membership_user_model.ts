import { model } from '@/app/core/model/model'
import { optional, text } from '@/app/core/model/readers'

/** Where the club can send a code to whoever holds a membership, half hidden. */
export class MembershipUserModel extends model({
  email: ['email', optional(text)],
  phone: ['phone', optional(text)],
}) {}
