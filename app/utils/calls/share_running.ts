/** Whoever calls while a call is running gets the outcome of that one, until it is dropped. */
export function shareRunning<T, Arguments extends unknown[]>(call: (...about: Arguments) => Promise<T>) {
  let running: Promise<T> | undefined
  const share = (...about: Arguments): Promise<T> => {
    if (running) return running
    const own = call(...about).finally(() => {
      if (running === own) running = undefined
    })
    return (running = own)
  }
  return Object.assign(share, { drop: () => void (running = undefined) })
}
