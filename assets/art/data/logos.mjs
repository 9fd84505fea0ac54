// Merchants' logos: six layouts. Change font, colours and glyph to make the next one.
import { circle, line, path, rect, svg } from '../kit.mjs'
import { glyph, words } from '../lettering.mjs'

export const logo = (ground, body) => svg(300, 300, rect(0, 0, 300, 300, 0, ground) + body)
const rays = (colour) =>
  Array.from({ length: 12 }, (_, i) =>
    path('M150 150 L128 -90 H172Z', colour, `transform="rotate(${i * 30} 150 150)"`),
  ).join('')

/** Glyph above one or two lines. */
export const stack = (ground, ink, accent, icon, font, a, b) =>
  logo(
    ground,
    glyph(icon, 150, b ? 92 : 112, b ? 108 : 128, accent) +
      words(a, font, 150, b ? 198 : 228, { size: 66, width: 244, fill: ink }) +
      (b ? words(b, font, 150, 254, { size: 56, width: 220, fill: ink }) : ''),
  )

/** Big words and nothing else. */
export const bold = (ground, ink, accent, font, a, b) =>
  logo(
    ground,
    words(a, font, 150, 142, { size: 104, width: 248, fill: ink }) +
      words(b, font, 150, 222, { size: 88, width: 248, fill: accent }),
  )

/** A round seal with rays behind. */
export const seal = (ground, ray, disc, ink, icon, font, a, b) =>
  logo(
    ground,
    rays(ray) +
      circle(150, 150, 122, disc) +
      circle(150, 150, 112, 'none', `stroke="${ink}" stroke-width="4"`) +
      glyph(icon, 150, 92, 78, ink) +
      words(a, font, 150, 180, { size: 56, width: 186, fill: ink }) +
      words(b, font, 150, 226, { size: 42, width: 150, fill: ink }),
  )

/** An awning over the name. */
export const shop = (ground, stripe, ink, font, a, b) =>
  logo(
    ground,
    [0, 1, 2, 3, 4, 5]
      .map((i) => path(`M${i * 50} 0 H${i * 50 + 50} V78 a25 25 0 0 1 -50 0Z`, i % 2 ? '#FFFFFF' : stripe))
      .join('') +
      words(a, font, 150, 186, { size: 76, width: 252, fill: ink }) +
      words(b, font, 150, 252, { size: 62, width: 230, fill: ink }),
  )

/** One sign, as large as it goes, over a small name, which stays within the round that a shop's page cuts. */
export const sign = (ground, back, ink, icon, font, a) =>
  logo(
    ground,
    circle(150, 120, 92, back) +
      glyph(icon, 150, 120, 118, ground) +
      words(a, font, 150, 264, { size: 48, width: 184, fill: ink }),
  )

export const mono = logo(
  '#16181D',
  circle(150, 118, 78, '#E5322D') +
    words('mono', 'righteous', 150, 142, { size: 84 }) +
    words('SUSHI', 'bebas-neue', 150, 262, { size: 62 }),
)
export const muelle = logo(
  '#0B3C6F',
  glyph('fish-simple', 150, 96, 124, '#7FE0E6') +
    words('El Muelle', 'righteous', 150, 200, { size: 60, width: 250 }) +
    line('M40 236 q18 -18 36 0 t36 0 t36 0 t36 0 t36 0 t36 0', '#7FE0E6', 9),
)
export const altura = logo(
  '#4A2A1C',
  path('M0 210 L84 92 L132 156 L190 70 L300 222 V300 H0Z', '#6E4330') +
    circle(224, 66, 26, '#F6B66B') +
    words('Altura', 'abril-fatface', 150, 232, { size: 84, width: 250, fill: '#FFF1DC' }) +
    words('CAFÉ', 'bebas-neue', 150, 276, { size: 36, fill: '#F6B66B' }),
)
