import type { UserSessionModel } from '@/app/core/session/user_session_model'

export class LoginStateInitial {}

/** Nobody has answered, so nothing is known to be wrong. */
export class LoginStateErrorConnection {
  constructor(readonly tryAgain: () => void) {}
}

// Asking for a code, or signing up

export class LoginStateLoadingRegister {}
/** A code is on its way. */
export class LoginStateLoaded {}
export class LoginStateError {}
export class LoginStateErrorSignUpWithOtp {}

// Asking for another code

export class LoginStateLoadingResend {}
export class LoginStateErrorOtpResend {}

// Checking the code

export class LoginStateLoading {}
/** The animation that covers the screen has to go, before an error is told. */
export class LoginStateCloseLottie {}
export class LoginStateErrorOtp {}

/** The code was right, or another one was sent. A session without a token belongs to a new customer. */
export class LoginStateVerifyOtp {
  constructor(
    readonly isVerified: boolean,
    readonly userSession?: UserSessionModel,
  ) {}
}

/** The customer is signed in. */
export class LoginStateComplete {}

export type LoginState =
  | LoginStateInitial
  | LoginStateErrorConnection
  | LoginStateLoadingRegister
  | LoginStateLoaded
  | LoginStateError
  | LoginStateErrorSignUpWithOtp
  | LoginStateLoadingResend
  | LoginStateErrorOtpResend
  | LoginStateLoading
  | LoginStateCloseLottie
  | LoginStateErrorOtp
  | LoginStateVerifyOtp
  | LoginStateComplete
