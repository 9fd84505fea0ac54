// How an order was rated: one thing for each kind of business that gets better with every star, and the stars below it.
// Shown 40 wide. Things stand on y = 124 around x = 80.
import { circle, defs, ellipse, line, lit, path, put, rect, shadow, svg } from './kit.mjs'
import { starPath } from './symbols.mjs'

const upTo = (count, parts) => parts.slice(0, Math.max(0, count)).join('')
const twinkle = (x, y, size) =>
  put(x, y, path('M0 -10 Q2 -2 10 0 Q2 2 0 10 Q-2 2 -10 0 Q-2 -2 0 -10Z', '#F4B740'), size)

const burger = (stars) => {
  const patty = ['#7A4228', 15, 102]
  const cheese = ['#FFC83A', 8, 108]
  const lettuce = ['#7DC242', 9, 114]
  const tomato = ['#EA4B35', 9, 98]
  const layers = [
    [lettuce],
    [patty],
    [patty, cheese],
    [patty, cheese, tomato, lettuce],
    [patty, cheese, patty, cheese, tomato, lettuce],
  ][stars - 1]
  let y = 108
  const filling = layers.map(([colour, height, width]) => {
    y -= height
    return lit('s', rect(80 - width / 2, y, width, height + 2, height / 2, colour))
  })
  const bun = lit(
    'm',
    path(
      `M28 ${y} C26 ${y - 54} 134 ${y - 54} 132 ${y} Q132 ${y + 3} 128 ${y + 3} H32 Q28 ${y + 3} 28 ${y}Z`,
      '#EFA548',
    ),
  )
  const seeds = [
    [58, -22, 30],
    [80, -30, 0],
    [103, -21, -30],
    [70, -12, 20],
    [92, -13, -20],
  ].map(([x, up, turn]) => put(x, y + up, ellipse(0, 0, 2.6, 4.4, '#FFF0C9'), 1, turn))
  return (
    shadow(80, 124, 62, 7) +
    lit('m', path('M30 107 H130 V112 Q130 124 116 124 H44 Q30 124 30 112Z', '#EFA548')) +
    filling.join('') +
    bun +
    seeds.join('')
  )
}

const apple = put(50, 62, lit('s', circle(0, 0, 17, '#EA4B35')) + line('M0 -15 Q1 -23 7 -25', '#7A4228', 4))
const milk = lit('w', path('M70 80 V34 L78 20 H98 L106 34 V80Z', '#fff')) + rect(70, 44, 36, 16, 0, '#00A3E0')
const baguette = put(
  116,
  56,
  lit('s', rect(-10, -44, 20, 80, 10, '#E9A04A')) + line('M-5 -22 L5 -28 M-5 -6 L5 -12', '#FFE2A8', 4),
  1,
  20,
)
const greens = put(
  46,
  40,
  lit('s', circle(-8, 0, 14, '#4FAE3E'), circle(9, -4, 15, '#5FC04B'), circle(0, -15, 14, '#6DCF57')),
)
const basket = (stars) =>
  shadow(80, 124, 62, 7) +
  (stars > 3 ? greens : '') +
  upTo(stars, [apple, milk, baguette]) +
  lit('c', path('M24 72 H136 L126 114 Q124 124 114 124 H46 Q36 124 34 114Z', '#2DBE8D')) +
  lit('c', rect(18, 66, 124, 14, 7, '#33CC99')) +
  line('M56 92 L59 110 M80 92 V110 M104 92 L101 110', '#0B8F68', 6)

const bow = lit(
  's',
  path('M80 46 C58 14 36 24 44 38 Q50 48 80 46 C102 14 124 24 116 38 Q110 48 80 46Z', '#ED2E7E'),
  circle(80, 44, 8, '#ED2E7E'),
)
const gift = (stars) => {
  const paper = stars > 1 ? '#00B4EE' : '#D9A876'
  const lid = stars > 1 ? '#00C2FF' : '#E5BA8C'
  const ribbon = rect(72, 46, 16, 78, 0, '#ED2E7E')
  return (
    shadow(80, 124, 56, 7) +
    lit('c', rect(36, 62, 88, 62, 8, paper)) +
    lit('c', rect(30, 46, 100, 24, 7, lid)) +
    upTo(stars - 2, [ribbon, bow])
  )
}

const coin = (x, y) =>
  lit('s', circle(x, y, 21, '#FFC83A')) + circle(x, y, 14.5, '#E9A62B') + rect(x - 2.5, y - 8, 5, 16, 2.5, '#FFE08A')
const purse = (stars) =>
  shadow(80, 124, 62, 7) +
  upTo(stars, [coin(80, 50), coin(46, 56), coin(114, 56), coin(62, 25), coin(98, 25)]) +
  lit('c', rect(20, 64, 120, 60, 14, '#7B77D9')) +
  lit('c', rect(102, 82, 44, 24, 12, '#5E59C4')) +
  circle(116, 94, 4.5, '#FFC83A')

const balloons = [
  [80, 22, '#00C4B3'],
  [46, 30, '#F4B740'],
  [114, 30, '#ED2E7E'],
  [62, 48, '#0066CC'],
  [98, 48, '#33CC99'],
]
const parcel = (stars) => {
  const lift = stars * 4 - 4
  const flying = balloons
    .slice(0, stars)
    .map(
      ([x, y, colour]) =>
        line(`M80 ${92 - lift} L${x} ${y + 16}`, '#A0A3BD', 2.4) +
        lit(
          's',
          path(
            `M${x} ${y + 19} C${x - 22} ${y + 6} ${x - 18} ${y - 20} ${x} ${y - 20} S${x + 22} ${y + 6} ${x} ${y + 19}Z`,
            colour,
          ),
        ),
    )
  return (
    shadow(80, 124, 46 - lift, 6) +
    flying.join('') +
    put(0, -lift, lit('m', rect(48, 82, 64, 42, 6, '#D9A876')) + rect(72, 82, 16, 42, 0, '#00C4B3'))
  )
}

const amber = '#F4B740'
const fiveStars = (y, size, step, width, fill, edge) =>
  [0, 1, 2, 3, 4]
    .map((i) =>
      path(
        starPath(80 + (i - 2) * step, y, size),
        fill(i),
        `stroke="${edge(i)}" stroke-width="${width}" stroke-linejoin="round"`,
      ),
    )
    .join('')
const glitter = twinkle(14, 24, 1.3) + twinkle(147, 18, 1.5) + twinkle(150, 100, 1) + twinkle(10, 94, 0.9)
function rated(thing, stars) {
  const colour = (i) => (i < stars ? amber : '#D9DBE9')
  return svg(160, 172, defs + thing(stars) + (stars === 5 ? glitter : '') + fiveStars(156, 11, 31, 5, colour, colour))
}
/** Larger, and its stars are still to be filled. */
function unrated(thing) {
  const stars = fiveStars(
    173,
    16,
    50,
    7,
    () => '#fff',
    () => amber,
  )
  return svg(280, 196, defs + put(44, -2, thing(3), 1.2) + put(60, 0, stars))
}

const family = (thing, folder, empty, short) => [
  [`assets/images/${folder}/${empty}.png`, 70, unrated(thing)],
  ...[1, 2, 3, 4, 5].map((stars) => [`assets/images/${folder}/${short}${stars}.png`, 40, rated(thing, stars)]),
]
export const ratings = [
  ...family(burger, 'restaurantes', 'res-sin-calificar', 'r'),
  ...family(basket, 'super', 'super-empty', 's'),
  ...family(gift, 'compras', 'compra-empty', 'c'),
  ...family(purse, 'pagos', 'pagos-empty', 'p'),
  ...family(parcel, 'loquequieras', 'empty-loquequieras', 'lq'),
]
