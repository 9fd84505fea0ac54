import { useEffect, useState } from 'react'
import { afterLastTap, hasty } from '@/app/utils/touch/after_last_tap'
import { unreadMs, type StackEntry } from './page_stack'

/** Whoever has gone on tapping for so long wants an answer to count. */
const unread = { restMs: unreadMs, longestMs: 2000 }

/** Whether what lies on top has been there long enough to be touched. */
export function useIsSettled(entries: readonly StackEntry[]): boolean {
  const top = entries.findLast(({ kind }) => kind !== 'bar')
  // What the app begins with is there already.
  const [arrival, setArrival] = useState<{ top?: StackEntry; calm?: typeof hasty }>({ top })
  if (top !== arrival.top) setArrival({ top, calm: isUnread(top, arrival.top, entries) ? unread : hasty })
  const [settled, setSettled] = useState<typeof arrival | undefined>(arrival)
  useEffect(() => {
    if (!arrival.calm) return
    const { restMs, longestMs } = arrival.calm
    return afterLastTap(restMs, (isResting) => setSettled(isResting ? arrival : undefined), longestMs)
  }, [arrival])
  return settled === arrival
}

/** Whether customers could read this: it has been in sight for a moment, and they have tapped nothing since. */
export function useIsRead(subject: unknown): boolean {
  const [read, setRead] = useState<unknown>()
  useEffect(() => afterLastTap(unreadMs, (isResting) => setRead(isResting ? subject : undefined)), [subject])
  return read === subject
}

/** Whether it is a question, or has just taken the place of what the customer was dealing with, be it as a sheet. */
function isUnread(top: StackEntry | undefined, last: StackEntry | undefined, entries: readonly StackEntry[]): boolean {
  if (!top || !last) return false
  const hasTakenPlace = top.key > last.key && (top.kind === 'sheet' || !entries.includes(last))
  return top.kind === 'dialog' || (hasTakenPlace && !top.isHarmless) || last.isGate === true
}
