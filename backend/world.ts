import type { IncomingHttpHeaders } from 'node:http'

/**
 * Everything that requests can change. People share one world; each browser test has its own, named by the cookie
 * "stand-in", so that tests can run side by side.
 */
export interface World {
  name: string
  /** What tests want done with coming requests. */
  answers: PlayedAnswer[]
  received: ReceivedRequest[]
}

export interface PlayedAnswer {
  /** Part of "METHOD /path". */
  path: string
  /** How many requests it holds for; without it for all. */
  times?: number
  delay?: number
  headers?: Record<string, string>
  /** Answers in place of the route. */
  status?: number
  body?: unknown
}

export interface ReceivedRequest {
  method: string
  path: string
  query: Record<string, string>
  headers: IncomingHttpHeaders
  body: unknown
}

const worlds = new Map<string, World>()

export function findWorld(cookies = ''): World {
  const name = /(?:^|; )stand-in=([^;]+)/.exec(cookies)?.[1] ?? ''
  let world = worlds.get(name)
  if (!world) worlds.set(name, (world = { name, answers: [], received: [] }))
  return world
}

export const resetWorld = ({ name }: World) => worlds.delete(name)

/** A feature's own state, made when a world first needs it. */
export function perWorld<State>(seed: (world: World) => State): (world: World) => State {
  const states = new WeakMap<World, State>()
  return (world) => {
    let state = states.get(world)
    if (state === undefined) states.set(world, (state = seed(world)))
    return state
  }
}
