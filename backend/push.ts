import type { ViteDevServer } from 'vite'
import type { World } from './world.ts'

/** A message as phones get it, and whose it is. */
export interface Push {
  customer: string
  message: Record<string, string>
}

let browsers: ViteDevServer['ws'] | undefined

/** Begins to push to the browsers that `npm start` serves. No other service does. */
export const startPush = ({ ws }: ViteDevServer) => void (browsers = ws)

/** Tests play the messages that they want. */
export function push(world: World, sent: Push) {
  if (!world.name) browsers?.send('push', sent)
}
