/** The number that a text such as "10" holds, if it holds nothing else. */
export function wholeNumberOf(text = ''): number | undefined {
  return /^\s*[+-]?\d+\s*$/.test(text) ? Number(text) : undefined
}
