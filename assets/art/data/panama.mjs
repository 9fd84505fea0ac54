import { C, circle, ellipse, line, lit, path, put, rect, scatter, shadow } from '../kit.mjs'
// More dishes of the country, made like those in food.mjs: each stands on y = 330 around x = 200, about 280 wide.
import { bowl, disc, glass, grains, herbs, plate, slice } from './food.mjs'

/** Slice of fried ripe plantain. */
export const tajada = (x, y, a, s = 1) =>
  put(
    x,
    y,
    lit('m', path('M-46 6 Q-42 -20 0 -20 T46 6 Q40 22 0 22 T-46 6Z', '#E9962B')) +
      line('M-26 0 Q0 -10 26 0', '#FFD27A', 6, 'opacity=".7"') +
      scatter(6, 0, 6, 30, 8, () => ellipse(0, 0, 5, 2.5, '#9C5410', 'opacity=".5"'), 6),
    s,
    a,
  )
export const dome = (x, y, w, h, colour) =>
  lit(
    'm',
    path(
      `M${x - w} ${y} C${x - w - 4} ${y - h * 0.86} ${x - w * 0.5} ${y - h} ${x} ${y - h} S${x + w + 4} ${y - h * 0.86} ${x + w} ${y} Q${x} ${y + 22} ${x - w} ${y}Z`,
      colour,
    ),
  )

export const strand = (r) =>
  line(
    `M${-24 - r(0, 8)} 0 Q-6 ${r(-12, -3)} 6 0 T${24 + r(0, 10)} ${r(-3, 3)}`,
    ['#B24A26', '#8F3519', '#C9622F', '#A5401F'][Math.floor(r(0, 3.9))],
    r(8, 12),
  )
export const ropaVieja = plate(
  dome(126, 274, 72, 96, '#FFFDF6') +
    grains(56, 128, 232, 52, 34, '#EFE6CF', 4) +
    dome(252, 284, 88, 94, '#9A3B1D') +
    lit('s', scatter(44, 252, 242, 56, 36, strand, 9)) +
    lit(
      's',
      ...[
        [214, 218, 20, C.tomato],
        [282, 226, -30, '#F7BE45'],
        [246, 256, 8, C.tomato],
        [300, 262, 40, '#7DBB3C'],
        [252, 206, -12, '#7DBB3C'],
      ].map(([x, y, a, c]) => put(x, y, line('M-18 4 Q0 -10 18 4', c, 9), 1, a)),
    ) +
    tajada(108, 292, -6, 0.86) +
    tajada(172, 298, 5, 0.86) +
    herbs(4, 250, 216, 34, 14, 3),
)

const fritter = 'M-88 2 C-74 -30 -34 -40 4 -39 S76 -28 88 0 C74 30 36 40 0 40 S-76 30 -88 2Z'
const carimanola = (x, y, a, s = 1) =>
  put(
    x,
    y,
    lit('m', path(fritter, '#EBA63C')) +
      ellipse(-22, -18, 34, 8, '#FFE3A0', 'opacity=".7" transform="rotate(-8 -22 -18)"') +
      scatter(12, 6, 6, 60, 20, () => ellipse(0, 0, 5, 2.6, '#B76A17', 'opacity=".42"'), 7),
    s,
    a,
  )
const cut = (x, y, a, s = 1) =>
  put(
    x,
    y,
    lit('m', path('M-70 2 C-58 -30 -24 -40 10 -38 V40 C-30 40 -60 28 -70 2Z', '#EBA63C')) +
      lit('s', ellipse(10, 1, 24, 40, '#E19A32')) +
      ellipse(11, 1, 20, 35, '#FFF6D8') +
      lit('s', ellipse(12, 2, 12, 23, '#8C3D1E')) +
      scatter(8, 12, 2, 7, 17, () => circle(0, 0, 3, '#C9622F'), 5),
    s,
    a,
  )
export const carimanolas = plate(
  carimanola(130, 260, 8, 0.94) +
    carimanola(272, 256, -10, 0.94) +
    carimanola(202, 208, -3, 0.98) +
    cut(176, 284, 4, 0.9) +
    herbs(5, 276, 286, 34, 7, 8),
)

const fried = (x, y, a, s, seed) =>
  put(
    x,
    y,
    lit(
      'm',
      path(
        'M-98 6 C-104 -22 -70 -30 -52 -34 C-30 -48 0 -38 20 -42 C52 -48 74 -32 88 -20 C110 -4 96 20 74 26 C48 40 20 30 -6 36 C-40 42 -92 36 -98 6Z',
        '#E7A041',
      ),
    ) +
      lit(
        's',
        ellipse(-42, -8, 26, 13, '#F3BC63'),
        ellipse(24, -14, 32, 14, '#F6C572'),
        ellipse(58, 8, 18, 9, '#F3BC63'),
        ellipse(-4, 16, 24, 9, '#EFB155'),
      ) +
      line('M-8 -4 q10 -5 20 0', '#A65F16', 5, 'opacity=".65"') +
      scatter(9, 0, 0, 78, 24, () => ellipse(0, 0, 6, 3, '#B76A17', 'opacity=".4"'), seed),
    s,
    a,
  )
export const whiteCheese = (x, y, a) =>
  put(
    x,
    y,
    lit('w', rect(-36, -16, 72, 32, 7, '#FFFDF4')) +
      ellipse(-10, 2, 4, 3, '#E8E0C8') +
      ellipse(14, -5, 5, 3, '#E8E0C8') +
      ellipse(4, 8, 3, 2, '#E8E0C8'),
    1,
    a,
  )
export const hojaldres = plate(
  fried(160, 270, 4, 1, 3) +
    fried(232, 236, -7, 0.98, 8) +
    fried(190, 200, 5, 0.92, 5) +
    whiteCheese(264, 280, -8) +
    whiteCheese(302, 266, 14),
)

export const raspado =
  shadow(200, 336, 92, 18) +
  line('M238 150 L282 26', '#0066CC', 13) +
  line('M235 150 L279 30', '#fff', 3, 'opacity=".5"') +
  lit('l', path('M104 168 C98 78 150 42 200 42 S302 78 296 168 Q200 200 104 168Z', '#F4F9FF')) +
  path(
    'M113 128 C120 74 160 48 200 48 S280 74 287 128 Q268 158 246 132 Q230 116 214 146 Q198 176 180 142 Q166 118 148 142 Q128 160 113 128Z',
    '#EF3340',
    'opacity=".93"',
  ) +
  scatter(64, 200, 112, 82, 48, () => rect(-4, -3, 8, 6, 2, '#fff', 'opacity=".42"'), 5) +
  lit(
    's',
    path(
      'M146 84 Q152 58 200 54 Q252 56 258 84 Q262 110 250 110 Q240 108 238 92 Q226 80 218 100 Q214 132 202 132 Q190 130 190 100 Q180 82 170 96 Q166 112 156 110 Q146 106 146 84Z',
      '#FFF8E4',
    ),
  ) +
  lit('m', path('M92 160 Q200 194 308 160 L262 316 Q258 332 240 332 H160 Q142 332 138 316Z', '#fff')) +
  path(
    'M118 172 Q136 176 152 178 L172 332 H160 Q142 332 138 316Z M186 181 Q200 182 214 181 L208 332 H192Z M248 178 Q264 176 282 172 L262 316 Q258 332 240 332 H228Z',
    '#00B6A6',
    'opacity=".92"',
  )

const leafBlade = (x, y, a, c, s = 1) =>
  put(
    x,
    y,
    lit(
      'm',
      path('M-150 6 C-120 -46 -40 -58 30 -50 C92 -44 134 -22 152 4 C120 40 40 56 -30 50 C-92 46 -132 32 -150 6Z', c),
    ) +
      line('M-140 5 Q0 -6 142 4', '#BFE08A', 4, 'opacity=".8"') +
      line(
        'M-92 2 L-64 -34 M-40 -2 L-12 -42 M14 -2 L42 -40 M66 0 L92 -26 M-70 4 L-50 32 M-18 0 L2 42 M38 0 L58 38',
        '#BFE08A',
        2.5,
        'opacity=".45"',
      ),
    s,
    a,
  )
export const tamal =
  shadow(200, 318, 176, 28) +
  leafBlade(200, 268, -12, '#3E8E3A', 1.12) +
  leafBlade(200, 272, 10, '#57A944', 1.14) +
  lit('l', path('M88 238 Q90 170 128 168 H276 Q312 170 314 238 Q314 288 280 290 H122 Q88 288 88 238Z', '#F6C24B')) +
  lit('m', path('M96 214 Q104 162 142 160 H262 Q300 162 306 214 Q300 236 262 238 H142 Q102 236 96 214Z', '#FBD36B')) +
  scatter(40, 200, 232, 100, 42, () => ellipse(0, 0, 4, 2.4, '#DE9A22', 'opacity=".55"'), 6) +
  lit(
    'm',
    put(166, 194, path('M-40 10 Q-38 -24 0 -24 Q40 -22 42 6 Q10 26 -40 10Z', '#C9692C'), 1, -6),
    put(222, 206, path('M-34 8 Q-30 -20 2 -20 Q36 -18 36 6 Q6 22 -34 8Z', '#B85A25'), 1, 8),
  ) +
  lit(
    's',
    put(250, 184, line('M-26 6 Q0 -12 28 4', C.tomato, 10), 1, 6),
    put(140, 216, line('M-20 4 Q0 -8 22 4', C.tomato, 10), 1, -8),
    circle(196, 182, 12, '#6E8B2C'),
    circle(268, 208, 12, '#6E8B2C'),
  ) +
  circle(196, 181, 4, '#E5443A') +
  circle(268, 207, 4, '#E5443A') +
  herbs(5, 200, 202, 70, 18, 4)

const fillet = (x, y, a, s) =>
  put(
    x,
    y,
    lit(
      'm',
      path(
        'M-104 8 C-98 -28 -58 -44 -14 -40 C32 -46 82 -36 106 -6 C116 12 92 30 58 32 C20 42 -20 40 -52 36 C-84 36 -106 26 -104 8Z',
        '#E8A23D',
      ),
    ) +
      scatter(
        40,
        0,
        -2,
        84,
        28,
        (r) => ellipse(0, 0, 6, 4, r(0, 1) > 0.5 ? '#FFD88C' : '#BF7220', 'opacity=".55"'),
        5,
      ) +
      line('M-66 -20 Q-20 -32 26 -28', '#FFE7B0', 7, 'opacity=".65"'),
    s,
    a,
  )
export const corvina = plate(
  disc(96, 262, 0.8, -8) +
    disc(128, 232, 0.8, 8) +
    disc(290, 236, 0.8, -6) +
    fillet(212, 226, -12, 0.98) +
    fillet(196, 268, -3, 1.02) +
    slice(304, 268, 30, '#7DBB3C', '#C5E07A', 10) +
    herbs(6, 196, 250, 76, 14, 11),
)

export const guandu = bowl(
  lit('m', path('M70 200 C72 124 138 104 200 104 S328 124 330 200 Q200 236 70 200Z', '#E9D3B4')) +
    grains(110, 200, 166, 112, 48, '#D4B48C', 3) +
    lit(
      's',
      scatter(34, 200, 162, 108, 46, (r) => ellipse(0, 0, 8.5, 7, r(0, 1) > 0.3 ? '#8A5C36' : '#77803A'), 21),
    ) +
    herbs(5, 216, 140, 62, 16, 2),
  '#1F8A84',
  '#E8F5F1',
)

export const chicheme = glass('#FFF0CF', {
  ice: false,
  straw: '',
  top:
    ellipse(200, 122, 74, 12, '#FFF9E8') +
    lit(
      's',
      scatter(15, 200, 121, 56, 6, (r) => ellipse(0, 0, 8, 6, r(0, 1) > 0.5 ? '#F5D27A' : '#FFE7A8'), 6),
    ) +
    scatter(26, 200, 121, 60, 7, () => circle(0, 0, 1.8, '#8A4A1E'), 8) +
    lit('s', put(250, 78, line('M0 40 L16 -38', '#9A5526', 15) + line('M-3 36 L12 -34', '#C98450', 4))) +
    scatter(16, 200, 236, 46, 74, () => ellipse(0, 0, 9, 6, '#F0C96C', 'opacity=".55"'), 4),
})
