import { translate } from '@/app/core/localization/translate'

// The points of a courier's route are lettered a, b, c and so on.

/** "A" for the first. */
export const letterOfStop = (index: number): string => 'ABCDEFGH'[index] ?? 'A'

export const nameOfStop = (index: number): string => translate('stop_name', { letter: letterOfStop(index) })

export function utilStepMapTitle(letter: string): string {
  return letter.toLowerCase() === 'a'
    ? translate('find_first_point')
    : translate('find_point', { letter: letter.toUpperCase() })
}

const colors = ['#0ECBCC', '#0066CC', '#FEB272', '#597E95', '#02C1FE', '#F4B740', '#33CC99']

export function utilStepColor(letter: string): string {
  return colors['abcdefg'.indexOf(letter.toLowerCase())] ?? colors[0]!
}
