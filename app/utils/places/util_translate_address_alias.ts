const names = new Map([
  ['home', 'Casa'],
  ['work', 'Trabajo'],
])

/** The name of a favourite address; the two that everybody has are stored in English. */
export function utilTranslateAddressAlias(alias: string): string {
  return names.get(alias.toLowerCase()) ?? alias
}
