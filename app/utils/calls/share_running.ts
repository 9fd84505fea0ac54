/** Whoever calls while a call is running gets the outcome of that one. */
export function shareRunning<T>(call: () => Promise<T>): () => Promise<T> {
  let running: Promise<T> | undefined
  return () => (running ??= call().finally(() => (running = undefined)))
}
