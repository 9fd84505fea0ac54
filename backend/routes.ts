import type { Session } from './features/auth.ts'
import type { Filter } from './filter.ts'
import type { World } from './world.ts'

/**
 * One request as a feature reads it. `Body` and `Where` say what the route expects in the JSON or multipart body and in
 * the first alternative of the query parameter "filter".
 */
export interface Request<Body = never, Where = never> {
  world: World
  session: Session
  /** The pieces of the path that the route names with a colon. */
  params: Record<string, string>
  query: URLSearchParams
  filter: Filter
  where: Where
  body: Body
}

/** "METHOD /path/:parameter" and what it answers: JSON, or nothing for an empty body with status 204. */
export type Routes = Record<string, (request: Request) => unknown>

export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: unknown,
  ) {
    super(`Refused with ${status}`)
  }
}

/** Ends the connection without an answer. */
export class BrokenConnection extends Error {}

export function refuse(status: number, body: object): never {
  throw new Refusal(status, body)
}

/** Gives the answer of the route that fits, with the parameters of its path. */
export function findRoute(routes: Routes, method: string, path: string) {
  const exact = routes[`${method} ${path}`]
  if (exact) return { answer: exact, params: {} }
  const pieces = path.split('/')
  for (const [route, answer] of Object.entries(routes)) {
    const [routeMethod, routePath = ''] = route.split(' ')
    const routePieces = routePath.split('/')
    if (routeMethod !== method || routePieces.length !== pieces.length) continue
    if (!routePieces.every((piece, index) => piece.startsWith(':') || piece === pieces[index])) continue
    const parameters = routePieces.flatMap((piece, index) =>
      piece.startsWith(':') ? [[piece.slice(1), decodeURIComponent(pieces[index] ?? '')]] : [],
    )
    return { answer, params: Object.fromEntries(parameters) as Record<string, string> }
  }
  return undefined
}
