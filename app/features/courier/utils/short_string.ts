const maxLength = 4000

/** A text of the customer, as long as the backend takes it. An emoji at the end is kept whole or left out. */
export function shortString(text = ''): string {
  return text
    .trim()
    .slice(0, maxLength)
    .replace(/[\uD800-\uDBFF]$/, '')
}
