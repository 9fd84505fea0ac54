// Breads, desserts and drinks. Like the foods in food.mjs they stand on y = 330 around x = 200.
import { C, circle, ellipse, line, lit, path, put, rect, scatter, shadow } from '../kit.mjs'
import { board, glass, herbs, plate, slice, crumbs } from './food.mjs'

const sprinkles = (n, x, y, rx, ry, seed = 4) =>
  lit(
    's',
    scatter(
      n,
      x,
      y,
      rx,
      ry,
      (r, i) => rect(-8, -3, 16, 6, 3, ['#00C4B3', '#FFC83A', '#EA4B35', '#0066CC', '#fff'][i % 5]),
      seed,
    ),
  )
const cherry = (x, y) => lit('m', circle(x, y, 20, '#E3243B')) + line(`M${x} ${y - 18} q4 -22 24 -28`, '#4F7F2E', 5)

export const pancakes = plate(
  [
    [200, 276],
    [196, 250],
    [204, 224],
    [199, 198],
  ]
    .map(
      ([x, y]) =>
        lit(
          'm',
          path(
            `M${x - 110} ${y} Q${x - 108} ${y - 24} ${x} ${y - 26} T${x + 110} ${y} Q${x + 108} ${y + 22} ${x} ${y + 24} T${x - 110} ${y}Z`,
            '#E2A04C',
          ),
        ) + ellipse(x, y - 8, 96, 13, '#F6CF8C'),
    )
    .join('') +
    lit(
      's',
      path(
        'M112 188 Q140 168 200 168 T290 190 Q296 226 282 222 Q270 216 270 200 Q252 190 246 214 Q242 252 228 246 Q216 238 216 208 Q190 192 172 206 Q166 232 154 228 Q144 220 144 202 Q116 210 112 188Z',
        '#B5581A',
      ),
    ) +
    lit('s', put(200, 172, rect(-26, -14, 52, 26, 6, '#FFE58A'), 1, -6)) +
    lit('s', circle(278, 176, 12, '#5B3A8C'), circle(120, 178, 12, '#5B3A8C')),
)
export const waffle = plate(
  lit('l', rect(84, 168, 232, 110, 26, '#E2A04C')) +
    [0, 1, 2, 3]
      .map((i) => [0, 1].map((j) => rect(104 + i * 50, 184 + j * 42, 40, 32, 7, '#BF7326', 'opacity=".65"')).join(''))
      .join('') +
    lit('m', path('M150 172 Q154 130 200 126 Q248 130 250 172 Q200 194 150 172Z', C.cream)) +
    lit(
      's',
      circle(176, 148, 15, '#E3243B'),
      circle(224, 146, 15, '#E3243B'),
      circle(200, 130, 15, '#E3243B'),
      circle(280, 200, 12, '#5B3A8C'),
      circle(120, 206, 12, '#5B3A8C'),
    ),
)
export const croissant =
  shadow(200, 322, 160, 26) +
  lit(
    'l',
    path(
      'M40 300 C30 250 70 190 130 168 C176 150 236 150 276 168 C334 192 372 250 360 300 C350 322 322 316 308 290 C286 262 240 252 200 252 C160 252 114 262 92 290 C78 316 50 322 40 300Z',
      '#D98A35',
    ),
  ) +
  lit(
    'm',
    path(
      'M130 168 C110 200 108 244 124 266 C146 256 172 252 186 252 C168 222 168 186 182 156 C164 156 146 162 130 168Z',
      '#EBA850',
    ),
    path(
      'M218 156 C232 186 232 222 214 252 C232 252 256 256 276 266 C292 244 290 200 270 168 C254 160 236 156 218 156Z',
      '#EBA850',
    ),
  ) +
  line('M82 212 C66 240 62 270 70 300 M318 212 C334 240 338 270 330 300', '#A65F16', 6, 'opacity=".5"') +
  ellipse(200, 178, 16, 12, '#FFE2A4', 'opacity=".6"')
const donut = (x, y, icing, s = 1, more = '') =>
  put(
    x,
    y,
    lit('l', ellipse(0, 0, 82, 56, '#D98E3F')) +
      lit(
        'm',
        path(
          'M-76 -8 C-72 -54 72 -54 76 -8 Q70 16 54 8 Q40 -2 30 14 Q14 30 0 14 Q-14 0 -28 14 Q-44 26 -54 8 Q-72 14 -76 -8Z',
          icing,
        ),
      ) +
      ellipse(0, -14, 24, 13, '#B36A24') +
      ellipse(0, -10, 20, 9, '#8A4A18') +
      more,
    s,
  )
export const donuts = plate(
  donut(124, 246, '#F58FB0', 0.96, sprinkles(14, 0, -16, 58, 20)) +
    donut(276, 246, '#5A3020', 0.96, crumbs(12, 0, -18, 56, 16, '#F3D9B5', 4, 6)) +
    donut(200, 186, '#FFF8EC', 0.96, sprinkles(12, 0, -16, 58, 20, 7)),
)
const roll = (x, y, a, s = 1) =>
  put(
    x,
    y,
    lit('m', path('M-78 10 C-80 -34 -34 -46 0 -46 S80 -34 78 10 Q72 36 0 36 T-78 10Z', '#DFA050')) +
      line('M-44 -20 q14 12 30 2 M0 -28 q14 12 30 2', '#FFE6B8', 7, 'opacity=".85"'),
    s,
    a,
  )
export const rolls = board(
  roll(108, 244, -4) + roll(292, 244, 4) + roll(200, 246, 0) + roll(152, 194, -4, 0.96) + roll(248, 194, 4, 0.96),
)
const chips = (colour) =>
  lit(
    's',
    scatter(10, 0, -3, 48, 20, () => ellipse(0, 0, 9, 6, colour), 8),
  )
const cookie = (x, y, a, s = 1) => put(x, y, lit('m', ellipse(0, 0, 74, 38, '#D9964A')) + chips('#5A3020'), s, a)
export const cookies = plate(
  cookie(120, 268, -4) + cookie(284, 264, 5) + cookie(200, 244, 0) + cookie(188, 214, -4) + cookie(210, 186, 4),
)
export const brownie = plate(
  lit('l', path('M88 206 L250 186 Q316 184 318 206 V268 L150 290 Q88 288 88 270Z', '#5A3020')) +
    lit(
      'm',
      path('M84 208 Q88 190 120 188 L254 168 Q318 168 320 196 Q318 212 296 210 L150 230 Q88 232 84 208Z', '#7A4526'),
    ) +
    crumbs(18, 200, 198, 96, 14, '#3A1D10', 5, 7) +
    lit('m', circle(212, 154, 40, '#FFF3D6')) +
    lit(
      's',
      path(
        'M176 146 Q180 112 212 112 T250 146 Q246 166 236 152 Q226 142 220 160 Q210 178 202 156 Q190 146 176 146Z',
        '#4A2414',
      ),
    ),
)
/** A wedge of cheesecake under a layer of fruit. */
export const cheesecake = (fruit, seeds) =>
  plate(
    lit('m', path('M84 190 L286 158 Q318 158 318 184 V258 L96 284 Q84 284 84 270Z', '#FFF1C9')) +
      lit('s', path('M84 262 L318 236 V260 L96 286 Q84 286 84 272Z', '#B9773A')) +
      lit(
        'm',
        path(
          'M78 192 Q84 168 112 166 L272 140 Q322 140 322 172 Q318 196 306 182 Q290 166 280 186 Q268 208 256 188 Q240 174 226 192 Q210 214 196 194 Q180 178 166 196 Q150 218 136 198 Q120 182 106 204 Q78 214 78 192Z',
          fruit,
        ),
      ) +
      scatter(14, 200, 168, 90, 8, () => ellipse(0, 0, 4, 3, seeds), 5),
  )
export const flan = plate(
  lit('l', path('M112 180 Q116 166 200 166 T288 180 L312 268 Q308 290 200 290 T88 268Z', '#F6C25A')) +
    lit(
      'm',
      path(
        'M108 186 Q112 160 200 160 T292 186 Q298 214 284 212 Q270 208 268 194 Q250 190 246 212 Q240 238 226 232 Q214 224 212 198 Q186 196 180 214 Q172 232 160 226 Q148 216 148 198 Q124 196 122 208 Q104 214 108 186Z',
        '#A6501A',
      ),
    ) +
    ellipse(160, 176, 30, 6, '#FFC98A', 'opacity=".7"') +
    cherry(200, 146),
)
export const cupcake =
  shadow(200, 334, 100, 18) +
  lit('l', path('M108 214 H292 L268 318 Q264 334 248 334 H152 Q136 334 132 318Z', '#00A88E')) +
  line('M146 222 L158 326 M182 222 L186 328 M218 222 L214 328 M254 222 L242 326', '#fff', 6, 'opacity=".5"') +
  lit(
    'l',
    path(
      'M92 216 C84 178 116 164 132 168 C126 132 160 120 176 126 C178 92 224 92 226 126 C250 118 276 138 268 168 C296 166 314 184 308 216 Q200 246 92 216Z',
      '#F58FB0',
    ),
  ) +
  line('M124 190 Q200 216 282 186 M152 150 Q204 172 254 146', '#fff', 7, 'opacity=".45"') +
  sprinkles(20, 200, 176, 80, 30) +
  cherry(200, 92)
const churro = (x, a) =>
  put(
    x,
    250,
    lit('m', rect(-15, -190, 30, 220, 14, '#C9762C')) +
      line('M-5 -176 V18 M6 -176 V18', '#8A4A18', 3, 'opacity=".55"') +
      crumbs(26, 0, -90, 11, 90, '#FFF6E0', 5, 3),
    1,
    a,
  )
export const churros =
  shadow(200, 336, 120, 20) +
  churro(132, -14) +
  churro(168, -5) +
  churro(206, 2) +
  churro(242, 9) +
  churro(272, 16) +
  lit('l', path('M104 196 H296 L276 318 Q272 334 256 334 H144 Q128 334 124 318Z', '#FFD25E')) +
  path('M104 196 H296 L291 226 H109Z', '#EA4B35') +
  lit(
    's',
    path('M200 300 C150 268 168 238 190 246 Q198 250 200 258 Q202 250 210 246 C232 238 250 268 200 300Z', '#EA4B35'),
  )

const scoop = (x, y, colour, r = 60) =>
  lit(
    'l',
    path(
      `M${x - r} ${y} C${x - r - 4} ${y - r * 1.4} ${x + r + 4} ${y - r * 1.4} ${x + r} ${y} Q${x + r * 0.8} ${y + 22} ${x + r * 0.5} ${y + 6} Q${x + r * 0.2} ${y + 26} ${x - r * 0.1} ${y + 8} Q${x - r * 0.4} ${y + 26} ${x - r * 0.6} ${y + 6} Q${x - r * 0.9} ${y + 18} ${x - r} ${y}Z`,
      colour,
    ),
  ) + ellipse(x - r * 0.4, y - r * 0.62, r * 0.3, r * 0.14, '#fff', 'opacity=".5"')
export const cone = (...colours) =>
  shadow(200, 334, 60, 14) +
  lit('m', path('M138 170 H262 L210 322 Q200 336 190 322Z', '#E2A04C')) +
  line('M152 196 L214 304 M182 180 L230 264 M248 196 L186 304 M218 180 L170 264', '#A8672A', 5, 'opacity=".6"') +
  colours.map((colour, i) => scoop(200, 172 - i * 66, colour, 66 - i * 5)).join('')
export const sundae =
  shadow(200, 336, 100, 18) +
  scoop(150, 150, '#FFF3D6', 54) +
  scoop(250, 150, '#F58FB0', 54) +
  scoop(200, 118, '#7A4526', 58) +
  lit(
    's',
    path(
      'M150 92 Q160 52 200 52 T250 92 Q248 120 236 108 Q226 98 220 116 Q210 136 202 114 Q190 100 178 114 Q160 122 150 92Z',
      '#4A2414',
    ),
  ) +
  cherry(200, 42) +
  lit('s', put(286, 76, rect(-9, -60, 18, 120, 6, '#E2A04C'), 1, 24)) +
  lit(
    'l',
    path(
      'M82 148 Q200 186 318 148 C308 226 262 254 218 260 V304 H182 V260 C138 254 92 226 82 148Z',
      '#CFE9F0',
      'opacity=".85"',
    ),
  ) +
  lit('w', ellipse(200, 318, 74, 16, '#E8F3F6')) +
  line('M106 178 Q116 218 146 236', '#fff', 9, 'opacity=".8"')
const lolly = (x, a, top, low, s = 1) =>
  put(
    x,
    330,
    lit('s', rect(-11, -90, 22, 90, 9, '#E9C48F')) +
      lit('l', path('M-54 -82 V-218 Q-54 -274 0 -274 T54 -218 V-82 Q54 -70 42 -70 H-42 Q-54 -70 -54 -82Z', top)) +
      path('M-54 -160 Q-28 -176 0 -160 T54 -160 V-82 Q54 -70 42 -70 H-42 Q-54 -70 -54 -82Z', low, 'opacity=".9"') +
      line('M-28 -226 V-108', '#fff', 11, 'opacity=".5"'),
    s,
    a,
  )
export const lollies =
  shadow(200, 332, 130, 20) + lolly(138, -10, '#FFB52E', '#F0642B') + lolly(262, 10, '#9CD65A', '#33A06F')

const icedCup = (drink, foam) =>
  shadow(200, 340, 100, 18) +
  line('M222 120 L244 10', '#00A88E', 14) +
  lit('l', path('M116 96 H284 L262 322 Q260 340 242 340 H158 Q140 340 138 322Z', drink)) +
  path('M116 96 H284 L277 166 Q240 190 200 168 T123 166Z', foam) +
  [
    [162, 196, 12],
    [226, 214, -16],
    [186, 252, 24],
  ]
    .map(([x, y, a]) => put(x, y, rect(-22, -22, 44, 44, 9, '#fff', 'opacity=".32"'), 1, a))
    .join('') +
  lit('w', path('M106 96 Q110 44 200 44 T294 96Z', '#EAF3F8', 'opacity=".75"'), rect(100, 88, 200, 18, 9, '#fff')) +
  line('M142 122 L156 300', '#fff', 8, 'opacity=".45"')
export const icedCoffee = icedCup('#8A5530', '#F3DFC3')
export const mug = (drink, top) =>
  shadow(200, 336, 120, 20) +
  lit('w', line('M284 182 q66 -4 60 48 q-8 52 -72 44', '#EA4B35', 24)) +
  lit('l', path('M92 140 H300 V292 Q300 334 258 334 H134 Q92 334 92 292Z', '#EA4B35')) +
  lit('w', ellipse(196, 140, 104, 28, '#FFE9E4')) +
  ellipse(196, 143, 92, 22, drink) +
  top
export const cocoa = mug(
  '#6A3823',
  lit(
    's',
    ...[
      [160, 132, 8],
      [204, 126, -10],
      [238, 138, 14],
      [186, 148, 0],
    ].map(([x, y, a]) => put(x, y, rect(-17, -13, 34, 26, 8, '#FFFDF8'), 1, a)),
  ) + line('M160 92 q-14 -16 0 -32 t0 -32 M226 92 q-14 -16 0 -32 t0 -32', '#fff', 9, 'opacity=".6"'),
)
export const coconut =
  shadow(200, 332, 130, 22) +
  line('M214 130 L262 10', '#EA4B35', 13) +
  lit('l', path('M64 206 C60 130 120 96 200 96 S340 130 336 206 C334 290 270 330 200 330 S66 290 64 206Z', '#6DAE3C')) +
  lit('m', path('M104 128 Q150 92 206 94 T298 130 Q260 160 200 160 T104 128Z', '#FFF6DC')) +
  ellipse(204, 126, 52, 15, '#DCEBF0') +
  line('M112 186 Q96 240 128 290', '#B9E08A', 12, 'opacity=".6"') +
  put(
    292,
    112,
    lit(
      's',
      ...[0, 72, 144, 216, 288].map((a) => put(0, 0, ellipse(0, -19, 12, 17, '#F58FB0'), 1, a)),
      circle(0, 0, 9, '#FFC83A'),
    ),
  )
export const juice = (colour, flesh, peel) => glass(colour, { straw: '#0066CC', top: slice(268, 96, 38, peel, flesh) })
export const hibiscus = glass('#B3123F', { straw: '#FFC83A', top: herbs(6, 196, 116, 46, 8, 4) })
export const beer =
  shadow(200, 338, 120, 20) +
  lit('w', line('M282 166 q64 -6 60 56 q-4 60 -64 58', '#DCEBF2', 22)) +
  lit('l', path('M104 108 H292 L282 320 Q280 336 264 336 H132 Q116 336 114 320Z', '#F6B22E')) +
  line('M148 160 V306 M198 160 V306 M246 160 V306', '#FFE08A', 12, 'opacity=".6"') +
  lit(
    'm',
    path(
      'M96 122 C84 88 118 70 138 80 C146 50 196 48 206 72 C232 50 272 62 270 88 C300 86 310 112 298 130 Q284 154 268 132 Q250 122 244 146 Q232 164 220 138 Q170 122 150 140 Q128 156 96 122Z',
      '#FFFBF0',
    ),
  )
