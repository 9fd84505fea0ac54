import { expireTokens, pendingCode } from './features/auth.ts'
import type { Request, Routes } from './routes.ts'
import { emit } from './socket.ts'
import { resetWorld, type AnswerOrder } from './world.ts'

/** How tests steer the stand-in; `e2e/stand_in.ts` is their side of it. */
export const control: Routes = {
  'POST /stand-in/answer': ({ world, body }: Request<AnswerOrder>) => void world.orders.unshift(body),

  'POST /stand-in/emit': ({ world, body }: Request<{ event: string; payload: unknown; room?: string }>) =>
    emit(world, body.event, body.payload, body.room),

  'POST /stand-in/expire': ({ world }) => expireTokens(world),

  'POST /stand-in/reset': ({ world }) => void resetWorld(world),

  'GET /stand-in/requests': ({ world }) => world.received,

  'GET /stand-in/code': ({ world }) => pendingCode(world),
}
