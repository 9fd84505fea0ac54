/** Calls back once nobody has tapped for so long, at the latest after `longestMs`. Gives what calls it off. */
export function afterLastTap(ms: number, callBack: () => void, longestMs = Infinity): () => void {
  const latest = performance.now() + longestMs
  let timer = 0
  const stop = () => {
    clearTimeout(timer)
    removeEventListener('pointerdown', rest)
  }
  const rest = () => {
    clearTimeout(timer)
    const end = () => {
      stop()
      callBack()
    }
    timer = window.setTimeout(end, Math.min(ms, latest - performance.now()))
  }
  addEventListener('pointerdown', rest)
  rest()
  return stop
}
