import { useEffect, useState } from 'react'
import { unreadMs, type StackEntry } from './page_stack'

/** The second tap of a hasty finger is not meant for what its first has opened or uncovered. */
const hastyMs = 300

/** Whoever has gone on tapping for so long wants an answer to count. */
const longestMs = 2000

/** Whether what lies on top has been there long enough to be touched. */
export function useIsSettled(entries: readonly StackEntry[]): boolean {
  const top = entries.findLast(({ kind }) => kind !== 'bar')
  const [arrival, setArrival] = useState({ top, ms: hastyMs })
  if (top !== arrival.top) setArrival({ top, ms: isUnread(top, arrival.top, entries) ? unreadMs : hastyMs })
  return useHasStood(arrival, arrival.ms, arrival, longestMs)
}

/**
 * Whether this has been there for a while. Where it has to be read first, that is since the last tap, or for the
 * longest time. Nothing has stood when its view appears, unless the view says so.
 */
export function useHasStood(subject: unknown, ms = unreadMs, atFirst?: unknown, longestMs = Infinity): boolean {
  const [stood, setStood] = useState(atFirst)
  useEffect(() => {
    let timer = 0
    const latest = performance.now() + longestMs
    const rest = () => {
      clearTimeout(timer)
      timer = window.setTimeout(() => setStood(subject), Math.min(ms, latest - performance.now()))
    }
    rest()
    if (ms === unreadMs) addEventListener('pointerdown', rest)
    return () => {
      clearTimeout(timer)
      removeEventListener('pointerdown', rest)
    }
  }, [subject, ms, longestMs])
  return stood === subject
}

/** Whether it is a question, or has just taken the place of what the customer was dealing with, be it as a sheet. */
function isUnread(top: StackEntry | undefined, last: StackEntry | undefined, entries: readonly StackEntry[]): boolean {
  if (!top || !last) return false
  const isSheet = top.kind === 'sheet' && !top.isHarmless
  const hasTakenPlace = top.key > last.key && (isSheet || !entries.includes(last))
  return top.kind === 'dialog' || hasTakenPlace || last.isGate === true
}
