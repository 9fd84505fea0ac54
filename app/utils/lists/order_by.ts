export type Order<T> = (a: T, b: T) => number

/** Sorts entries by a value of theirs, texts by plain code. */
export function orderBy<T>(valueOf: (entry: T) => string | number): Order<T> {
  return (a, b) => (valueOf(a) < valueOf(b) ? -1 : Number(valueOf(a) > valueOf(b)))
}
