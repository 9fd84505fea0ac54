// Signs of dialogs, notices and empty pages: one object, one colour, its shadow.
import { circle, defs, line, lit, path, put, rect, shadow, svg } from './kit.mjs'
import { words } from './lettering.mjs'

export const amber = ['#F4B740', '#C27A00']
export const pink = ['#ED2E7E', '#B4004E']
export const grey = ['#C3C6D9', '#8A8DA8']
export const green = ['#00BA88', '#007F5C']

const coin = ([colour, deep], inside) => {
  const isCool = colour === grey[0] || colour === green[0]
  return svg(
    200,
    200,
    defs +
      shadow(100, 188, 60, 9) +
      lit(isCool ? 'c' : 'm', circle(100, 94, 82, colour)) +
      circle(100, 94, 63, deep, 'opacity=".35"') +
      lit(isCool ? 'c' : 's', inside),
  )
}
const mark = rect(88, 46, 24, 60, 12, '#fff') + circle(100, 129, 13.5, '#fff')
export const alert = (colours) => coin(colours, mark)
const letterI = circle(100, 59, 13.5, '#fff') + rect(88, 82, 24, 60, 12, '#fff')
export const explain = (colours) => coin(colours, letterI)
export const ask = (colours) => coin(colours, words('?', 'nunito:900', 100, 135, { size: 118 }))
// Light reaches only as far as the fillings of a part; the empty circle makes room for the ends of the line.
export const done = (colours) => coin(colours, circle(100, 94, 60, 'none') + line('M66 97 L90 121 L135 73', '#fff', 22))

const corner = (colour, width) => `stroke="${colour}" stroke-width="${width}" stroke-linejoin="round"`
/** The small warning beside a text, an amount or a card. */
export const warning = ([colour]) =>
  svg(
    100,
    100,
    path('M50 22 L83 78 H17Z', colour, corner(colour, 24)) +
      rect(44, 30, 12, 32, 6, '#fff') +
      circle(50, 75, 7, '#fff'),
  )
export const warningOutline = svg(
  100,
  100,
  path('M50 12 L93 87 H7Z', 'none', corner('#000', 10)) + rect(45, 43, 10, 20, 5, '#000') + circle(50, 72, 5.6, '#000'),
)
/** Turned upside down, its "i" is an exclamation mark. */
export const info = (colour) =>
  svg(
    100,
    100,
    path(
      'M50 0 A50 50 0 0 1 50 100 A50 50 0 0 1 50 0Z M50 20.5 A7.5 7.5 0 0 0 50 35.5 A7.5 7.5 0 0 0 50 20.5Z M43.5 48.5 V73 A6.5 6.5 0 0 0 56.5 73 V48.5 A6.5 6.5 0 0 0 43.5 48.5Z',
      colour,
      'fill-rule="evenodd"',
    ),
  )
/** Hangs on the corner of a white glyph in a coloured header. */
export const badge = svg(
  78,
  78,
  circle(39, 39, 36, amber[0]) + rect(33.5, 18, 11, 25, 5.5, '#fff') + circle(39, 54, 6.2, '#fff'),
)

/** Its middle is 0,0. */
const padlock = put(
  -100,
  -102,
  lit('m', path('M50 110 V72 A50 50 0 0 1 150 72 V110 H128 V72 A28 28 0 0 0 72 72 V110Z', amber[1])) +
    lit('m', rect(34, 84, 132, 98, 30, amber[0])) +
    lit('s', circle(100, 124, 14, '#fff'), rect(93.5, 124, 13, 34, 6.5, '#fff')),
)
export const lock = svg(200, 200, defs + shadow(100, 186, 66, 10) + put(100, 102, padlock))
export const lockGlyph = svg(
  100,
  100,
  path(
    'M30 44 V30 A20 20 0 0 1 70 30 V44 H72 A14 14 0 0 1 86 58 V82 A14 14 0 0 1 72 96 H28 A14 14 0 0 1 14 82 V58 A14 14 0 0 1 28 44Z M40 44 H60 V30 A10 10 0 0 0 40 30Z M50 60 A7 7 0 0 0 46 72.7 V80 A4 4 0 0 0 54 80 V72.7 A7 7 0 0 0 50 60Z',
    '#000',
    'fill-rule="evenodd"',
  ),
)
export const lockBadge = svg(126, 126, defs + circle(63, 63, 63, '#fff') + put(63, 61, padlock, 0.48))
/** The courier's box stays shut for a while. */
export const lockedBox = svg(
  300,
  300,
  defs +
    shadow(150, 256, 128, 16) +
    lit('c', path('M40 94 H260 V226 Q260 254 232 254 H68 Q40 254 40 226Z', '#00C4B3')) +
    lit('c', rect(28, 60, 244, 52, 20, '#00A88E')) +
    put(150, 158, padlock, 0.78),
)

/** A shop with nothing on its shelves yet but a plant. */
const stripes = [0, 1, 2, 3, 4, 5]
  .map((i) => path(`M${50 + i * 50} 62 H${100 + i * 50} V112 a25 25 0 0 1 -50 0Z`, i % 2 ? '#FFFFFF' : '#C3C9DE'))
  .join('')
const leaf = path('M0 0 C-16 -14 -14 -40 0 -54 C14 -40 16 -14 0 0Z', '#33CC99')
const plant =
  lit('s', put(0, -30, leaf, 1, -38), put(0, -30, leaf, 1, 38), put(0, -30, leaf, 1.1)) +
  lit('s', path('M-20 -34 H20 L15 0 H-15Z', '#F4B740'))
export const emptyShop = svg(
  400,
  320,
  defs +
    shadow(200, 300, 168, 16) +
    lit('c', rect(66, 84, 268, 214, 16, '#F1F2F8')) +
    rect(86, 120, 228, 80, 8, '#DDE0EC') +
    rect(86, 212, 228, 64, 8, '#DDE0EC') +
    put(262, 272, plant, 0.68) +
    lit('c', rect(76, 196, 248, 16, 8, '#fff'), rect(76, 272, 248, 16, 8, '#fff')) +
    lit('c', stripes) +
    lit('c', rect(42, 38, 316, 34, 14, '#A0A3BD')),
)

// Drawn 33 degrees clockwise: the app turns it back by 45, so it hangs a little crooked.
export const closed = svg(
  66,
  53,
  `<g transform="rotate(33 33 26.5)">${rect(1, 15.5, 64, 22, 11, '#fff')}${rect(3, 17.5, 60, 18, 9, '#4E4B66')}${words('CERRADO', 'nunito-sans:900', 33, 30.2, { size: 10.6, width: 49 })}</g>`,
)

/** No shop near, no place set. */
const pin = (x, y, scale, colour) =>
  put(
    x,
    y,
    lit('c', path('M0 0 C-16 -34 -46 -56 -46 -92 A46 46 0 0 1 46 -92 C46 -56 16 -34 0 0Z', colour)) +
      circle(0, -92, 18, '#fff'),
    scale,
  )
export const threePins = svg(
  260,
  200,
  defs +
    shadow(64, 178, 34) +
    shadow(196, 178, 34) +
    shadow(130, 188, 50) +
    pin(64, 176, 0.8, '#C9CCDD') +
    pin(196, 176, 0.8, '#C9CCDD') +
    pin(130, 186, 1.24, '#AEB2C8'),
)
