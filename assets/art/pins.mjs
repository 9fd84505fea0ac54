// The pins of a route and the courier who follows it. A pin's tip is the middle of its lower edge; the courier is centred.
import { circle, defs, line, lit, path, put, rect, svg } from './kit.mjs'
import { glyph, words } from './lettering.mjs'

const ink = '#4E4B66'
const edge = '#B9BDD0'
const shine = path(
  'M17 56 A44 44 0 0 1 58 16',
  'none',
  'stroke="#fff" stroke-opacity=".45" stroke-width="6" stroke-linecap="round"',
)
const pin = (colour, inside) =>
  svg(
    120,
    150,
    path('M60 150 C51 126 0 107 0 60 A60 60 0 0 1 120 60 C120 107 69 126 60 150Z', edge) +
      path('M60 146 C51 123 2 105 2 60 A58 58 0 0 1 118 60 C118 105 69 123 60 146Z', '#fff') +
      path('M60 140 C52 121 8 103 8 60 A52 52 0 0 1 112 60 C112 103 68 121 60 140Z', colour) +
      shine +
      inside,
  )

export const stop = (letter, colour) =>
  pin(colour, circle(60, 60, 35, '#fff') + words(letter.toUpperCase(), 'nunito:900', 60, 79, { size: 54, fill: ink }))
export const stopDone = (colour) => pin(colour, circle(60, 60, 35, ink) + line('M45 61 L56 72 L76 50', '#fff', 11))
export const severalStops = (colour) =>
  pin(
    colour,
    circle(60, 60, 35, '#fff') + circle(43, 60, 7.5, ink) + circle(60, 60, 7.5, ink) + circle(77, 60, 7.5, ink),
  )
export const place = pin('#00C4B3', circle(60, 60, 22, '#fff'))
export const driver = svg(
  120,
  120,
  circle(60, 60, 60, edge) +
    circle(60, 60, 58, '#fff') +
    circle(60, 60, 52, '#00C4B3') +
    shine +
    glyph('moped', 60, 61, 76, '#fff'),
)

/** A courier: a helmet with its visor down. In these colours it stands for all who have no photo. */
export const rider = (jacket = '#00C4B3', helmet = '#FFC83A') =>
  svg(
    300,
    280,
    defs +
      rect(0, 0, 300, 280, 0, '#BDEBE8') +
      circle(150, 128, 118, '#fff', 'opacity=".4"') +
      lit('c', path('M22 300 C26 222 78 198 150 198 S274 222 278 300Z', jacket)) +
      lit('c', path('M112 196 L150 246 L188 196Z', '#14142B', 'opacity=".3"')) +
      line('M82 232 V280 M218 232 V280', '#FFE14D', 9) +
      lit(
        'l',
        path(
          'M62 138 C62 72 100 34 152 34 S240 74 240 134 C240 178 222 206 196 212 H104 C78 206 62 180 62 138Z',
          helmet,
        ),
      ) +
      lit(
        'w',
        path(
          'M84 124 Q84 100 108 98 H212 Q236 98 236 124 C236 156 222 174 200 176 H118 C96 174 84 154 84 124Z',
          '#2E3450',
        ),
      ) +
      path('M104 122 Q104 112 116 112 H158 Q132 124 122 152 Q104 146 104 122Z', '#fff', 'opacity=".28"') +
      put(140, 56, line('M0 0 H16 L0 17 H10', '#fff', 5) + circle(17, 16, 3, '#fff')),
  )
