import severalStops from '@/assets/images/pins/pin-a-2.png'

const pictures = import.meta.glob<string>('@/assets/images/pins/pin*-?.png', { eager: true, import: 'default' })
const pictureOf = (name: string) => pictures[`/assets/images/pins/${name}.png`]

/** Marks a place at which a way stops more than once. */
export const severalStopsPin = severalStops

/** The pin of a stop, with its letter or a tick. There are seven. */
export const pinOf = (index: number, isDone = false): string | undefined =>
  pictureOf(`${isDone ? 'pincheck' : 'pin'}-${'abcdefg'[index]}`)
