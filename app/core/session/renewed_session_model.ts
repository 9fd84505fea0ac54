import { model } from '@/app/core/model/model'
import { optional, refuse, text, type Reader } from '@/app/core/model/readers'

/** An empty text is no token, and one with a blank or a line break can't be sent. */
const token: Reader<string> = (json) => (/^[!-~]+$/.test(text(json)) ? text(json) : refuse('token', json))

export class TokenModel extends model({
  jwt: ['jwt', token, 'secret'],
  refreshToken: ['refresh_token', token, 'secret'],
}) {}

/** What refreshing the token gives. The customer stands there, too, and may be odd: that must not cost the tokens. */
export class RenewedSessionModel extends model({ jwToken: ['jw_token', optional(TokenModel)] }) {}
