// What flower shops, bookshops and all the others sell. It stands on y = 330 around x = 200.
import { circle, ellipse, line, lit, path, put, rect, scatter, shadow } from '../kit.mjs'
import { glyph } from '../lettering.mjs'

const leaf = (x, y, a, s = 1, colour = '#4F9E3A') =>
  put(x, y, lit('s', path('M0 0 Q30 -36 84 -20 Q54 20 0 0Z', colour)), s, a)
const petals = (n, far, rx, ry, colour) =>
  lit('s', ...Array.from({ length: n }, (_, i) => put(0, 0, ellipse(0, -far, rx, ry, colour), 1, (i * 360) / n)))

// ---- flowers and presents ----
const rose = (x, y, colour, dark, s = 1) =>
  put(
    x,
    y,
    lit('m', circle(0, 0, 38, colour)) +
      line('M-22 -4 C-20 -30 20 -30 20 -4 C20 14 -8 16 -10 0 C-10 -12 8 -12 8 0 M-30 6 C-24 30 22 32 30 4', dark, 6),
    s,
  )
/** Paper around stems; what blooms stands above y = 190. */
const wrapped = (paper, ribbon, blooms) =>
  shadow(200, 336, 90, 18) +
  blooms +
  lit('l', path('M70 168 Q136 210 200 196 Q264 210 330 168 L226 322 Q200 342 174 322Z', paper)) +
  path('M200 196 Q264 210 330 168 L226 322 Q212 332 200 332Z', '#fff', 'opacity=".3"') +
  lit(
    's',
    path('M200 268 C160 236 136 262 150 284 Q170 292 200 272 Q230 292 250 284 C264 262 240 236 200 268Z', ribbon),
    circle(200, 270, 12, ribbon),
  )
export const bouquet = (colour, dark) =>
  wrapped(
    '#FFF1E0',
    '#00A88E',
    leaf(96, 160, 200) +
      leaf(300, 160, -20) +
      leaf(130, 96, 220) +
      leaf(264, 92, -50) +
      rose(112, 140, colour, dark) +
      rose(288, 140, colour, dark) +
      rose(150, 88, colour, dark) +
      rose(250, 88, colour, dark) +
      rose(200, 56, colour, dark) +
      rose(200, 128, colour, dark, 1.15) +
      rose(156, 166, colour, dark) +
      rose(244, 166, colour, dark),
  )
const sunflower = (x, y, s = 1) =>
  put(
    x,
    y,
    petals(14, 48, 13, 30, '#FFC32E') +
      lit('m', circle(0, 0, 33, '#6A3D1F')) +
      scatter(22, 0, 0, 24, 24, () => circle(0, 0, 2.6, '#C98A3C'), 5),
    s,
  )
export const sunflowers = wrapped(
  '#D9B58A',
  '#0066CC',
  leaf(90, 170, 200) +
    leaf(306, 166, -20) +
    sunflower(200, 66, 0.95) +
    sunflower(118, 128) +
    sunflower(282, 128) +
    sunflower(200, 152, 0.9),
)
const tulip = (x, y, a, colour) =>
  put(
    x,
    y,
    line('M0 30 V190', '#5FA63A', 10) +
      lit('m', path('M-36 -34 L-16 -10 L0 -44 L16 -10 L36 -34 C46 10 30 38 0 38 S-46 10 -36 -34Z', colour)),
    1,
    a,
  )
export const tulips =
  shadow(200, 336, 100, 18) +
  leaf(170, 206, 236, 1.4) +
  leaf(230, 206, -56, 1.4) +
  tulip(96, 84, -22, '#F28AA6') +
  tulip(304, 84, 22, '#F28AA6') +
  tulip(148, 62, -10, '#7B5CC4') +
  tulip(252, 62, 10, '#7B5CC4') +
  tulip(200, 52, 0, '#ED2E7E') +
  lit(
    'l',
    path('M132 196 H268 L256 240 Q286 284 262 322 Q256 334 240 334 H160 Q144 334 138 322 Q114 284 144 240Z', '#9ED8EE'),
  ) +
  line('M148 262 Q138 290 150 314', '#fff', 9, 'opacity=".65"')
const bloom = (x, y, s = 1) =>
  put(
    x,
    y,
    lit(
      's',
      ...[0, 144, 216].map((a) => put(0, 0, ellipse(0, -24, 15, 22, '#E9A6DC'), 1, a)),
      ellipse(-24, -8, 24, 18, '#D97BC6'),
      ellipse(24, -8, 24, 18, '#D97BC6'),
    ) +
      lit('s', circle(0, 2, 10, '#B3338F')) +
      circle(0, 4, 4, '#FFE14D'),
    s,
  )
export const orchid =
  shadow(200, 336, 90, 18) +
  line('M200 250 C196 170 210 90 290 60', '#5F8A3A', 8) +
  leaf(196, 252, 190, 1.3) +
  leaf(204, 252, -14, 1.3) +
  leaf(200, 250, -60, 1) +
  bloom(204, 158) +
  bloom(222, 106, 0.95) +
  bloom(262, 72, 0.9) +
  bloom(308, 56, 0.75) +
  lit('l', path('M134 244 H266 L248 318 Q244 334 228 334 H172 Q156 334 152 318Z', '#FFFFFF')) +
  lit('s', rect(126, 234, 148, 24, 10, '#EAF0F7'))
export const teddy =
  shadow(200, 336, 120, 20) +
  lit('m', circle(126, 70, 34, '#B9773A'), circle(274, 70, 34, '#B9773A')) +
  circle(126, 70, 18, '#F0C898') +
  circle(274, 70, 18, '#F0C898') +
  lit(
    'm',
    ellipse(96, 222, 34, 52, '#B9773A', 'transform="rotate(24 96 222)"'),
    ellipse(304, 222, 34, 52, '#B9773A', 'transform="rotate(-24 304 222)"'),
  ) +
  lit('l', ellipse(200, 244, 92, 88, '#C98746')) +
  ellipse(200, 256, 56, 56, '#F0C898') +
  lit('m', ellipse(128, 312, 46, 30, '#B9773A'), ellipse(272, 312, 46, 30, '#B9773A')) +
  lit('l', ellipse(200, 124, 96, 82, '#C98746')) +
  lit('s', ellipse(200, 150, 42, 32, '#F6D8B0')) +
  circle(160, 114, 10, '#3A2418') +
  circle(240, 114, 10, '#3A2418') +
  ellipse(200, 136, 15, 10, '#3A2418') +
  line('M200 146 V156 M184 160 Q200 172 216 160', '#3A2418', 5) +
  lit(
    's',
    path('M200 204 L158 184 V226Z', '#ED2E7E'),
    path('M200 204 L242 184 V226Z', '#ED2E7E'),
    circle(200, 204, 12, '#C30052'),
  )
const bonbon = (x, y, c, top) =>
  put(
    x,
    y,
    path('M-34 0 L34 0 L26 26 H-26Z', '#C9976A') +
      lit('m', ellipse(0, -6, 32, 24, c)) +
      line('M-16 -14 Q0 -2 16 -14', top, 6),
  )
export const bonbons =
  shadow(200, 326, 170, 24) +
  put(
    200,
    126,
    lit('l', rect(-160, -60, 320, 104, 18, '#C2185B')) + lit('s', rect(-160, -18, 320, 22, 0, '#FFD25E')),
    1,
    -8,
  ) +
  lit('l', rect(40, 178, 320, 146, 20, '#ED2E7E')) +
  rect(58, 194, 284, 114, 12, '#8A1146') +
  [
    [104, 232, '#5A3020', '#F3D9B5'],
    [168, 232, '#FFF3D6', '#C98746'],
    [232, 232, '#7A4526', '#fff'],
    [296, 232, '#F58FB0', '#fff'],
    [104, 286, '#F3D9B5', '#7A4526'],
    [168, 286, '#5A3020', '#EA4B35'],
    [232, 286, '#C98746', '#FFF3D6'],
    [296, 286, '#3A1D10', '#FFC83A'],
  ]
    .map((row) => bonbon(...row))
    .join('')
const balloon = (x, y, c, s = 1) =>
  put(
    x,
    y,
    lit('l', path('M0 -74 C48 -74 62 -34 56 0 C48 40 14 60 0 66 C-14 60 -48 40 -56 0 C-62 -34 -48 -74 0 -74Z', c)) +
      path('M-9 76 L0 62 L9 76Z', c) +
      ellipse(-24, -38, 9, 17, '#fff', 'opacity=".6" transform="rotate(24 -24 -38)"'),
    s,
  )
export const balloons =
  line(
    'M106 180 Q150 270 200 330 M294 180 Q250 270 200 330 M200 150 V330 M150 130 Q190 240 200 330 M250 130 Q210 240 200 330',
    '#fff',
    4,
    'opacity=".9"',
  ) +
  balloon(106, 116, '#0066CC') +
  balloon(294, 116, '#ED2E7E') +
  balloon(152, 64, '#00C4B3', 0.95) +
  balloon(250, 64, '#FFC83A', 0.95) +
  balloon(200, 122, '#EA4B35', 1.05)

// ---- pets ----
export const bone =
  shadow(200, 300, 160, 22) +
  put(
    200,
    220,
    lit(
      'l',
      path(
        'M-104 -26 C-118 -76 -176 -62 -162 -20 Q-176 -2 -162 16 C-176 62 -118 76 -104 28 H104 C118 76 176 62 162 16 Q176 -2 162 -20 C176 -62 118 -76 104 -26Z',
        '#FFE9CF',
      ),
    ) + line('M-84 -8 H60', '#fff', 10, 'opacity=".8"'),
    1,
    -18,
  )
export const petBowl =
  shadow(200, 328, 170, 24) +
  lit(
    'm',
    scatter(
      60,
      200,
      196,
      108,
      30,
      (r) =>
        [circle(0, 0, 14, '#A8632C'), ellipse(0, 0, 17, 10, '#8A4A1E'), circle(0, 0, 13, '#C9813F')][
          Math.floor(r(0, 2.9))
        ],
      5,
    ),
  ) +
  lit('l', path('M70 206 Q200 246 330 206 L362 310 Q364 330 342 330 H58 Q36 330 38 310Z', '#00A88E')) +
  glyph('paw-print', 200, 282, 70, '#fff')
export const collar =
  shadow(200, 330, 110, 20) +
  lit('l', ellipse(200, 176, 132, 86, 'none', 'stroke="#EA4B35" stroke-width="34"')) +
  ellipse(200, 176, 132, 86, 'none', 'stroke="#fff" stroke-width="4" stroke-dasharray="12 12" opacity=".7"') +
  lit('s', rect(280, 110, 52, 50, 10, 'none', 'stroke="#D5DDE8" stroke-width="12" transform="rotate(40 306 135)"')) +
  lit('m', circle(200, 292, 38, '#FFC83A')) +
  glyph('bone', 200, 292, 44, '#A8672A')
export const petBed =
  shadow(200, 322, 180, 26) +
  lit('l', path('M30 236 C30 150 370 150 370 236 V278 C370 330 30 330 30 278Z', '#6A9EB8')) +
  lit('m', ellipse(200, 232, 128, 46, '#FFF1DC')) +
  lit('m', path('M30 240 C40 300 360 300 370 240 V278 C370 330 30 330 30 278Z', '#83B5CE')) +
  glyph('paw-print', 200, 300, 40, '#fff') +
  lit('m', circle(262, 214, 26, '#FFC83A')) +
  line('M238 210 Q262 226 286 210', '#fff', 5)

// ---- books and paper ----
export const book = (colour, ink, sign) =>
  shadow(206, 334, 120, 20) +
  lit(
    'm',
    path('M112 60 H296 Q308 60 308 72 V322 Q308 334 296 334 H126 Q96 334 96 304 V76 Q96 60 112 60Z', '#FFF8EA'),
  ) +
  line('M124 318 H304 M124 326 H304', '#D9C9A8', 3) +
  lit('l', path('M112 52 H284 Q296 52 296 64 V308 H122 Q96 308 96 324 V68 Q96 52 112 52Z', colour)) +
  line('M120 56 V304', '#000', 5, 'opacity=".16"') +
  glyph(sign, 208, 160, 118, ink) +
  rect(154, 246, 108, 13, 6, ink) +
  rect(176, 270, 64, 9, 4, ink, 'opacity=".7"')
export const notebook =
  shadow(206, 334, 120, 20) +
  lit('l', rect(100, 56, 208, 276, 16, '#33CC99')) +
  rect(120, 56, 16, 276, 0, '#1B9E6F') +
  lit('s', rect(166, 112, 112, 66, 10, '#fff')) +
  line('M184 136 H260 M184 154 H236', '#C3CCDE', 6) +
  [84, 120, 156, 192, 228, 264, 300].map((y) => line(`M84 ${y} h34`, '#DDE3EA', 9)).join('') +
  put(
    322,
    200,
    lit(
      's',
      rect(-9, -104, 18, 190, 4, '#FFC83A'),
      path('M-9 86 L0 112 L9 86Z', '#F3D9B5'),
      rect(-9, -122, 18, 22, 6, '#F58FB0'),
    ),
    1,
    8,
  )
const pencil = (i, colour) =>
  put(
    84 + i * 46,
    210 - (i % 2) * 12,
    lit('s', path('M-17 -76 L0 -128 L17 -76Z', '#F3D9B5'), rect(-17, -78, 34, 170, 3, colour)) +
      path('M-6 -110 L0 -128 L6 -110Z', colour) +
      rect(-4, -76, 8, 160, 0, '#fff', 'opacity=".28"'),
  )
export const pencils =
  shadow(200, 334, 150, 20) +
  ['#EA4B35', '#F4A91F', '#FFD83A', '#33A06F', '#0066CC', '#7B5CC4'].map((c, i) => pencil(i, c)).join('') +
  lit('l', path('M46 208 Q200 236 354 208 V312 Q354 332 334 332 H66 Q46 332 46 312Z', '#2C8BEB')) +
  glyph('palette', 200, 278, 76, '#fff')

// ---- electronics ----
export const headphones =
  shadow(200, 332, 140, 20) +
  lit('m', path('M72 226 C60 70 340 70 328 226 H300 C306 110 94 110 100 226Z', '#3B4256')) +
  lit('l', rect(54, 198, 66, 122, 30, '#EA4B35'), rect(280, 198, 66, 122, 30, '#EA4B35')) +
  lit('m', rect(104, 208, 34, 102, 16, '#2E3450'), rect(262, 208, 34, 102, 16, '#2E3450')) +
  line('M76 226 V286', '#fff', 8, 'opacity=".5"')
export const speaker =
  shadow(200, 334, 120, 20) +
  lit('l', rect(104, 66, 192, 266, 50, '#0066CC')) +
  lit('m', circle(200, 236, 70, '#2E3450'), circle(200, 126, 34, '#2E3450')) +
  lit('s', circle(200, 236, 34, '#5B6486'), circle(200, 126, 14, '#5B6486')) +
  line('M124 112 Q126 92 142 84', '#fff', 9, 'opacity=".5"') +
  line(
    'M318 160 q22 30 0 62 M340 140 q36 50 0 102 M82 160 q-22 30 0 62 M60 140 q-36 50 0 102',
    '#fff',
    9,
    'opacity=".7"',
  )
export const charger =
  shadow(200, 330, 130, 20) +
  line('M196 216 C190 330 330 330 316 226 C306 150 250 150 262 90', '#fff', 13) +
  lit('l', rect(96, 100, 132, 132, 30, '#FFFFFF')) +
  lit('s', rect(122, 56, 16, 48, 5, '#B9C6D6'), rect(184, 56, 16, 48, 5, '#B9C6D6')) +
  glyph('lightning', 162, 166, 66, '#F4A91F') +
  lit('s', rect(244, 46, 36, 54, 8, '#DDE3EA'), rect(250, 24, 24, 26, 4, '#A9B4C6'))
const keyRow = (y, n, from, wide) =>
  Array.from({ length: n }, (_, i) =>
    rect(from + i * (wide + 8), y, wide, 24, 6, i === 0 && n === 9 ? '#00C4B3' : '#FFFFFF'),
  ).join('')
export const keyboard =
  shadow(200, 296, 180, 22) +
  lit('l', rect(24, 140, 352, 150, 24, '#C5D2E3')) +
  lit(
    's',
    keyRow(160, 9, 44, 28) +
      keyRow(192, 9, 44, 28) +
      keyRow(224, 9, 44, 28) +
      rect(44, 256, 64, 22, 6, '#fff') +
      rect(118, 256, 164, 22, 6, '#fff') +
      rect(292, 256, 64, 22, 6, '#EA4B35'),
  )
export const watch =
  shadow(200, 336, 90, 18) +
  lit(
    'm',
    path('M150 110 L160 36 Q162 24 176 24 H224 Q238 24 240 36 L250 110Z', '#ED6F9C'),
    path('M150 250 L160 322 Q162 334 176 334 H224 Q238 334 240 322 L250 250Z', '#ED6F9C'),
  ) +
  lit('l', rect(116, 92, 168, 176, 48, '#2E3450')) +
  rect(132, 108, 136, 144, 34, '#14142B') +
  line('M200 148 V184 L226 198', '#00C4B3', 10) +
  circle(
    200,
    180,
    50,
    'none',
    'stroke="#FFC83A" stroke-width="7" stroke-dasharray="220 100" transform="rotate(-90 200 180)"',
  ) +
  lit('s', rect(282, 160, 14, 40, 6, '#5B6486'))
export const bulb =
  line('M200 20 V44 M86 66 l18 18 M314 66 l-18 18 M40 170 h26 M334 170 h26', '#FFC83A', 12) +
  shadow(200, 338, 60, 14) +
  lit(
    'l',
    path(
      'M200 64 C272 64 300 118 294 166 C288 212 246 226 244 264 H156 C154 226 112 212 106 166 C100 118 128 64 200 64Z',
      '#FFE58A',
    ),
  ) +
  line('M172 262 V196 L186 176 L200 196 L214 176 L228 196 V262', '#F08700', 6) +
  lit('m', rect(154, 262, 92, 50, 10, '#B9C6D6'), rect(176, 310, 48, 20, 8, '#5B6486')) +
  line('M156 280 H244 M156 296 H244', '#8A97AB', 5) +
  line('M134 132 Q140 102 166 92', '#fff', 11, 'opacity=".8"')

// ---- toys ----
export const top =
  shadow(200, 334, 50, 12) +
  put(
    200,
    200,
    lit('s', rect(-13, -128, 26, 70, 10, '#E2B07A')) +
      lit(
        'l',
        path(
          'M-112 -54 Q-116 -72 -96 -74 H96 Q116 -72 112 -54 C104 12 44 66 10 112 Q0 124 -10 112 C-44 66 -104 12 -112 -54Z',
          '#EA4B35',
        ),
      ) +
      path('M-109 -40 H109 Q104 -18 92 2 H-92 Q-104 -18 -109 -40Z', '#FFC83A') +
      path('M-70 30 H70 Q58 46 44 64 H-44 Q-58 46 -70 30Z', '#00A88E') +
      lit('s', path('M-8 108 L0 138 L8 108Z', '#8A97AB')) +
      line('M-84 -58 Q-40 -50 0 -54', '#fff', 8, 'opacity=".5"'),
    1,
    10,
  )
export const car =
  shadow(200, 322, 170, 22) +
  lit(
    'l',
    path(
      'M34 250 Q34 200 84 194 L124 130 Q132 116 150 116 H246 Q262 116 272 130 L314 192 Q366 198 366 246 V276 Q366 292 350 292 H50 Q34 292 34 276Z',
      '#0066CC',
    ),
  ) +
  lit('s', path('M112 192 L144 142 H190 V192Z M206 192 V142 H244 L280 192Z', '#CFE9F7')) +
  lit('m', circle(112, 288, 42, '#2E3450'), circle(288, 288, 42, '#2E3450')) +
  lit('s', circle(112, 288, 18, '#FFC83A'), circle(288, 288, 18, '#FFC83A')) +
  lit('s', circle(350, 232, 12, '#FFE9A8'), rect(34, 222, 16, 24, 6, '#EA4B35')) +
  line('M66 222 H150', '#fff', 8, 'opacity=".45"')
const block = (x, y, w, colour) =>
  lit('s', ...Array.from({ length: w }, (_, i) => rect(x + 16 + i * 52, y - 16, 32, 22, 7, colour))) +
  lit('m', rect(x, y, w * 52 + 8, 62, 9, colour))
export const blocks =
  shadow(200, 332, 160, 22) +
  block(68, 84, 2, '#00C4B3') +
  block(196, 148, 2, '#0066CC') +
  block(84, 148, 2, '#FFC83A') +
  block(44, 210, 3, '#EA4B35') +
  block(210, 210, 3, '#33A06F') +
  block(70, 270, 5, '#7B5CC4')
const piece = (x, y, colour, a = 0) =>
  put(
    x,
    y,
    lit(
      'm',
      path(
        'M-58 -58 H-20 C-30 -96 30 -96 20 -58 H58 V-20 C96 -30 96 30 58 20 V58 H20 C30 24 -30 24 -20 58 H-58 V20 C-24 30 -24 -30 -58 -20Z',
        colour,
      ),
    ),
    1,
    a,
  )
export const puzzle =
  shadow(200, 332, 150, 20) +
  piece(136, 262, '#0066CC') +
  piece(254, 262, '#33CC99') +
  piece(136, 144, '#FFC83A') +
  piece(274, 118, '#ED2E7E', 16)

// ---- tools ----
export const hammer =
  shadow(206, 330, 130, 18) +
  put(
    206,
    200,
    lit('m', rect(-17, -76, 34, 214, 15, '#E2A04C')) +
      lit('m', rect(-20, 40, 40, 100, 16, '#EA4B35')) +
      lit(
        'l',
        path(
          'M-84 -134 H40 Q86 -134 108 -84 Q70 -100 40 -84 H-84 Q-96 -84 -96 -96 V-122 Q-96 -134 -84 -134Z',
          '#8A97AB',
        ),
      ) +
      line('M-80 -120 H30', '#fff', 8, 'opacity=".5"'),
    1,
    28,
  )
export const drill =
  shadow(200, 332, 120, 18) +
  lit('m', path('M300 132 H366 L376 142 L366 152 H300Z', '#8A97AB'), rect(276, 112, 42, 60, 10, '#3B4256')) +
  lit(
    'l',
    path(
      'M60 96 Q60 76 82 76 H262 Q284 76 284 98 V172 Q284 196 262 196 H196 L176 262 H92 L104 196 H82 Q60 196 60 174Z',
      '#F4A91F',
    ),
  ) +
  lit(
    'm',
    path('M82 254 H196 Q210 254 210 268 V314 Q210 330 194 330 H74 Q58 330 58 314 V278 Q58 254 82 254Z', '#3B4256'),
  ) +
  lit('s', path('M196 200 L214 200 Q216 224 188 228Z', '#EA4B35')) +
  line('M92 108 H180', '#fff', 10, 'opacity=".5"') +
  line('M210 112 V160 M230 112 V160 M250 112 V160', '#B97400', 7)
export const paint =
  shadow(200, 334, 130, 20) +
  line('M96 150 C96 30 304 30 304 150', '#A9B4C6', 9) +
  lit('l', rect(88, 140, 224, 192, 18, '#E6ECF4')) +
  lit('m', ellipse(200, 142, 112, 28, '#B9C6D6')) +
  ellipse(200, 142, 98, 21, '#00C4B3') +
  lit(
    's',
    path(
      'M100 150 Q200 178 300 150 V214 Q296 236 284 214 Q276 192 264 212 Q258 262 244 250 Q234 236 232 204 Q200 190 186 214 Q176 236 164 208 Q134 186 126 206 Q116 220 100 196Z',
      '#00C4B3',
    ),
  ) +
  put(
    306,
    250,
    lit(
      'm',
      rect(-12, -20, 24, 104, 10, '#E2A04C'),
      rect(-30, -52, 60, 40, 6, '#8A97AB'),
      path('M-30 -52 H30 L26 -98 Q0 -112 -26 -98Z', '#ED2E7E'),
    ),
    0.95,
    14,
  )
export const tape =
  shadow(200, 326, 150, 22) +
  lit('m', path('M262 272 H384 V304 H250Z', '#FFE14D')) +
  line('M284 276 v12 M304 276 v18 M324 276 v12 M344 276 v18 M364 276 v12', '#3B4256', 5) +
  lit('s', rect(376, 266, 12, 48, 4, '#8A97AB')) +
  lit(
    'l',
    path('M48 190 C48 110 100 84 168 84 S286 118 286 196 V290 Q286 322 254 322 H82 Q48 322 48 288Z', '#EA4B35'),
  ) +
  lit('m', circle(166, 202, 66, '#2E3450')) +
  glyph('ruler', 166, 202, 72, '#FFE14D') +
  line('M74 176 Q80 126 126 112', '#fff', 10, 'opacity=".5"')

export const wrench =
  shadow(204, 330, 120, 18) +
  put(
    204,
    196,
    lit(
      'l',
      path(
        'M-18 -40 V118 Q-18 138 0 138 T18 118 V-40 C52 -52 62 -92 44 -126 L20 -96 H-4 L-16 -118 L2 -148 C-40 -148 -66 -76 -18 -40Z',
        '#A9B4C6',
      ),
    ) +
      lit('m', rect(-19, 28, 38, 112, 18, '#0066CC')) +
      line('M-6 -60 V16', '#fff', 7, 'opacity=".6"'),
    1,
    32,
  )

// ---- beauty ----
export const lipstick =
  shadow(200, 334, 110, 18) +
  lit('m', path('M112 196 V104 Q116 64 172 52 V196Z', '#D9234F')) +
  lit('s', rect(104, 180, 76, 52, 6, '#FFC83A')) +
  lit('l', rect(92, 226, 100, 106, 12, '#2E3450')) +
  lit('l', rect(222, 160, 92, 172, 14, '#2E3450')) +
  lit('s', rect(222, 300, 92, 14, 0, '#FFC83A')) +
  line('M130 120 V176 M108 246 V312 M238 180 V284', '#fff', 7, 'opacity=".4"')
export const perfume =
  shadow(200, 334, 120, 20) +
  lit('m', rect(156, 40, 88, 70, 16, '#FFC83A'), rect(172, 104, 56, 26, 4, '#E6ECF4')) +
  lit(
    'l',
    path('M122 126 H278 Q312 130 312 168 V296 Q312 332 276 332 H124 Q88 332 88 296 V168 Q88 130 122 126Z', '#F7B6CC'),
  ) +
  path('M102 214 H298 V294 Q298 318 274 318 H126 Q102 318 102 294Z', '#ED6F9C', 'opacity=".75"') +
  glyph('flower-lotus', 200, 232, 92, '#fff') +
  line('M112 168 Q112 148 130 144', '#fff', 10, 'opacity=".75"')
const varnish = (x, c, s = 1) =>
  put(
    x,
    330,
    lit('m', path('M-22 -118 L-17 -222 Q0 -234 17 -222 L22 -118Z', '#2E3450')) +
      lit('l', path('M-26 -120 H26 Q58 -108 58 -70 V-24 Q58 2 32 2 H-32 Q-58 2 -58 -24 V-70 Q-58 -108 -26 -120Z', c)) +
      line('M-38 -66 V-26', '#fff', 9, 'opacity=".6"'),
    s,
  )
export const polish =
  shadow(200, 332, 160, 20) + varnish(84, '#ED2E7E', 0.9) + varnish(316, '#7B5CC4', 0.9) + varnish(200, '#EA4B35', 1.06)

// ---- sports and clothes ----
const pentagon = (x, y, r, a = 0) =>
  put(
    x,
    y,
    path(
      Array.from(
        { length: 5 },
        (_, i) =>
          `${i ? 'L' : 'M'}${(r * Math.sin((i * 2 * Math.PI) / 5)).toFixed(1)} ${(-r * Math.cos((i * 2 * Math.PI) / 5)).toFixed(1)}`,
      ).join('') + 'Z',
      '#2E3450',
    ),
    1,
    a,
  )
export const football =
  shadow(200, 332, 120, 20) +
  '<clipPath id="ball"><circle cx="200" cy="190" r="138"/></clipPath>' +
  lit(
    'w',
    circle(200, 190, 138, '#FFFFFF') +
      `<g clip-path="url(#ball)">${[0, 72, 144, 216, 288].map((a) => put(200, 190, line('M0 -46 V-96 M0 -96 L-50 -116 M0 -96 L50 -116', '#2E3450', 6) + pentagon(0, -136, 42, 180), 1, a)).join('')}${pentagon(200, 190, 46)}</g>`,
  )
export const glove =
  shadow(200, 330, 130, 20) +
  lit(
    'l',
    path(
      'M104 306 C66 262 62 214 74 176 C52 148 60 104 92 112 C92 62 136 48 152 82 C164 36 214 36 220 82 C236 46 282 56 278 104 C320 96 336 140 318 180 C330 250 290 306 252 322 Q170 344 104 306Z',
      '#B9662C',
    ),
  ) +
  line('M112 124 L140 206 M162 92 L176 194 M222 92 L214 194 M276 114 L250 206', '#7A3D16', 7, 'opacity=".75"') +
  lit('m', ellipse(196, 250, 66, 48, '#8F4A1E')) +
  lit('w', circle(200, 232, 42, '#FFFFFF')) +
  line('M172 206 Q192 232 172 260 M228 206 Q208 232 228 260', '#EA4B35', 5)
export const dumbbell =
  shadow(200, 322, 170, 22) +
  put(
    200,
    224,
    lit('m', rect(-100, -13, 200, 26, 10, '#B9C6D6')) +
      lit('l', rect(-132, -76, 46, 152, 18, '#2E3450'), rect(86, -76, 46, 152, 18, '#2E3450')) +
      lit('l', rect(-164, -50, 38, 100, 16, '#00A88E'), rect(126, -50, 38, 100, 16, '#00A88E')) +
      line('M-116 -54 V40 M102 -54 V40', '#fff', 8, 'opacity=".35"'),
    1,
    -16,
  )
export const shirt =
  shadow(200, 334, 110, 16) +
  lit(
    'l',
    path(
      'M142 62 Q200 104 258 62 L356 112 L322 190 L278 172 V310 Q278 328 260 328 H140 Q122 328 122 310 V172 L78 190 L44 112Z',
      '#0066CC',
    ),
  ) +
  lit('s', path('M142 62 Q200 104 258 62 L270 68 Q200 126 130 68Z', '#FFFFFF')) +
  glyph('sun-horizon', 200, 206, 96, '#FFC83A') +
  line('M140 194 V300', '#fff', 7, 'opacity=".3"')
export const cap =
  shadow(190, 306, 170, 22) +
  lit('l', path('M52 246 C40 130 116 88 190 88 C272 88 322 140 318 246Z', '#EA4B35')) +
  line('M190 92 C150 130 142 190 146 240 M190 92 C238 130 248 190 246 240', '#A82A12', 5, 'opacity=".55"') +
  lit('s', circle(190, 88, 12, '#A82A12')) +
  lit(
    'm',
    path(
      'M196 246 C250 214 330 214 374 262 Q384 286 356 284 C300 272 230 276 180 290 Q110 296 62 272 Q46 262 52 240 Q120 262 196 246Z',
      '#C4371F',
    ),
  ) +
  glyph('baseball', 190, 180, 66, '#fff')
export const sneaker =
  shadow(200, 316, 180, 22) +
  lit(
    'l',
    path(
      'M38 172 Q50 140 84 152 Q118 172 150 132 Q164 118 180 134 L256 212 Q338 220 360 262 V288 H40 Q28 230 38 172Z',
      '#00C4B3',
    ),
  ) +
  lit('m', path('M30 270 H366 Q376 306 346 312 H54 Q24 310 30 270Z', '#FFFFFF')) +
  path('M44 258 Q60 196 120 214 Q170 232 226 268 H44Z', '#0B8E84', 'opacity=".7"') +
  line('M172 160 l26 -20 M192 180 l26 -20 M212 200 l26 -20', '#fff', 10) +
  path('M290 228 Q346 236 358 268 H282Z', '#fff', 'opacity=".9"') +
  line('M48 296 H350', '#D5DDE8', 5)
const sandal = (x, a, flip) =>
  put(
    x,
    200,
    lit(
      'l',
      path(
        'M-50 -74 C-50 -134 46 -138 52 -70 C56 -10 40 20 40 66 C40 122 -38 122 -40 66 C-42 20 -50 -10 -50 -74Z',
        '#F4C78A',
      ),
    ) +
      path(
        'M-40 -74 C-40 -120 36 -124 42 -70 C46 -10 30 20 30 66 C30 108 -28 108 -30 66 C-32 20 -40 -10 -40 -74Z',
        '#FFE2B5',
      ) +
      lit('m', path('M-56 -20 Q-40 -76 0 -92 Q40 -76 56 -20 L40 -12 Q28 -52 0 -66 Q-28 -52 -40 -12Z', '#ED2E7E')) +
      lit('s', put(0, -78, petals(6, 12, 7, 11, '#FFC83A') + circle(0, 0, 6, '#fff'))),
    flip,
    a,
  )
export const sandals = shadow(200, 320, 130, 18) + sandal(130, -8, 1) + sandal(272, 8, 1)
export const hat =
  shadow(200, 306, 180, 24) +
  lit('l', ellipse(200, 258, 180, 46, '#F3E3BF')) +
  line('M40 262 Q200 318 360 262 M60 244 Q200 292 340 244', '#3A2418', 6, 'opacity=".8"') +
  lit(
    'l',
    path('M108 256 C104 160 116 104 156 98 Q200 120 244 98 C284 104 296 160 292 256 Q200 288 108 256Z', '#F7EACB'),
  ) +
  path('M108 226 Q200 258 292 226 V256 Q200 288 108 256Z', '#2E2A33') +
  line('M116 200 Q200 230 284 200 M118 178 Q200 206 282 178 M122 156 Q200 182 278 156', '#3A2418', 5, 'opacity=".75"')
