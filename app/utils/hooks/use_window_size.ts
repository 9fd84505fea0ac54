import { useSyncExternalStore } from 'react'

interface WindowSize {
  readonly width: number
  readonly height: number
}

let known: WindowSize | undefined
globalThis.window?.addEventListener('resize', () => (known = undefined))

/** In px. To tell it, the browser lays out whatever has just changed, so it is asked only once for each size. */
export const windowSize = (): WindowSize => (known ??= { width: innerWidth, height: innerHeight })

export const useWindowSize = () => useSyncExternalStore(listenToResize, windowSize)

function listenToResize(onResize: () => void): () => void {
  addEventListener('resize', onResize)
  return () => removeEventListener('resize', onResize)
}
