/** Whoever calls while a call is running gets the outcome of that one. */
export function shareRunning<T, Arguments extends unknown[]>(
  call: (...about: Arguments) => Promise<T>,
): (...about: Arguments) => Promise<T> {
  let running: Promise<T> | undefined
  return (...about) => (running ??= call(...about).finally(() => (running = undefined)))
}
