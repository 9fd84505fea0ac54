// Small shapes of one colour; most are painted in another by the app.
import { circle, ellipse, line, path, put, rect, svg } from './kit.mjs'
import { glyph } from './lettering.mjs'

/** A glyph of the icon set; `size` 256 leaves its own margin. */
export const symbol = (name, colour, size = 256) => svg(256, 256, glyph(name, 128, 128, size, colour))
/** A shape with holes: white parts stay, black ones are cut out. */
const cut = (colour, parts, width = 256, height = 256) =>
  svg(width, height, `<mask id="cut">${parts}</mask>` + rect(0, 0, width, height, 0, colour, 'mask="url(#cut)"'))

/** Talk to us: a speech bubble with a telephone. */
export const chat = (colour) =>
  cut(
    colour,
    path(
      'M66 14 H190 A52 52 0 0 1 242 66 V168 A52 52 0 0 1 190 220 H92 L38 246 Q22 252 24 234 L28 206 A52 52 0 0 1 14 168 V66 A52 52 0 0 1 66 14Z',
      '#fff',
    ) + glyph('phone', 129, 116, 158, '#000'),
  )
export const pickup = (colour) =>
  cut(
    colour,
    path(
      'M10 106 H116 V80 Q116 66 130 66 H172 Q180 66 186 73 L214 106 H232 Q246 106 246 120 V168 Q246 176 238 176 H18 Q10 176 10 168Z',
      '#fff',
    ) +
      path('M134 82 H170 L192 108 H134Z', '#000') +
      circle(68, 176, 30, '#fff') +
      circle(190, 176, 30, '#fff') +
      circle(68, 176, 14, '#000') +
      circle(190, 176, 14, '#000'),
  )
export const pin = (colour) =>
  svg(
    90,
    120,
    path(
      'M45 120 C38 104 0 82 0 45 A45 45 0 0 1 90 45 C90 82 52 104 45 120Z M45 27 A18 18 0 0 0 45 63 A18 18 0 0 0 45 27Z',
      colour,
      'fill-rule="evenodd"',
    ),
  )
export const noPlace = cut(
  '#A0A3BD',
  ellipse(122, 190, 108, 32, 'none', 'stroke="#fff" stroke-width="12"') +
    path(
      'M122 200 C108 164 52 134 52 76 A70 70 0 0 1 192 76 C192 134 136 164 122 200Z',
      '#000',
      'stroke="#000" stroke-width="26"',
    ) +
    path('M122 200 C108 164 52 134 52 76 A70 70 0 0 1 192 76 C192 134 136 164 122 200Z', '#fff') +
    line('M100 54 L144 98 M144 54 L100 98', '#000', 15),
  244,
  228,
)
export const accountWarning = (colour) =>
  svg(
    256,
    256,
    `<mask id="cut">${rect(0, 0, 256, 256, 0, '#fff')}${circle(194, 186, 66, '#000')}</mask><g mask="url(#cut)">${glyph('user', 112, 122, 270, colour)}</g>` +
      put(194, 186, circle(0, 0, 52, '#F4B740') + rect(-8, -32, 16, 36, 8, '#fff') + circle(0, 20, 9.5, '#fff')),
  )
export const leave = (colour) =>
  svg(
    256,
    256,
    line('M112 40 H60 Q44 40 44 56 V200 Q44 216 60 216 H112 M108 128 H216 M174 86 L216 128 L174 170', colour, 25),
  )
export const filter = svg(
  20,
  20,
  line('M2 5 H8 M14 5 H18 M2 15 H6 M12 15 H18', '#375B70', 2) +
    circle(11, 5, 2.4, 'none', 'stroke="#375B70" stroke-width="2"') +
    circle(9, 15, 2.4, 'none', 'stroke="#375B70" stroke-width="2"'),
)
/** Five of them, side by side, are a rating. */
export const star = (colour) =>
  svg(180, 180, path(starPath(90, 94, 58), colour, `stroke="${colour}" stroke-width="22" stroke-linejoin="round"`))
export function starPath(x, y, radius) {
  const corner = (i) => {
    const r = i % 2 ? radius * 0.53 : radius
    const angle = (i * Math.PI) / 5
    return `${(x + r * Math.sin(angle)).toFixed(1)} ${(y - r * Math.cos(angle)).toFixed(1)}`
  }
  return `M${Array.from({ length: 10 }, (_, i) => corner(i)).join('L')}Z`
}
