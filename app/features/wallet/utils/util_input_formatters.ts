import { UtilsCardsValidate } from './utils_cards_validate'

const wholeDate = /^\D*(\d\d?)\D*20(\d\d)\D*$/
const isoDate = /^\D*20(\d\d)-(\d\d)\D*$/

/** How the fields of a card write what is typed, pasted or filled in by the phone. */
export const UtilInputFormatters = {
  digits: (text: string, length: number): string => UtilsCardsValidate.getCleanedNumber(text).slice(0, length),

  /** "4815162342004815" becomes "4815  1623  4200  4815". */
  cardNumber: (text: string): string =>
    UtilInputFormatters.digits(text, 16)
      .match(/.{1,4}/g)
      ?.join('  ') ?? '',

  /** "0928" becomes "09/28", and so do "09/2028" and "2028-09". */
  expiryDate: (text: string): string => {
    const short = text
      .replace(wholeDate, (_, month: string, year: string) => month.padStart(2, '0') + year)
      .replace(isoDate, '$2$1')
    return UtilInputFormatters.digits(short, 4).replace(/^(\d\d)(\d)/, '$1/$2')
  },
}
