/**
 * Writes the digits of a field as `format` wants them and gives the text. The caret stays behind the digit that it stood
 * behind, whatever has been put between them.
 */
export function writeFormatted(input: HTMLInputElement, format: (text: string) => string): string {
  const { value, selectionStart } = input
  const text = format(value)
  if (text === value) return text

  let digitsBefore = value.slice(0, selectionStart ?? value.length).replaceAll(/\D/g, '').length
  let caret = 0
  while (digitsBefore > 0 && caret < text.length) if (/\d/.test(text[caret++]!)) digitsBefore--
  input.value = text
  input.setSelectionRange(caret, caret)
  return text
}
