import { model } from '@/app/core/model/model'
import { text } from '@/app/core/model/readers'

export class SignupRequestModel extends model({
  /** The token of the sign-in that proved the phone number. */
  prevToken: ['prev_token', text, 'secret'],
  signupType: ['signup_type', text],
  firstName: ['first_name', text],
  lastName: ['last_name', text],
  email: ['email', text],
  phone: ['phone', text],
}) {}
