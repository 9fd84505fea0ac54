/** What the customer is typing in. */
export function findFieldInUse(): HTMLInputElement | HTMLTextAreaElement | undefined {
  const focused = document.activeElement
  return focused instanceof HTMLInputElement || focused instanceof HTMLTextAreaElement ? focused : undefined
}

/** Other things keep the focus: who can't see the screen would be back at its start. */
export function closeKeyboard(): void {
  findFieldInUse()?.blur()
}
