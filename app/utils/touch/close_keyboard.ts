/** Other things keep the focus: who can't see the screen would be back at its start. */
export function closeKeyboard(): void {
  const focused = document.activeElement
  if (focused instanceof HTMLInputElement || focused instanceof HTMLTextAreaElement) focused.blur()
}
