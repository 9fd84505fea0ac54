/** Has screen readers say what others see happen. */
export function sayAloud(text: string): void {
  const place = document.getElementById('aloud')
  place?.replaceChildren(text)
  // Nobody should come upon it later.
  setTimeout(() => place?.replaceChildren(), 3000)
}
