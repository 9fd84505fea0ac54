// Meals from many kitchens. Like the foods in food.mjs they stand on y = 330 around x = 200.
import { C, circle, ellipse, line, lit, path, put, rect, scatter, shadow } from '../kit.mjs'
import { board, bowl, dip, disc, drumstick, grains, herbs, plate, slice, crumbs, steam } from './food.mjs'
import { dome, strand, tajada, whiteCheese } from './panama.mjs'

const bits = (n, x, y, rx, ry, colours, seed = 3, size = 9) =>
  lit(
    's',
    scatter(
      n,
      x,
      y,
      rx,
      ry,
      (r, i) => rect(-size, -size * 0.6, size * 2, size * 1.2, 4, colours[i % colours.length]),
      seed,
    ),
  )
/** A black pan seen from the side. */
const pan = (food) =>
  shadow(200, 326, 170, 24) +
  lit('m', rect(330, 262, 76, 20, 10, '#3B4256')) +
  lit('m', path('M40 262 H360 Q350 326 300 326 H100 Q50 326 40 262Z', '#2E3450')) +
  ellipse(200, 262, 160, 40, '#3B4256') +
  ellipse(200, 264, 146, 33, '#23283D') +
  food

export const friedEgg = (x, y, s = 1) =>
  put(
    x,
    y,
    lit(
      'w',
      path('M-52 4 C-58 -20 -30 -26 -12 -24 C8 -34 40 -28 48 -10 C60 8 40 24 14 22 C-10 30 -46 24 -52 4Z', '#FFFEFA'),
    ) + lit('s', ellipse(0, -4, 18, 13, '#FFB92E')),
    s,
  )
const avocado = (x, y, a = 0, s = 1) =>
  put(
    x,
    y,
    [0, 1, 2, 3]
      .map((i) =>
        lit(
          's',
          put(i * 13 - 20, i * 3, path('M-12 24 Q-24 -24 4 -30 Q22 -12 10 26Z', i % 2 ? C.avocado : '#A9CB48'), 1, 10),
        ),
      )
      .join(''),
    s,
    a,
  )
const sausage = (x, y, a, s = 1, colour = '#A63A22') =>
  put(
    x,
    y,
    lit('m', rect(-72, -18, 144, 36, 18, colour)) +
      line('M-40 -12 l10 22 M-8 -12 l10 22 M24 -12 l10 22', '#5E1A10', 5, 'opacity=".6"'),
    s,
    a,
  )
const shrimp = (x, y, a = 0, s = 1) =>
  put(
    x,
    y,
    lit('m', line('M-20 12 A24 24 0 1 1 20 12', C.shrimp, 18)) +
      line('M-14 -14 l6 7 M2 -22 l0 9 M18 -12 l-7 6', '#F0653F', 3.5) +
      lit('s', path('M18 10 L34 26 L12 24Z', '#F0653F')),
    s,
    a,
  )

export const hotDog =
  shadow(200, 326, 175, 26) +
  lit('l', rect(52, 216, 296, 100, 48, C.bun)) +
  lit('m', rect(28, 206, 344, 58, 29, '#C8452B')) +
  lit('s', line('M58 232 q16 -22 32 0 t32 0 t32 0 t32 0 t32 0 t32 0 t32 0 t32 0 t28 0', '#FFD24A', 11)) +
  lit('l', path('M50 262 Q200 296 350 262 Q356 326 306 326 H94 Q44 326 50 262Z', '#F3B058'))

const wing = (x, y, a, s = 1) =>
  put(
    x,
    y,
    lit(
      'm',
      path('M-58 10 C-70 -22 -36 -42 -8 -24 C14 -48 56 -34 58 -4 C60 22 26 28 4 12 C-12 40 -50 38 -58 10Z', '#B8441A'),
    ) +
      line('M-40 -10 Q-26 -24 -10 -14 M10 -20 Q24 -30 38 -16', '#FFB27A', 7, 'opacity=".75"') +
      crumbs(6, 0, 2, 40, 16, '#FFF0C9', 5, 3.5),
    s,
    a,
  )
export const wings = plate(
  wing(112, 262, -8) +
    wing(288, 258, 12) +
    wing(160, 224, 6) +
    wing(246, 220, -10) +
    wing(200, 188, 3) +
    put(330, 232, lit('s', rect(-9, -50, 18, 80, 8, '#A6D05A')), 1, 22) +
    dip(196, 262, '#F4F7FF', 1),
)
export const nuggets = plate(
  disc(110, 262, 0.9, -8, C.fried) +
    disc(288, 262, 0.9, 10, C.fried) +
    disc(150, 230, 0.95, 6, '#EBA63C') +
    disc(250, 228, 0.95, -8, C.fried) +
    disc(200, 196, 0.95, 3, '#EBA63C') +
    dip(198, 262, '#D9351F', 1),
)
const ring = (x, y, a, s = 1) =>
  put(
    x,
    y,
    lit('m', ellipse(0, 0, 48, 27, 'none', 'stroke="#E39B36" stroke-width="23"')) +
      crumbs(12, 0, 2, 52, 26, '#FFE0A0', 4, 3.5),
    s,
    a,
  )
export const onionRings = plate(
  ring(112, 260, -6) +
    ring(288, 260, 8) +
    ring(198, 264, 2) +
    ring(152, 222, 8) +
    ring(248, 220, -8) +
    ring(200, 182, 4),
)

const sticks = (n, x, y, rx, ry, seed) =>
  lit(
    's',
    scatter(n, x, y, rx, ry, (r, i) => rect(-44, -9, 88, 18, 5, i % 3 ? '#FFCF52' : '#F6B93A'), seed),
  )
export const loadedFries = plate(
  sticks(34, 200, 244, 96, 34, 5) +
    lit(
      's',
      path(
        'M92 226 Q130 180 198 178 Q276 178 308 226 Q300 252 284 236 Q270 222 260 246 Q248 274 234 246 Q222 226 206 242 Q194 278 176 250 Q162 226 146 244 Q128 262 118 240 Q100 250 92 226Z',
        '#FFC32E',
      ),
    ) +
    bits(16, 200, 208, 78, 20, ['#A63A22', '#C4553A'], 4, 9) +
    herbs(10, 200, 206, 76, 18, 7),
)
export const salchipapas = plate(
  sticks(30, 200, 248, 100, 34, 8) +
    [
      [120, 236, 20],
      [168, 206, -14],
      [222, 232, 10],
      [262, 204, -24],
      [288, 246, 16],
      [206, 180, 4],
    ]
      .map(([x, y, a]) =>
        put(x, y, lit('m', rect(-30, -14, 60, 28, 13, '#C2452D')) + ellipse(26, 0, 7, 12, '#F0A58C'), 1, a),
      )
      .join('') +
    lit('s', line('M112 216 q18 -18 36 0 t36 0 t36 0 t36 0 t34 0', '#FF9DAE', 9)) +
    line('M130 190 q16 -14 32 0 t32 0 t32 0 t32 0', '#FFD24A', 8),
)

export const roastChicken = plate(
  lit('l', path('M74 256 C66 184 138 146 204 150 C284 150 336 206 322 258 C304 304 100 306 74 256Z', '#D07A2A')) +
    ellipse(150, 192, 48, 18, '#FFD7A0', 'opacity=".55" transform="rotate(-24 150 192)"') +
    drumstick(262, 236, 1.05, -24) +
    put(
      128,
      244,
      lit('m', path('M-46 10 C-50 -22 -8 -34 22 -22 C44 -12 36 18 10 20 C-12 34 -42 30 -46 10Z', '#BE651E')),
      1,
      12,
    ) +
    crumbs(24, 200, 196, 90, 32, '#7A3410', 6, 3.5) +
    herbs(9, 200, 290, 120, 8, 6) +
    slice(92, 286, 24, '#F2C230', '#FFE98A'),
)
export const friedChicken =
  shadow(200, 336, 130, 22) +
  drumstick(118, 120, 0.9, -118) +
  drumstick(286, 118, 0.9, -62) +
  drumstick(200, 92, 0.95, -90) +
  disc(146, 140, 1, 20, C.fried) +
  disc(252, 142, 1, -20, C.fried) +
  disc(200, 150, 1, 0, '#EBA63C') +
  lit('l', path('M80 160 Q200 190 320 160 L292 316 Q288 334 270 334 H130 Q112 334 108 316Z', '#FFFFFF')) +
  path(
    'M112 168 Q138 175 160 178 L172 334 H142Z M182 181 Q200 182 218 181 L212 334 H188Z M240 178 Q262 175 288 168 L258 334 H228Z',
    '#F0642B',
  )

/** Noodles under a sauce. */
const pasta = (noodle, thread, over) =>
  plate(
    dome(200, 286, 118, 92, noodle) +
      lit(
        's',
        line(
          'M92 266 Q140 210 200 232 T306 256 M104 240 Q160 190 220 206 T296 232 M96 282 Q170 244 230 262 T312 278 M134 216 Q190 250 262 214 M112 258 Q180 284 280 244',
          thread,
          8,
        ),
      ) +
      over,
  )
export const bolognese = pasta(
  '#F6CF74',
  '#FFE09A',
  lit(
    'm',
    path(
      'M124 226 C116 176 160 158 202 160 C248 158 286 178 276 226 Q262 250 244 232 Q222 254 200 236 Q176 254 158 234 Q136 250 124 226Z',
      '#B5321C',
    ),
  ) +
    bits(20, 200, 200, 56, 24, ['#8C2413', '#D5573A'], 6, 7) +
    crumbs(16, 200, 186, 44, 14, '#FFF8E6', 9, 5) +
    herbs(4, 200, 172, 26, 8, 4),
)
export const alfredo = pasta(
  '#FBE3A6',
  '#FFF1C8',
  lit(
    'm',
    path(
      'M124 232 C116 184 160 166 202 168 C248 166 286 186 276 232 Q262 252 244 236 Q222 256 200 240 Q176 256 158 238 Q136 252 124 232Z',
      '#FFFAF0',
    ),
  ) +
    [
      [158, 206, -10],
      [240, 204, 14],
      [200, 186, 4],
    ]
      .map(([x, y, a]) => put(x, y, lit('s', path('M-22 4 Q-20 -20 0 -20 T22 4 H7 V20 H-7 V4Z', '#D9B48C')), 1, a))
      .join('') +
    herbs(12, 200, 214, 60, 20, 8),
)
export const lasagna = plate(
  lit('m', rect(86, 254, 228, 30, 8, '#F2C46B')) +
    lit('s', rect(82, 236, 236, 22, 9, '#B5321C')) +
    lit('m', rect(88, 214, 224, 24, 8, '#F7D27A')) +
    lit('s', rect(82, 196, 236, 20, 9, '#C9402A')) +
    lit('m', rect(88, 172, 224, 26, 8, '#F2C46B')) +
    lit(
      'm',
      path(
        'M80 178 Q84 146 120 148 H282 Q318 148 320 178 Q316 214 300 192 Q286 172 272 196 Q262 224 248 194 Q232 176 212 190 Q196 210 182 190 Q164 176 148 196 Q134 222 120 194 Q104 182 96 198 Q80 206 80 178Z',
        '#FFCB47',
      ),
    ) +
    crumbs(18, 200, 166, 92, 10, '#C8691C', 6, 6) +
    herbs(5, 210, 158, 40, 8, 4),
)
export const garlicBread = board(
  [
    [96, 246, -6],
    [168, 238, 4],
    [240, 240, -4],
    [310, 246, 6],
  ]
    .map(([x, y, a]) =>
      put(
        x,
        y,
        lit('m', path('M-40 30 C-52 -50 -24 -76 4 -76 C34 -76 52 -46 42 30 Q0 48 -40 30Z', '#D98E3F')) +
          path('M-28 22 C-38 -42 -18 -62 4 -62 C26 -62 38 -38 30 22 Q0 34 -28 22Z', '#FBE0A0') +
          crumbs(8, 0, -14, 22, 34, '#E5AE4E', 5, 5) +
          herbs(7, -4, -14, 22, 34, 9),
        1,
        a,
      ),
    )
    .join(''),
)

const leaves = (n, seed) =>
  lit(
    's',
    scatter(
      n,
      200,
      172,
      116,
      34,
      (r) =>
        path(
          'M-30 4 Q-26 -22 0 -20 Q30 -24 32 2 Q20 20 2 14 Q-18 22 -30 4Z',
          ['#86C440', '#A5D65A', '#5FA63A'][Math.floor(r(0, 2.9))],
        ),
      seed,
    ),
  )
export const caesar = bowl(
  leaves(30, 4) +
    bits(11, 200, 164, 92, 26, ['#E2A04C', '#F0BB6A'], 8, 13) +
    crumbs(20, 200, 160, 90, 26, '#FFFDF0', 5, 8),
  '#5B7DB1',
  '#EEF3FA',
)
export const greenSalad = bowl(
  leaves(30, 7) +
    lit(
      's',
      ...[
        [120, 168],
        [170, 146],
        [236, 150],
        [284, 172],
        [204, 178],
      ].map(([x, y]) => circle(x, y, 17, C.tomato)),
    ) +
    avocado(222, 172, 8, 0.9) +
    lit('s', line('M130 186 q26 -20 52 2 M250 186 q20 -18 40 0', C.onion, 6)),
  '#E9B44C',
  '#FFF4DC',
)
export const fruitBowl = bowl(
  lit(
    'm',
    circle(112, 178, 30, '#FF8A3D'),
    circle(168, 156, 30, '#8CC63F'),
    circle(226, 152, 30, '#E3243B'),
    circle(284, 176, 30, '#FFD24A'),
  ) +
    lit(
      's',
      ...[
        [140, 188],
        [196, 186],
        [252, 188],
        [200, 150],
      ].map(([x, y]) => circle(x, y, 17, '#5B3A8C')),
    ) +
    slice(168, 156, 26, '#7CB342', '#D4E88A') +
    herbs(5, 200, 160, 90, 20, 3),
  '#F28AA6',
  '#FFF0F4',
)

const nigiri = (x, y, top, s = 1) =>
  put(
    x,
    y,
    lit('w', rect(-46, -8, 92, 40, 18, '#FFFDF6')) +
      lit('m', path('M-54 2 Q-52 -30 0 -32 Q52 -30 56 2 Q30 -8 0 -8 Q-30 -8 -54 2Z', top)) +
      line('M-30 -24 l12 14 M-6 -29 l12 16 M20 -27 l12 16', '#fff', 4, 'opacity=".65"'),
    s,
  )
export const nigiris = board(
  nigiri(104, 190, C.salmon) +
    nigiri(208, 186, '#F2617A') +
    nigiri(312, 190, '#FFC9A8') +
    nigiri(88, 250, '#F2617A') +
    nigiri(200, 250, C.salmon) +
    nigiri(312, 250, '#FFB347'),
)
export const ramen =
  steam +
  bowl(
    ellipse(200, 198, 134, 36, '#E0A049') +
      lit('s', line('M84 196 q28 -22 56 0 t56 0 M92 210 q28 -20 56 0 t56 0 t40 -4', '#FBE2A0', 9)) +
      lit(
        'm',
        put(288, 154, rect(-28, -52, 56, 84, 5, C.nori), 1, 10),
        put(138, 172, ellipse(0, 0, 38, 24, '#E8B08C'), 1, -10),
        put(226, 174, ellipse(0, 0, 30, 22, '#FFFDF6'), 1, 6),
      ) +
      lit('s', ellipse(227, 174, 14, 10, '#FF9F2E')) +
      line('M112 170 q26 -14 52 0', '#B5653A', 5) +
      scatter(16, 190, 204, 80, 12, () => circle(0, 0, 5, 'none', 'stroke="#5FA63A" stroke-width="4"'), 6),
    '#B3261E',
    '#FFE9D6',
  )
export const friedRice = bowl(
  lit('m', path('M72 200 C74 130 140 110 200 110 S326 130 328 200 Q200 236 72 200Z', '#F0D28C')) +
    grains(90, 200, 166, 110, 46, '#D9AE55', 3) +
    bits(18, 200, 166, 104, 42, ['#FFD24A', '#F28C28', '#7DBB3C'], 11, 8) +
    shrimp(150, 146, -10, 0.95) +
    shrimp(240, 140, 20, 0.95) +
    shrimp(196, 176, 0, 0.85),
  '#23283D',
  '#4E5675',
)
export const noodleBox =
  shadow(200, 336, 120, 20) +
  line('M262 150 L330 22 M236 146 L296 14', '#8A4A28', 10) +
  lit(
    's',
    line(
      'M100 132 q20 -50 50 -14 t50 -10 t50 6 t48 22 M110 118 q30 -46 64 -18 t60 -6 t56 26 M124 140 q40 -30 80 0 t76 -4',
      '#F2B950',
      15,
    ),
  ) +
  bits(12, 200, 110, 74, 16, ['#E0533A', '#7DBB3C', '#B35C2A'], 5, 11) +
  lit('l', path('M84 136 H316 L290 318 Q288 334 272 334 H128 Q112 334 110 318Z', '#FFFFFF')) +
  path('M84 136 L128 176 L112 330 Q108 326 108 318Z', '#E4E9F2') +
  lit('s', circle(206, 238, 42, '#D9291C')) +
  line('M186 238 q10 -14 20 0 t20 0 M186 252 q10 -14 20 0 t20 0', '#FFE9A8', 6)
const dumpling = (x, y, s = 1, colour = '#FFF6E2') =>
  put(
    x,
    y,
    lit('m', path('M-44 20 C-50 -10 -30 -24 0 -30 C30 -24 50 -10 44 20 Q0 40 -44 20Z', colour)) +
      line('M0 -28 Q-16 -14 -22 4 M0 -28 V2 M0 -28 Q16 -14 22 4', '#E3C793', 4),
    s,
  )
export const dumplings =
  put(0, 84, steam) +
  shadow(200, 330, 160, 22) +
  lit('m', rect(52, 250, 296, 74, 14, '#D9A35C')) +
  line('M58 288 H342', '#A8743C', 7) +
  lit('m', ellipse(200, 250, 150, 42, '#E8BC7A')) +
  ellipse(200, 252, 132, 33, '#F7E3BC') +
  dumpling(124, 240) +
  dumpling(276, 240) +
  dumpling(200, 226) +
  dumpling(162, 256) +
  dumpling(240, 256)
export const wonton =
  steam +
  bowl(
    ellipse(200, 198, 134, 36, '#F3CE7A') +
      dumpling(132, 180, 0.9) +
      dumpling(262, 180, 0.9) +
      dumpling(198, 172, 0.95) +
      herbs(12, 200, 206, 104, 16, 5) +
      lit('s', line('M94 200 q16 -16 32 0 M270 206 q14 -14 30 0', '#F28C28', 8)),
    '#E9EEF7',
    '#FFFFFF',
  )

/** Half of it in foil; `fill` are the colours that look out. */
const wrap = (x, a, fill, s = 1) =>
  put(
    x,
    330,
    lit(
      's',
      scatter(
        16,
        0,
        -238,
        40,
        20,
        (r, i) => path('M-16 4 Q-12 -16 4 -14 Q20 -10 16 6 Q0 16 -16 4Z', fill[i % fill.length]),
        6,
      ),
    ) +
      lit('l', path('M-54 -226 Q0 -204 54 -226 L48 -20 Q46 0 26 0 H-26 Q-46 0 -48 -20Z', '#F6D596')) +
      crumbs(12, 0, -170, 36, 34, '#C98A3C', 4, 6) +
      lit(
        'm',
        path(
          'M-53 -128 L-30 -112 L-8 -130 L14 -112 L34 -130 L52 -116 L48 -20 Q46 0 26 0 H-26 Q-46 0 -48 -20Z',
          '#CBD5E3',
        ),
      ) +
      line('M-30 -96 L-24 -20 M14 -92 L8 -24', '#fff', 5, 'opacity=".7"'),
    s,
    a,
  )
export const shawarma =
  shadow(200, 330, 130, 22) +
  wrap(152, -9, ['#B5653A', '#86C440', '#8C3D1E', '#F4F7FF']) +
  wrap(252, 9, ['#B5653A', '#F4F7FF', '#EA4B35', '#86C440'])
export const burrito = board(
  [
    [106, 230, -8],
    [294, 230, 8],
  ]
    .map(([x, y, a]) =>
      put(
        x,
        y,
        lit('l', rect(-92, -48, 184, 96, 44, '#F2CF8C')) +
          crumbs(10, -20, -10, 54, 24, '#C98A3C', 4, 7) +
          lit('m', ellipse(a > 0 ? 62 : -62, 0, 34, 47, '#F8DEA8')) +
          put(
            a > 0 ? 62 : -62,
            0,
            bits(20, 0, 0, 20, 32, ['#5B2A2A', '#FFF6DF', '#EA4B35', '#86C440', '#B5512F'], 5, 7),
          ),
        0.94,
        a,
      ),
    )
    .join(''),
)
const triangle = (x, y, a, colour = '#F2BC55', s = 1) =>
  put(
    x,
    y,
    lit('s', path('M-38 26 Q-44 22 -38 14 L-8 -32 Q0 -40 8 -32 L38 14 Q44 22 36 26 Q0 34 -38 26Z', colour)) +
      crumbs(6, 0, 4, 18, 14, '#C98528', 5, 4),
    s,
    a,
  )
export const nachos = plate(
  [
    [96, 258, -20],
    [300, 258, 24],
    [140, 268, 30],
    [258, 270, -26],
    [128, 222, -8],
    [274, 222, 14],
    [176, 240, 50],
    [226, 238, -44],
    [166, 196, -24],
    [236, 194, 20],
    [200, 176, 0],
  ]
    .map(([x, y, a]) => triangle(x, y, a, '#F2BC55', 1.06))
    .join('') +
    lit(
      's',
      path(
        'M120 212 Q160 176 206 182 Q260 180 282 214 Q272 240 258 222 Q244 208 232 232 Q220 256 206 230 Q194 214 180 232 Q164 250 154 226 Q134 234 120 212Z',
        '#FFC32E',
      ),
    ) +
    lit(
      's',
      ...[
        [160, 200],
        [206, 204],
        [246, 206],
      ].map(([x, y]) => circle(x, y, 10, '#5FA63A')),
    ) +
    bits(10, 200, 200, 60, 12, ['#EA4B35', '#5B2A2A'], 9, 6) +
    dip(200, 268, C.avocado, 0.9),
)
const wedge = (x, y, a) =>
  put(
    x,
    y,
    lit('s', rect(-92, 34, 184, 16, 8, '#D9A04C')) +
      lit(
        's',
        path(
          'M-90 24 H90 V36 Q78 62 66 38 Q48 36 36 52 Q24 66 12 40 Q-12 32 -26 44 Q-42 64 -54 40 Q-76 34 -90 38Z',
          '#FFC32E',
        ),
      ) +
      lit('m', path('M-94 24 Q-98 14 -88 6 L-12 -88 Q0 -100 12 -88 L88 6 Q98 14 94 24 Q0 42 -94 24Z', '#F3C87A')) +
      crumbs(16, 0, -14, 44, 30, '#B87224', 7, 9),
    1,
    a,
  )
export const quesadilla = plate(
  wedge(120, 222, -12) + wedge(284, 222, 12) + wedge(200, 250, 0) + dip(306, 286, C.avocado, 0.7),
)
const kernels = scatter(30, 0, 0, 90, 30, () => ellipse(0, 0, 5, 3, '#C98A3C', 'opacity=".5"'), 4)
/** A round corn cake cut open; `fill` are the colours inside. */
export const arepa = (fill) =>
  shadow(200, 328, 150, 26) +
  lit('l', rect(66, 264, 268, 62, 31, '#F6D88E')) +
  lit(
    's',
    scatter(
      60,
      200,
      232,
      120,
      34,
      (r, i) => path('M-24 4 Q-18 -18 4 -16 Q28 -12 24 6 Q0 20 -24 4Z', fill[i % fill.length]),
      5,
    ),
  ) +
  put(
    0,
    -24,
    lit('l', path('M62 226 C60 150 130 138 200 138 S340 150 338 226 Q334 244 310 240 H90 Q66 244 62 226Z', '#F9E2A4')) +
      put(200, 186, kernels),
  )
export const cachapa = plate(
  lit('l', path('M62 282 C66 190 132 154 206 154 C284 154 334 196 338 282 Q200 306 62 282Z', '#F5BD3A')) +
    put(200, 226, kernels) +
    whiteCheese(146, 284, -4) +
    whiteCheese(206, 290, 3) +
    whiteCheese(262, 284, -3) +
    lit('s', path('M160 186 Q200 164 240 186 Q236 206 222 200 Q210 226 200 202 Q180 206 160 186Z', '#FFF3B8')),
)
const beans = (x, y, w, h) =>
  dome(x, y, w, h, C.beans) + scatter(20, x, y - h * 0.4, w * 0.72, h * 0.32, () => ellipse(0, 0, 8, 5, '#8A4A42'), 4)
const rice = (x, y, w, h) => dome(x, y, w, h, '#FFFDF6') + grains(40, x, y - h * 0.42, w * 0.72, h * 0.34, '#EFE6CF', 4)
export const pabellon = plate(
  rice(200, 262, 62, 96) +
    beans(106, 276, 56, 76) +
    dome(294, 276, 58, 80, '#9A3B1D') +
    lit('s', scatter(28, 294, 238, 38, 28, strand, 9)) +
    tajada(140, 296, -4, 0.85) +
    tajada(206, 300, 3, 0.85) +
    tajada(266, 296, 6, 0.8),
)
export const bandeja = plate(
  rice(118, 268, 62, 84) +
    beans(274, 268, 64, 76) +
    friedEgg(124, 200, 0.92) +
    sausage(236, 284, -6, 0.86) +
    tajada(120, 292, 4, 0.9) +
    avocado(318, 262, 10, 0.8),
)
export const lomoSaltado = plate(
  rice(108, 276, 56, 82) +
    sticks(14, 276, 262, 56, 20, 4) +
    bits(14, 212, 238, 62, 28, ['#6A3823', '#8C4A2B', '#5A2D18'], 6, 19) +
    lit(
      's',
      ...[
        [190, 214, 10],
        [246, 230, -30],
        [218, 264, 20],
      ].map(([x, y, a]) => put(x, y, path('M-22 8 Q0 -24 22 8 Q0 18 -22 8Z', C.tomato), 1, a)),
    ) +
    lit('s', line('M176 244 q20 -18 40 0 M232 208 q20 -16 38 2', C.onion, 8)) +
    herbs(7, 220, 226, 60, 20, 5),
)

export const steak = board(
  lit(
    'l',
    path(
      'M62 250 C48 190 108 150 176 160 C232 142 306 168 304 220 C304 268 240 282 176 276 C124 290 72 288 62 250Z',
      '#7A3A20',
    ),
  ) +
    lit(
      's',
      path(
        'M62 250 C60 262 74 282 110 280 C160 290 290 284 304 220 C306 262 250 296 176 290 C110 302 66 288 62 250Z',
        '#F1D3A8',
      ),
    ) +
    line('M110 186 L170 260 M150 172 L214 262 M196 168 L252 248', '#3E1D10', 9, 'opacity=".65"') +
    put(330, 250, dip(0, 0, '#5FA63A', 0.8)) +
    herbs(4, 180, 206, 40, 16, 4),
)
export const ribs = board(
  [0, 1, 2, 3, 4, 5].map((i) => lit('s', rect(74 + i * 46, 142, 20, 132, 10, '#FFF3E0'))).join('') +
    lit(
      'l',
      path('M48 190 Q50 168 76 170 H322 Q350 168 352 192 L346 258 Q342 278 320 274 H80 Q56 278 54 258Z', '#9C3517'),
    ) +
    line(
      'M104 182 Q98 224 106 264 M150 180 Q144 224 152 266 M196 180 Q190 224 198 266 M242 180 Q236 224 244 266 M288 182 Q282 224 290 264',
      '#5E1A0C',
      6,
      'opacity=".55"',
    ) +
    line('M70 192 Q180 178 320 192', '#FFB27A', 9, 'opacity=".6"') +
    crumbs(20, 200, 226, 124, 26, '#FFE0A0', 5, 4),
)
export const chorizos = plate(
  sausage(140, 262, 6, 1.05) +
    sausage(262, 256, -8, 1.05) +
    sausage(200, 220, 2, 1.1) +
    disc(112, 292, 0.7, 4) +
    disc(290, 290, 0.7, -6) +
    dip(200, 276, '#5FA63A', 0.86),
)
export const garlicShrimp = pan(
  [
    [110, 244, -10],
    [170, 226, 20],
    [238, 228, -16],
    [296, 246, 10],
    [140, 266, 30],
    [204, 262, -6],
    [264, 270, 24],
  ]
    .map(([x, y, a]) => shrimp(x, y, a, 1.05))
    .join('') +
    crumbs(22, 200, 256, 120, 20, '#FFF3C4', 5, 6) +
    herbs(14, 200, 250, 120, 22, 7) +
    slice(322, 240, 24, '#F2C230', '#FFE98A'),
)
export const seafoodSoup =
  steam +
  bowl(
    ellipse(200, 198, 134, 36, '#E8762D') +
      shrimp(126, 176, -8) +
      shrimp(206, 166, 14) +
      [
        [272, 178, 10],
        [164, 202, -14],
        [240, 202, 8],
      ]
        .map(([x, y, a]) =>
          put(
            x,
            y,
            lit('m', path('M-34 4 Q-20 -26 16 -22 Q40 -12 34 8 Q0 24 -34 4Z', '#2E3450')) +
              ellipse(2, 0, 18, 8, '#FFB27A'),
            1,
            a,
          ),
        )
        .join('') +
      herbs(10, 200, 192, 104, 22, 6),
    '#FFFFFF',
    '#F7F0E6',
  )

export const eggsAndBacon = plate(
  friedEgg(128, 240, 1.15) +
    friedEgg(226, 216, 1.15) +
    [
      [250, 268, -8],
      [262, 288, -4],
    ]
      .map(([x, y, a]) =>
        put(
          x,
          y,
          lit('s', path('M-80 -8 q20 -14 40 0 t40 0 t40 0 t40 0 v16 q-20 14 -40 0 t-40 0 t-40 0 t-40 0Z', '#C43F2E')) +
            line('M-76 0 q20 -14 40 0 t40 0 t40 0 t34 0', '#FFC9A8', 5),
          1,
          a,
        ),
      )
      .join('') +
    lit(
      'm',
      put(
        318,
        214,
        path('M-34 34 V-20 Q-46 -44 -20 -46 H22 Q46 -44 34 -20 V34Z', '#D98E3F') +
          path('M-24 26 V-18 Q-32 -36 -16 -36 H16 Q34 -36 24 -18 V26Z', '#F9DDA8'),
        1,
        12,
      ),
    ),
)
export const cornCakes = plate(
  [
    [200, 272],
    [196, 244],
    [204, 216],
  ]
    .map(
      ([x, y]) =>
        lit(
          'm',
          path(
            `M${x - 112} ${y} Q${x - 110} ${y - 34} ${x} ${y - 36} T${x + 112} ${y} Q${x + 108} ${y + 26} ${x} ${y + 28} T${x - 112} ${y}Z`,
            '#F5C04A',
          ),
        ) + crumbs(14, x, y - 12, 84, 14, '#C98528', 5, 6),
    )
    .join('') +
    whiteCheese(176, 192, -8) +
    whiteCheese(230, 190, 8),
)
