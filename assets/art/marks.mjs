// The product's own mark, and those of banks, cards and clubs.
import { circle, line, path, put, rect, svg } from './kit.mjs'
import { glyph, words } from './lettering.mjs'
import { zuviDot, zuviLine } from './zuvi_mark.mjs'

/** The word, on a grid of 4 for each pixel of its smallest use. */
export const zuvi = (colour) =>
  svg(
    117,
    52,
    line('M6.5 7 H26 L6.5 45 H26 M42 7 V32 Q42 45 51.5 45 T61 32 V7 M76 7 L86 45 L96 7 M110 24 V45', colour, 10.5) +
      circle(110, 7.5, 6.6, colour),
  )
/** The Z alone: a way with its end. */
export const zuviMark = (colour) =>
  svg(72, 72, line(zuviLine.path, colour, zuviLine.width) + circle(zuviDot.x, zuviDot.y, zuviDot.radius, colour))

// Marks of others are words and signs of our own that say who is meant.
const card = (body, ground = '#fff') =>
  svg(126, 84, rect(0, 0, 126, 84, 14, '#E2E4EE') + rect(2, 2, 122, 80, 12, ground) + body)
export const visa = card(
  words('VISA', 'nunito-sans:900', 63, 56, {
    size: 40,
    width: 92,
    fill: '#1A3A8F',
    more: 'transform="skewX(-10) translate(8 0)"',
  }),
)
export const mastercard = card(
  circle(47, 42, 23, '#EB2A2A') +
    circle(79, 42, 23, '#F7A021') +
    path('M63 25.5 A23 23 0 0 1 63 58.5 A23 23 0 0 1 63 25.5Z', '#F2641E'),
)
export const bancoGeneral = card(glyph('bank', 63, 42, 52, '#fff'), '#0B6B4F')
export const cardGeneric = card(glyph('credit-card', 63, 42, 56, '#A0A3BD'))
const anyCard =
  rect(0, 0, 126, 84, 14, '#C3C6D9') +
  rect(0, 19, 126, 17, 0, '#A0A3BD') +
  rect(14, 58, 34, 9, 4.5, '#fff') +
  rect(56, 58, 18, 9, 4.5, '#fff')
export const cardWarning = svg(
  105,
  105,
  put(0, 18, anyCard, 0.8) +
    circle(80, 74, 25, '#fff') +
    circle(80, 74, 20, '#F4B740') +
    rect(76.8, 62, 6.4, 14, 3.2, '#fff') +
    circle(80, 82.5, 3.8, '#fff'),
)
export const addCard = svg(90, 90, circle(45, 45, 45, '#6A9EB8') + line('M45 27 V63 M27 45 H63', '#fff', 9))

const yappyTile = (x, y, size) =>
  put(
    x,
    y,
    rect(0, 0, 68, 68, 20, '#0C5FB3') + words('Y', 'fredoka:700', 34, 52, { size: 50, fill: '#FF9B2E' }),
    size / 68,
  )
const yappyWord = (x, y, size) => words('Yappy', 'fredoka:700', x, y, { size, fill: '#0C5FB3', align: 'start' })
export const yappy = svg(252, 70, yappyTile(14, 1, 68) + yappyWord(98, 52, 50))
export const yappySmall = svg(75, 75, yappyTile(12, 12, 51))
export const payWithYappy = svg(
  600,
  144,
  words('Paga con', 'nunito-sans:700', 0, 86, { size: 46, fill: '#6E7191', align: 'start' }) +
    yappyTile(212, 36, 72) +
    yappyWord(300, 90, 54),
)
export const priceSmart = svg(
  350,
  200,
  put(175, 62, circle(0, 0, 58, '#0C4DA2') + glyph('tag', 2, 2, 76, '#fff')) +
    words('Price', 'nunito:900', 14, 184, { size: 62, fill: '#0C4DA2', align: 'start' }) +
    words('Smart', 'nunito:900', 163, 184, { size: 62, fill: '#ED2E7E', align: 'start' }),
)
