/**
 * The ring around what has the focus is for those who go about by keys. Browsers also show it to whoever has only typed,
 * once a sheet closes and its button has the focus again.
 */
export function keepRingForKeys(): void {
  const { dataset } = document.documentElement
  const setTouched = (isTouched: boolean) => (dataset['isTouched'] = String(isTouched))
  addEventListener('pointerdown', () => setTouched(true), { capture: true })
  addEventListener('keydown', ({ key }) => /^(Tab|Arrow)/.test(key) && setTouched(false), { capture: true })
}
