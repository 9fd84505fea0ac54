// What couriers and customers take photos of (260 x 220), and the couriers themselves.
import { circle, defs, line, lit, path, put, rect, shadow, svg } from '../kit.mjs'
import { zuviMark } from '../marks.mjs'
import { rider } from '../pins.mjs'

const scene = (...parts) => svg(260, 220, defs + parts.join(''))

/** A closed paper bag, 120 wide, standing on 0,0. The slip tells whose it is. */
const bag =
  lit('m', path('M-58 -118 L-50 0 H50 L58 -118Z', '#DDA873')) +
  path('M-58 -118 H58 L56 -92 H-56Z', '#C58F5B') +
  lit('s', rect(-17, -128, 34, 46, 3, '#fff')) +
  line('M-9 -112 H9 M-9 -102 H9 M-9 -92 H2', '#C3C6D9', 3) +
  put(-19, -72, zuviMark('#0B8E84'), 0.52)

const cup =
  lit(
    's',
    path('M-19 -62 L-14 0 H14 L19 -62Z', '#fff'),
    path('M-17 -44 L-15 -14 H15 L17 -44Z', '#F79A2E'),
    rect(-22, -70, 44, 11, 5, '#4E4B66'),
  ) + line('M5 -70 L12 -98', '#EA4B35', 6)

/** A cloth bag with a knot, 130 wide, standing on 0,0. */
const laundry =
  lit('m', path('M-64 -18 C-76 -76 -34 -104 -12 -112 H12 C34 -104 76 -76 64 -18 C58 2 -58 2 -64 -18Z', '#2C8BEB')) +
  line('M-34 -72 C-44 -52 -42 -30 -36 -16 M30 -76 C42 -56 42 -34 36 -16', '#1D6FC4', 5) +
  lit('s', path('M-12 -112 C-30 -130 -30 -142 -22 -148 L0 -128 L22 -148 C30 -142 30 -130 12 -112Z', '#5CA8F2')) +
  lit('s', rect(-17, -119, 34, 13, 6, '#FFC83A'))

const envelope =
  lit('m', rect(-78, -96, 156, 96, 8, '#F3D9A4')) +
  line('M-74 -90 L0 -36 L74 -90', '#D9B36E', 5) +
  lit('s', circle(0, -38, 15, '#EA4B35'))

const door = (mat, ...things) =>
  scene(
    rect(0, 0, 260, 220, 0, '#F1E4D2'),
    rect(0, 172, 260, 48, 0, '#C9B8A4'),
    rect(64, 0, 134, 172, 0, '#fff'),
    lit('m', rect(74, -20, 114, 192, 4, '#2F6F86')),
    rect(90, 8, 82, 56, 5, '#255A6D'),
    rect(90, 82, 82, 68, 5, '#255A6D'),
    lit('s', circle(174, 84, 6.5, '#FFC83A')),
    path('M52 178 H210 L232 210 H30Z', mat),
    shadow(130, 200, 66, 9),
    ...things,
  )

const table = (...things) =>
  scene(
    rect(0, 0, 260, 220, 0, '#DCE6F2'),
    rect(0, 150, 260, 70, 0, '#C88A54'),
    rect(0, 150, 260, 8, 0, '#DDA873'),
    shadow(130, 196, 80, 11),
    ...things,
  )

export const photos = {
  mostrador: scene(
    rect(0, 0, 260, 220, 0, '#BFD9D3'),
    rect(0, 34, 260, 9, 0, '#8FB5AD'),
    lit(
      's',
      rect(22, 2, 26, 32, 5, '#EA4B35'),
      rect(56, 8, 22, 26, 5, '#FFC83A'),
      rect(196, 4, 24, 30, 5, '#0066CC'),
      rect(226, 10, 20, 24, 5, '#fff'),
    ),
    rect(0, 158, 260, 62, 0, '#B57B4A'),
    rect(0, 158, 260, 9, 0, '#CE9462'),
    shadow(120, 194, 84, 11),
    shadow(206, 198, 34, 6),
    put(116, 192, bag, 1.08),
    put(206, 197, cup),
  ),
  puerta: door('#7A5A48', put(130, 198, bag, 0.82)),
  'puerta-ropa': door('#5C7A48', put(130, 200, laundry, 0.8)),
  'puerta-sobre': door('#48607A', put(130, 200, envelope, 0.7)),
  ropa: table(put(130, 194, laundry)),
  sobre: table(put(130, 190, envelope)),
}

/** Key, jacket, helmet. */
export const couriers = [
  ['eliecer', '#00C4B3', '#FFC83A'],
  ['yadira', '#0066CC', '#FF8A5C'],
  ['keyla', '#EA4B35', '#B35C9A'],
  ['ricardo', '#4F9E3A', '#33B8E8'],
].map(([key, jacket, helmet]) => [key, rider(jacket, helmet)])
