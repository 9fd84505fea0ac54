/**
 * A colour of the backend, such as "#0066cc" or, with its opacity first, "#800066CC", as styles take it. The same colour
 * always gives the same text, so colours can be compared.
 */
export function HexColor(text: string): string {
  const digits = text.toUpperCase().replaceAll('#', '')
  if (!/^[0-9A-F]+$/.test(digits)) throw new SyntaxError(`Not a colour: ${text}`)
  const argb = (digits.length === 6 ? `FF${digits}` : digits).padStart(8, '0')
  const opacity = argb.slice(0, 2)
  return `#${argb.slice(2)}${opacity === 'FF' ? '' : opacity}`
}

/** The colour as one whole number, the way the phone stores it. */
export function argbOf(color: string): number {
  const [digits, opacity = 'FF'] = color.slice(1).match(/^.{6}|..$/g) ?? []
  return Number.parseInt(`${opacity}${digits}`, 16)
}
