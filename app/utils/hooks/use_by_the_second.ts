import { useSyncExternalStore } from 'react'

/** What is read from the phone's clock, drawn again when it changes. The clock goes on also while the app sleeps. */
export const useByTheSecond = <T>(read: () => T): T => useSyncExternalStore(everySecond, read)

/** The seconds until a moment, below 0 once it is over. */
export const useSecondsUntil = (moment: number): number => useByTheSecond(() => Math.ceil((moment - Date.now()) / 1000))

function everySecond(look: () => void): () => void {
  const timer = setInterval(look, 1000)
  return () => clearInterval(timer)
}
