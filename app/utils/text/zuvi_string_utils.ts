export class ZuviStringUtils {
  /** "super_y_farmacias" for "Super y Farmacias" */
  static keyOf(name: string): string {
    return ZuviStringUtils.removeSpaces(ZuviStringUtils.camelCaseToLowerUnderscore(name.toLowerCase()))
  }

  static removeSpaces(text: string): string {
    return text.replaceAll(' ', '')
  }

  /** Puts "_" before every capital, digit, sign and blank but the first character, and makes all lower case. */
  static camelCaseToLowerUnderscore(text: string): string {
    return Array.from(text, (character, index) => {
      const begins = index > 0 && character !== '_' && character === character.toUpperCase()
      return (begins ? '_' : '') + character.toLowerCase()
    }).join('')
  }
}
