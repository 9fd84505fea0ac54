import { record } from '@/app/core/model/value'
import type { EnumLoginType } from '../../enums/enum_login_type'

/** What the customer has typed to sign in or up, and what of it is wrong. */
export class ValueTypesState extends record<{
  phone: string
  phoneError: boolean
  firstName: string
  lastName: string
  email: string
  nameError: boolean
  lastNameError: boolean
  emailError: boolean
  /** How the customer wants the code. */
  selectedOTPtype?: EnumLoginType
}>() {}
