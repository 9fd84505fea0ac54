// Foods and vessels. Each returns a part that stands on y = 330 around x = 200, about 280 wide.
import { C, circle, ellipse, line, lit, path, put, rect, scatter, shadow } from '../kit.mjs'

const sesame = () => ellipse(0, 0, 7, 4, '#FFF0C9')

// ---- vessels ----
export const plate = (food, colour = C.plate) =>
  shadow(200, 322, 160, 32) +
  lit('w', ellipse(200, 290, 158, 47, colour)) +
  ellipse(200, 284, 124, 32, '#DFE3EE', 'opacity=".55"') +
  ellipse(200, 287, 122, 30, colour) +
  food
/** A bowl; `fill` lies in the opening (an ellipse around 200,196 of 132 x 38) and may rise above it. */
export const bowl = (fill, colour = '#E4572E', inside = '#FFF3E0') =>
  shadow(200, 332, 130, 24) +
  lit('m', ellipse(200, 196, 150, 46, colour)) +
  ellipse(200, 197, 136, 38, inside) +
  fill +
  lit('l', path('M50 198 C52 290 120 334 200 334 S348 290 350 198 C330 226 280 243 200 243 S70 226 50 198Z', colour))
export const board = (food) => shadow(200, 326, 185, 28) + lit('m', rect(30, 282, 340, 34, 14, C.wood)) + food
export const glass = (drink, { ice = true, straw = '#EA4B35', top = '' } = {}) =>
  shadow(200, 340, 110, 20) +
  (straw ? line('M226 250 L262 34', straw, 13) + line('M223 250 L259 34', '#fff', 3, 'opacity=".5"') : '') +
  path('M118 84 H282 L262 322 Q260 340 242 340 H158 Q140 340 138 322Z', '#fff', 'opacity=".45"') +
  lit('l', path('M126 120 Q200 134 274 120 L257 316 Q255 330 240 330 H160 Q145 330 143 316Z', drink)) +
  (ice
    ? lit(
        's',
        put(168, 146, rect(-22, -22, 44, 44, 9, '#fff', 'opacity=".62"'), 1, 14),
        put(224, 152, rect(-20, -20, 40, 40, 9, '#fff', 'opacity=".55"'), 1, -18),
      )
    : '') +
  top +
  line('M142 110 L154 296', '#fff', 8, 'opacity=".55"') +
  ellipse(200, 84, 82, 11, '#fff', 'opacity=".5"')
export const slice = (x, y, r, peel, flesh, turn = 0) =>
  put(
    x,
    y,
    lit('s', circle(0, 0, r, peel)) +
      circle(0, 0, r * 0.84, '#FFFDE8') +
      [0, 60, 120, 180, 240, 300]
        .map((a) =>
          put(
            0,
            0,
            path(`M0 ${-r * 0.1} L${r * 0.32} ${-r * 0.68} Q0 ${-r * 0.86} ${-r * 0.32} ${-r * 0.68}Z`, flesh),
            1,
            a,
          ),
        )
        .join(''),
    1,
    turn,
  )

// ---- dishes ----
const lettuce = (y) =>
  lit(
    's',
    path(
      `M74 ${y} q14 30 32 10 q18 28 36 6 q18 26 36 6 q18 28 36 4 q18 26 36 4 q18 24 36 2 q20 18 36 -14 q8 -14 -12 -18 H92 Q68 ${y - 18} 74 ${y}Z`,
      C.lettuce,
    ),
  )
const patty = (y, colour = C.patty) =>
  lit('m', rect(76, y, 248, 40, 20, colour)) +
  scatter(22, 200, y + 22, 108, 11, () => ellipse(0, 0, 5, 2.4, '#3E1D10', 'opacity=".3"'), 7) +
  line(`M104 ${y + 9} H210`, '#B4785A', 4, 'opacity=".5"')
const cheese = (y) =>
  lit(
    's',
    path(
      `M84 ${y} H316 L300 ${y + 16} Q276 ${y + 18} 262 ${y + 42} Q252 ${y + 54} 242 ${y + 38} Q232 ${y + 18} 204 ${y + 18} Q170 ${y + 18} 158 ${y + 30} Q146 ${y + 40} 134 ${y + 22} Q118 ${y + 14} 100 ${y + 14}Z`,
      C.cheese,
    ),
  )
const tomato = (y) => lit('s', rect(92, y, 104, 17, 8, C.tomato), rect(204, y, 104, 17, 8, C.tomato))
const bacon = (y) =>
  lit(
    's',
    path(
      `M70 ${y} q22 -14 44 0 t44 0 t44 0 t44 0 t44 0 t40 0 v15 q-22 14 -44 0 t-44 0 t-44 0 t-44 0 t-44 0 t-40 0Z`,
      '#C43F2E',
    ),
  ) + line(`M74 ${y + 8} q22 -14 44 0 t44 0 t44 0 t44 0 t44 0 t34 0`, '#FFC9A8', 4)
/** Layers from the bottom up: 'patty' | 'chicken' | 'cheese' | 'lettuce' | 'tomato' | 'bacon'. */
export function burger(layers, bun = C.bun) {
  const high = { patty: 34, chicken: 38, cheese: 7, lettuce: 15, tomato: 14, bacon: 12 }
  let y = 286,
    out =
      shadow(200, 332, 150, 26) +
      lit('m', path('M82 284 H318 V298 Q318 334 282 334 H118 Q82 334 82 298Z', bun)) +
      rect(90, 282, 220, 9, 4, '#FBE2B2')
  for (const l of layers) {
    y -= high[l]
    out +=
      l === 'patty'
        ? patty(y)
        : l === 'chicken'
          ? lit(
              'm',
              path(
                `M66 ${y + 22} q-4 -26 30 -22 q30 -12 56 0 q30 -12 54 0 q34 -12 58 0 q36 -6 68 4 q16 24 -12 36 q-30 14 -58 4 q-30 12 -60 2 q-32 12 -60 0 q-30 10 -52 0 q-22 -4 -24 -24Z`,
                C.fried,
              ),
            ) + scatter(26, 200, y + 20, 114, 14, () => ellipse(0, 0, 5, 3, '#FFD98A', 'opacity=".8"'), 3)
          : l === 'cheese'
            ? cheese(y)
            : l === 'lettuce'
              ? lettuce(y + 4)
              : l === 'tomato'
                ? tomato(y)
                : bacon(y)
  }
  const t = y + 4
  return (
    out +
    lit(
      'l',
      path(
        `M80 ${t - 10} C74 ${t - 128} 326 ${t - 128} 320 ${t - 10} Q318 ${t + 4} 300 ${t + 4} H100 Q82 ${t + 4} 80 ${t - 10}Z`,
        bun,
      ),
    ) +
    rect(92, t - 4, 216, 9, 4, '#FBE2B2') +
    ellipse(158, t - 66, 46, 17, '#FFF3D0', `opacity=".5" transform="rotate(-18 158 ${t - 66})"`) +
    [
      [140, -42, 20],
      [176, -76, -20],
      [214, -56, 10],
      [250, -72, 30],
      [280, -38, -15],
      [196, -28, 25],
      [236, -26, -30],
      [112, -22, 40],
    ]
      .map(([x, dy, a]) => put(x, t + dy, lit('s', sesame()), 1, a))
      .join('')
  )
}
const stick = (w, h, colour) => rect(-w / 2, -h, w, h, 4, colour)
export const fries = (box = '#EA4B35', mark = '#FFD25E') =>
  shadow(200, 334, 120, 22) +
  lit(
    's',
    ...[
      [112, -16, 120],
      [136, -10, 158],
      [158, -7, 138],
      [178, -3, 176],
      [200, 1, 150],
      [222, 4, 182],
      [244, 8, 146],
      [264, 11, 164],
      [288, 17, 122],
      [148, -13, 122],
      [212, -2, 128],
      [252, 14, 118],
    ].map(([x, a, h], i) => put(x, 236, stick(20, h, i % 3 ? '#FFCF52' : '#F6B93A'), 1, a)),
  ) +
  lit('l', path('M96 176 Q200 236 304 176 L284 318 Q282 334 266 334 H134 Q118 334 116 318Z', box)) +
  lit('s', circle(200, 274, 30, mark))
export const disc = (x, y, s = 1, a = 0, colour = C.gold) =>
  put(
    x,
    y,
    lit(
      'm',
      path('M-54 -2 Q-52 -24 -24 -26 Q4 -34 28 -26 Q56 -20 54 2 Q54 22 26 26 Q-4 34 -30 26 Q-54 20 -54 -2Z', colour),
    ) + scatter(9, 0, 0, 36, 14, () => ellipse(0, 0, 5, 3, '#C97F1E', 'opacity=".42"'), 5),
    s,
    a,
  )
export const dip = (x, y, colour, s = 1) =>
  put(
    x,
    y,
    lit('w', path('M-46 0 Q-42 46 0 46 T46 0Z', '#fff')) +
      lit('s', ellipse(0, 0, 46, 15, '#fff')) +
      lit('s', ellipse(0, 0, 38, 11, colour)),
    s,
  )
export const patacones = plate(
  disc(110, 264, 0.95, -8) +
    disc(286, 264, 0.95, 10) +
    disc(150, 232, 1, 6) +
    disc(250, 230, 1, -8) +
    disc(200, 196, 1.02, 3) +
    disc(136, 282, 0.9, 8) +
    dip(252, 262, C.avocado, 0.98) +
    lit(
      's',
      scatter(5, 252, 261, 22, 5, () => ellipse(0, 0, 5, 3, C.tomato), 4),
    ),
)
/** Crumbs, seeds, pores or burnt spots. */
export const crumbs = (n, x, y, rx, ry, colour, seed = 3, size = 5) =>
  scatter(n, x, y, rx, ry, () => ellipse(0, 0, size, size * 0.6, colour, 'opacity=".7"'), seed)
export const steam = line(
  'M150 112 q-14 -18 0 -36 t0 -36 M206 100 q-14 -18 0 -36 t0 -36 M258 112 q-14 -18 0 -36 t0 -36',
  '#fff',
  9,
  'opacity=".55"',
)
export const herbs = (n, x, y, rx, ry, seed = 2) =>
  lit(
    's',
    scatter(n, x, y, rx, ry, (r) => path('M0 0 Q8 -9 18 0 Q8 9 0 0Z', r(0, 1) > 0.5 ? C.leaf : '#6DB548'), seed),
  )
export const grains = (n, x, y, rx, ry, colour, seed) =>
  scatter(n, x, y, rx, ry, (r) => ellipse(0, 0, 7, 3.2, r(0, 1) > 0.4 ? colour : '#FFF9E6', 'opacity=".85"'), seed)
export const drumstick = (x, y, s = 1, a = 0) =>
  put(
    x,
    y,
    lit('s', rect(58, -9, 54, 18, 9, '#FFF3E0'), circle(112, -9, 11, '#FFF3E0'), circle(112, 9, 11, '#FFF3E0')) +
      lit(
        'm',
        path(
          'M-70 0 C-72 -48 -20 -58 16 -40 C44 -26 62 -14 72 -10 V12 C56 16 40 28 14 40 C-22 56 -70 46 -70 0Z',
          C.chicken,
        ),
      ) +
      line('M-40 -22 Q-18 -34 6 -26', '#FFD7A0', 8, 'opacity=".7"'),
    s,
    a,
  )
export const arrozConPollo = plate(
  lit('l', path('M84 284 C80 180 150 156 206 160 C272 164 316 200 316 284 Q200 316 84 284Z', C.yellowRice)) +
    grains(90, 200, 236, 100, 48, '#F0B33A', 3) +
    lit(
      's',
      scatter(14, 200, 236, 98, 44, () => circle(0, 0, 7, '#7DBB3C'), 8),
      scatter(12, 200, 232, 96, 46, () => rect(-8, -4, 16, 8, 3, C.tomato), 11),
    ) +
    drumstick(190, 196, 1.02, -14) +
    herbs(5, 252, 260, 40, 12),
)
export const sancocho =
  bowl(
    ellipse(200, 198, 134, 36, '#F2C14A') +
      lit(
        'm',
        put(134, 186, rect(-34, -20, 68, 40, 16, '#FFF1C4'), 1, -12),
        put(264, 184, circle(0, 0, 30, '#FFD64F'), 1),
        put(200, 176, path('M-44 6 Q-40 -30 4 -30 Q46 -28 46 8 Q0 26 -44 6Z', '#E9B98A')),
        put(212, 212, rect(-26, -13, 52, 26, 11, '#FFF1C4'), 1, 10),
      ) +
      scatter(16, 264, 184, 22, 20, () => circle(0, 0, 4.5, '#F0A92C'), 2) +
      herbs(13, 196, 196, 96, 20, 6),
    '#2F7F86',
    '#D9F0EE',
  ) + steam
export const ceviche =
  shadow(200, 334, 110, 20) +
  lit('m', rect(190, 262, 20, 50, 6, '#E8F3F6'), ellipse(200, 320, 70, 14, '#E8F3F6')) +
  lit(
    'm',
    ...[
      [112, 150, 10],
      [150, 128, -16],
      [196, 116, 8],
      [244, 126, 22],
      [288, 150, -10],
      [176, 154, 30],
      [226, 156, -8],
    ].map(([x, y, a]) => put(x, y, rect(-25, -20, 50, 40, 12, C.fish), 1, a)),
    put(136, 158, line('M-18 8 A20 20 0 1 1 18 8', C.shrimp, 15)),
    put(262, 160, line('M-18 8 A20 20 0 1 1 18 8', C.shrimp, 15), 1, 40),
  ) +
  lit('s', line('M124 118 q36 -26 70 4 M206 138 q36 -22 66 8 M160 146 q24 -16 50 0', C.onion, 7)) +
  herbs(9, 200, 134, 78, 20, 12) +
  slice(302, 118, 38, '#7DBB3C', '#C5E07A', 12) +
  lit('l', path('M74 160 Q200 196 326 160 C324 232 268 276 200 276 S76 232 74 160Z', '#CFE9F0', 'opacity=".82"')) +
  line('M98 190 Q112 238 150 256', '#fff', 9, 'opacity=".8"')
/** `spot` is what lies on it; the drawing centres on 0,0. */
export const pizza = (spot, leaves = 14) =>
  shadow(200, 316, 190, 40) +
  `<g transform="translate(200 214) scale(1 .74)">` +
  lit('l', circle(0, 0, 168, C.crust)) +
  lit('m', circle(0, 0, 140, '#E8502F')) +
  lit('m', path('M-130 -10 Q-120 -110 -10 -128 Q110 -126 128 -16 Q134 100 14 130 Q-120 122 -130 -10Z', '#FFD569')) +
  lit(
    'm',
    ...[
      [-70, -62],
      [18, -84],
      [82, -28],
      [-12, -12],
      [-92, 24],
      [58, 52],
      [-30, 78],
      [10, 34],
    ].map(([x, y], n) => put(x, y, spot(n), 1, n * 50)),
  ) +
  herbs(leaves, 0, 0, 112, 112, 9) +
  line('M-160 -50 L160 50 M-50 160 L50 -160', '#B86B22', 3, 'opacity=".5"') +
  '</g>'
const roll = (x, y, top, s = 1) =>
  put(
    x,
    y,
    lit('m', path('M-42 0 V48 Q0 72 42 48 V0Z', C.nori)) +
      lit('s', ellipse(0, 0, 42, 19, '#fff')) +
      grains(10, 0, 0, 32, 12, '#F3EAD8', 3) +
      lit('s', ellipse(-4, 0, 17, 8, top), ellipse(10, 2, 9, 5, C.avocado)),
    s,
  )
export const sushi = board(
  roll(112, 180, C.salmon) +
    roll(200, 172, C.shrimp) +
    roll(288, 180, C.salmon) +
    roll(92, 232, C.shrimp) +
    roll(180, 226, C.salmon) +
    roll(268, 232, C.salmon) +
    lit('s', put(346, 272, path('M-20 10 Q-24 -20 2 -20 Q26 -16 22 10Z', '#9CCB3B'))) +
    lit('s', line('M40 116 L330 66 M44 134 L334 90', '#8A4A28', 9)),
)
const finger = (x, y, a, s = 1) =>
  put(
    x,
    y,
    lit('m', rect(-76, -20, 152, 40, 16, C.gold)) +
      line(
        'M-50 -18 q14 18 4 36 M-18 -18 q14 18 4 36 M14 -18 q14 18 4 36 M46 -18 q14 18 4 36',
        '#D08A25',
        4,
        'opacity=".6"',
      ),
    s,
    a,
  )
export const tequenos = plate(
  finger(140, 264, 6) +
    finger(262, 262, -6) +
    finger(200, 232, 2) +
    finger(156, 200, -10) +
    finger(246, 198, 8) +
    finger(202, 168, -3) +
    dip(200, 264, '#F3A6B4', 0.95),
)
export const empanadas = plate(
  [
    [136, 262, -8],
    [264, 258, 8],
    [200, 212, 0],
  ]
    .map(([x, y, a]) =>
      put(
        x,
        y,
        lit(
          'm',
          path(
            'M-84 22 C-84 -54 84 -54 84 22 q-8 14 -18 2 q-8 14 -18 2 q-8 14 -18 2 q-8 14 -18 2 q-8 14 -18 0 q-8 12 -18 0 q-8 12 -18 -2 q-8 12 -18 -2 q-10 10 -14 -4Z',
            C.fried,
          ),
        ) + ellipse(-26, -16, 28, 9, '#FFE2A4', 'opacity=".6" transform="rotate(-14)"'),
        1,
        a,
      ),
    )
    .join('') + herbs(5, 210, 282, 90, 8, 3),
)
export const cake = plate(
  lit('m', path('M84 180 L286 150 Q318 152 318 178 V262 L96 282 Q84 282 84 270Z', '#FBE3AE')) +
    rect(88, 222, 230, 12, 4, '#FFF8EC', 'transform="rotate(-5 200 228)"') +
    lit(
      'm',
      path(
        'M78 182 Q84 158 112 158 L272 134 Q322 134 324 170 Q320 192 306 178 Q292 164 282 186 Q270 204 256 186 Q240 172 226 190 Q212 210 198 192 Q182 176 168 194 Q154 212 138 196 Q120 180 106 200 Q78 212 78 182Z',
        C.cream,
      ),
    ) +
    scatter(26, 200, 162, 96, 10, () => ellipse(0, 0, 4, 2, '#B5682F'), 5) +
    lit('m', circle(206, 128, 24, '#E3243B')) +
    line('M206 106 q4 -26 26 -32', '#4F7F2E', 5),
)
export const coffee =
  shadow(200, 334, 170, 24) +
  lit('w', ellipse(200, 312, 150, 24, '#fff')) +
  lit('w', line('M306 196 q56 0 46 44 q-10 36 -66 30', '#fff', 20)) +
  lit('w', path('M84 160 H316 C316 250 276 306 200 306 S84 250 84 160Z', '#fff')) +
  lit('w', ellipse(200, 160, 116, 32, '#fff')) +
  ellipse(200, 163, 102, 25, '#7A4526') +
  path('M200 180 q-52 -10 -34 -24 q20 -10 34 4 q14 -14 34 -4 q18 14 -34 24Z', '#F3D9B5') +
  line('M160 104 q-14 -16 0 -32 t0 -32 M226 104 q-14 -16 0 -32 t0 -32', '#fff', 9, 'opacity=".6"')
const taco = (x, y, a, s = 1) =>
  put(
    x,
    y,
    lit('s', path('M-92 20 q10 -72 40 -70 q14 -22 40 -12 q24 -16 44 4 q36 -4 60 78Z', C.lettuce)) +
      lit(
        's',
        scatter(9, 0, -36, 62, 12, () => rect(-11, -8, 22, 16, 5, C.pork), 4),
        scatter(8, 0, -40, 60, 12, () => rect(-6, -5, 12, 10, 3, C.tomato), 9),
        scatter(6, 0, -44, 56, 8, () => rect(-9, -3, 18, 6, 3, '#fff'), 6),
      ) +
      lit('m', path('M-104 40 C-100 -46 100 -46 104 40 Q0 62 -104 40Z', '#F8CF6B')) +
      scatter(10, 0, 16, 76, 16, () => ellipse(0, 0, 6, 4, '#C98528', 'opacity=".5"'), 8),
    s,
    a,
  )
export const tacos = plate(
  taco(152, 216, -5, 0.92) +
    taco(248, 226, 4, 0.92) +
    taco(196, 262, 0, 0.95) +
    slice(322, 262, 26, '#7DBB3C', '#C5E07A'),
)
export const pokeBowl = bowl(
  lit('m', ellipse(200, 186, 132, 42, C.rice)) +
    grains(50, 200, 180, 118, 30, '#F1E3C4', 5) +
    lit(
      'm',
      ...[
        [108, 174, 8],
        [136, 156, -14],
        [146, 184, 20],
      ].map(([x, y, a]) => put(x, y, rect(-20, -17, 40, 34, 9, C.salmon), 1, a)),
      ...[0, 1, 2, 3].map((i) =>
        put(
          198 + i * 13,
          158 + i * 3,
          path('M-12 24 Q-24 -24 4 -30 Q22 -12 10 26Z', i % 2 ? C.avocado : '#A9CB48'),
          1,
          10,
        ),
      ),
      ...[
        [278, 166],
        [296, 184],
        [262, 190],
      ].map(([x, y]) => circle(x, y, 16, C.tomato)),
    ) +
    lit(
      's',
      scatter(12, 190, 198, 44, 12, () => circle(0, 0, 6, '#FFD34D'), 5),
    ) +
    herbs(6, 200, 176, 110, 22, 9),
  '#39435F',
  '#F1F3F8',
)
export const shake = (colour = '#F58FB0') =>
  glass(colour, {
    ice: false,
    straw: '#0066CC',
    top:
      lit(
        'm',
        path('M116 116 q-10 -36 26 -38 q8 -32 44 -28 q30 -18 50 12 q36 0 34 30 q18 12 8 28 Q200 142 116 116Z', C.cream),
      ) +
      lit('m', circle(188, 44, 20, '#E3243B')) +
      lit(
        's',
        scatter(
          14,
          200,
          92,
          64,
          20,
          (r) => rect(-7, -2.5, 14, 5, 2, ['#00C4B3', '#FFC83A', '#EA4B35'][Math.floor(r(0, 2.9))]),
          4,
        ),
      ),
  })
export const groceries =
  shadow(200, 334, 150, 24) +
  lit('m', put(150, 170, path('M-16 60 Q-34 -96 0 -104 Q34 -96 16 60Z', '#F0B45C'), 1, -10)) +
  lit('m', put(238, 150, path('M0 60 Q-60 10 -40 -40 Q-16 -66 0 -44 Q22 -68 46 -38 Q60 10 0 60Z', C.leaf))) +
  lit('m', circle(286, 176, 34, '#EA4B35'), circle(196, 176, 30, '#F79A2E')) +
  lit('m', rect(96, 118, 46, 100, 10, '#fff'), rect(106, 96, 26, 28, 6, '#00A3E0')) +
  lit('l', path('M74 188 H326 L308 314 Q304 334 284 334 H116 Q96 334 92 314Z', '#E2B981')) +
  line('M150 206 V250 Q200 290 250 250 V206', '#9B6A38', 10)
