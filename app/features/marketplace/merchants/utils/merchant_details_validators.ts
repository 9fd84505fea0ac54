interface Item {
  readonly name: string
  readonly description: string
}

/** How customers' words are compared with those of a catalogue: without regard to case, accents and outer blanks. */
export const MerchantDetailsValidators = {
  removeAccents: (text: string): string =>
    text.toLowerCase().replaceAll(/[àáâãäåèéêëìíîïòóôõöùúûüñ]/g, (letter) => letter.normalize('NFD')[0]!),

  wordsContainsQueryNoAccents: (query: string, text: string): boolean =>
    MerchantDetailsValidators.removeAccents(text.trim()).includes(
      MerchantDetailsValidators.removeAccents(query.trim()),
    ),

  trimmedInputIsGreaterThanOne: (text: string): boolean => text.trim().length > 1,

  itemNameOrDescriptionMatchInput: (query: string, { name, description }: Item): boolean =>
    [name, description].some((text) => MerchantDetailsValidators.wordsContainsQueryNoAccents(query, text)),

  anyItemNameOrDescriptionMatchInput: (query: string, items: readonly Item[]): boolean =>
    items.some((item) => MerchantDetailsValidators.itemNameOrDescriptionMatchInput(query, item)),
}
