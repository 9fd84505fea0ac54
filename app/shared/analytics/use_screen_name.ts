import { useEffect } from 'react'
import { ZuviAnalytics, type ScreenName } from './zuvi_analytics'

/** Counts that this page was opened. */
export function useScreenName(name: ScreenName): void {
  useEffect(() => new ZuviAnalytics().logScreenName(name), [name])
}
