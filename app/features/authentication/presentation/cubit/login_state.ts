/** What was answered, but not as hoped. */
export type LoginRefusal = 'failed' | 'resend_failed' | 'code_refused'

type Status =
  | LoginRefusal
  | 'initial'
  /** A code is asked for, or a new customer signs up. */
  | 'sending'
  | 'code_sent'
  | 'resending'
  | 'code_resent'
  /** An animation covers the screen. It has to go before a refusal is told. */
  | 'checking_code'
  | 'code_checked'
  /** The code was right. Without an account, the sign-up follows. */
  | 'verified'
  | 'new_customer'
  | 'signed_in'
  /** A sign-up that got no answer may have made the account. The next is refused then, whatever the e-mail. */
  | 'sign_up_unanswered'
  | 'perhaps_signed_up'
  | 'email_refused'

/** Where the sign-in stands. While nobody has answered, nothing is known to be wrong. */
export type LoginState = { readonly status: Status } | { readonly status: 'unanswered'; readonly tryAgain: () => void }
