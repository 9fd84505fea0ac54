/** The name of a saved address. Older ones of home and work carry their English kind. */
export function utilTranslateAddressAlias(alias: string): string {
  const translations = new Map([
    ['home', 'Casa'],
    ['work', 'Trabajo'],
  ])
  return translations.get(alias.toLowerCase()) ?? alias
}
