import { record } from '@/app/core/model/value'
import type { MembershipUserModel } from '../../data/models/membership_user_model'
import type { CodeMethod } from '../../data/sources/membership_linking_remote_source'

/** "bought" is where buying a membership ends. */
export type LinkingStep = 'welcome' | 'bought' | 'number' | 'contact' | 'code' | 'done'

interface Fields {
  step: LinkingStep
  /** The backend is being asked. */
  isWorking: boolean
  /** As typed, like the code. */
  membership: string
  otp: string
  /** Where the club can send the code to, and which of these was chosen. */
  userInfo?: MembershipUserModel
  method?: CodeMethod
  /** How often the customer went back for another code. */
  resendCount: number
}

/** How far a customer is with linking a membership. */
export class MembershipCreationState extends record<Fields>() {
  static readonly initial = new MembershipCreationState({
    step: 'welcome',
    isWorking: false,
    membership: '',
    otp: '',
    resendCount: 0,
  })
}

/** How long an input may be, and whether it takes digits alone. */
interface InputRule {
  readonly min: number
  readonly max: number
  readonly isNumeric: boolean
}

/** What counts of a number that was typed with blanks or dashes. */
export const getCleaned = (text: string, { isNumeric }: Pick<InputRule, 'isNumeric'>): string =>
  text.replace(isNumeric ? /[^0-9]/g : /[^a-zA-Z0-9]/g, '')

export function isValidInput(text: string, { min, max, isNumeric }: InputRule): boolean {
  return text !== '' && text.length >= min && text.length <= max && text === getCleaned(text, { isNumeric })
}
