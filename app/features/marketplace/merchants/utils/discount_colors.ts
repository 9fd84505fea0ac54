/** The colours of promotions, by business colour. */
const colors: Readonly<Record<string, { text: string; background: string }>> = {
  '#0066CC': { text: '#0066CC', background: '#D9ECFF' },
  '#00C2FF': { text: '#0078AA', background: '#DEF4FF' },
  '#33CC99': { text: '#008364', background: '#D2F9E6' },
}

const faded = (color: string) => `rgb(from ${color} r g b / 30%)`

export const getDiscountTextColor = (color: string): string => colors[color]?.text ?? faded(color)
export const getDiscountBackgroundColor = (color: string): string => colors[color]?.background ?? faded(color)
