// Goods of supermarkets and pharmacies. Like the foods they stand on y = 330 around x = 200; labels carry signs, never words.
import { circle, ellipse, line, lit, path, put, rect, scatter, shadow } from '../kit.mjs'
import { glyph } from '../lettering.mjs'

export const milk =
  shadow(204, 332, 112, 20) +
  lit('w', path('M118 132 L146 74 H254 L282 132 V318 Q282 330 270 330 H130 Q118 330 118 318Z', '#fff')) +
  lit('s', rect(142, 50, 116, 28, 7, '#2C8BEB')) +
  path('M118 132 L146 78 H254 L282 132Z', '#DCEBFB') +
  line('M146 78 L118 132 H282 L254 78', '#B9D5F1', 3) +
  path('M118 226 Q150 196 188 218 T282 204 V318 Q282 330 270 330 H130 Q118 330 118 318Z', '#2C8BEB') +
  lit('s', path('M200 150 Q228 188 228 206 A28 28 0 0 1 172 206 Q172 188 200 150Z', '#5BB0FF')) +
  ellipse(190, 200, 5, 10, '#fff', 'opacity=".8"')

const egg = (x, y, c) =>
  put(x, y, lit('m', path('M0 -44 C26 -44 34 -10 34 6 A34 30 0 0 1 -34 6 C-34 -10 -26 -44 0 -44Z', c)))
export const eggs =
  shadow(200, 330, 176, 26) +
  lit('m', path('M44 196 H356 L346 232 H54Z', '#9FB4C7')) +
  [80, 140, 200, 260, 320].map((x, i) => egg(x, 200, i % 2 ? '#F3C9A0' : '#FBE3CB')).join('') +
  [62, 117, 172, 228, 283, 338].map((x, i) => egg(x, 234, i % 2 ? '#FBE3CB' : '#EFBE92')).join('') +
  lit(
    'l',
    path(
      'M24 246 Q62 276 90 248 Q117 276 145 248 Q172 276 200 248 Q228 276 255 248 Q283 276 310 248 Q338 276 376 246 L356 314 Q352 328 336 328 H64 Q48 328 44 314Z',
      '#B9CBDA',
    ),
  )

export const bread =
  shadow(200, 332, 168, 24) +
  lit(
    'l',
    path(
      'M62 206 C30 160 60 120 112 126 H288 C340 120 370 160 338 206 V312 Q338 330 320 330 H80 Q62 330 62 312Z',
      '#D98E3F',
    ),
  ) +
  lit(
    'm',
    path(
      'M76 206 C52 166 74 140 116 142 H206 C248 140 270 166 246 206 V308 Q246 322 232 322 H90 Q76 322 76 308Z',
      '#F9DDA8',
    ),
  ) +
  scatter(34, 160, 236, 66, 66, () => ellipse(0, 0, 5, 3, '#E2B878', 'opacity=".75"'), 4) +
  line('M268 152 Q292 176 276 208 V318 M302 150 Q326 176 310 208 V318', '#B86D22', 6, 'opacity=".5"')

export const banana = (a, c) =>
  put(
    206,
    92,
    lit('m', path('M-16 -8 C-44 60 -48 156 18 226 C30 236 48 232 46 216 C26 160 30 70 16 -8Z', c)) +
      line('M-2 20 C-10 90 -8 150 26 212', '#C98F12', 4, 'opacity=".45"') +
      lit('s', rect(26, 212, 22, 16, 6, '#6B4A1E')),
    1,
    a,
  )
export const bananas =
  shadow(200, 330, 132, 22) +
  banana(44, '#EDB727') +
  banana(27, '#F9CC38') +
  banana(10, '#F3C02F') +
  banana(-8, '#FFD748') +
  lit('s', rect(184, 56, 42, 40, 12, '#8E8A2C'))

export const riceBag =
  shadow(200, 332, 124, 20) +
  lit(
    'l',
    path(
      'M104 92 Q200 78 296 92 C288 150 312 250 300 316 Q298 330 282 330 H118 Q102 330 100 316 C88 250 112 150 104 92Z',
      '#E5452F',
    ),
  ) +
  lit('s', path('M98 66 Q200 50 302 66 L296 96 Q200 82 104 96Z', '#B92E1C')) +
  lit('w', circle(200, 206, 70, '#FFF8EA')) +
  scatter(
    54,
    200,
    212,
    52,
    46,
    (r) => ellipse(0, 0, 8, 3.4, r(0, 1) > 0.5 ? '#F1E1BE' : '#fff', 'stroke="#E2CD9F" stroke-width="1"'),
    8,
  ) +
  line('M122 130 Q112 220 120 300', '#fff', 8, 'opacity=".35"')

const pill = (x, y, c) => put(x, y, ellipse(0, 2, 22, 13, '#9AA9BC') + lit('s', ellipse(0, 0, 21, 12, c)))
export const pills =
  shadow(200, 330, 166, 24) +
  lit(
    'w',
    put(
      206,
      232,
      path('M-120 -98 H96 Q108 -98 108 -86 V86 Q108 98 96 98 H-120Z', '#fff') +
        path('M-120 -98 H-52 V98 H-120Z', '#1368CE') +
        lit('s', rect(-8, -66, 30, 92, 8, '#00C4B3'), rect(-39, -35, 92, 30, 8, '#00C4B3')) +
        rect(-30, 50, 110, 10, 5, '#DDE3EA') +
        rect(-30, 68, 74, 10, 5, '#DDE3EA'),
    ),
  ) +
  put(
    230,
    288,
    lit('m', rect(-128, -38, 256, 76, 14, '#D5DFEA')) +
      [-92, -46, 0, 46, 92].map((x) => pill(x, -16, '#FF8FA9') + pill(x, 18, '#fff')).join(''),
    0.88,
    -5,
  )

export const syrup =
  shadow(190, 332, 130, 20) +
  lit('m', rect(138, 48, 84, 52, 10, '#fff')) +
  line('M154 58 V90 M170 58 V90 M186 58 V90 M202 58 V90', '#C9D3E2', 4) +
  lit(
    'l',
    path(
      'M148 98 H212 V120 Q262 134 262 178 V312 Q262 330 244 330 H116 Q98 330 98 312 V178 Q98 134 148 120Z',
      '#9A4A1C',
    ),
  ) +
  rect(98, 190, 164, 106, 0, '#fff') +
  rect(98, 190, 164, 24, 0, '#EC2F7B') +
  lit('s', path('M180 224 Q204 252 204 264 A24 22 0 0 1 156 264 Q156 252 180 224Z', '#EC2F7B')) +
  line('M116 158 Q118 146 134 140', '#fff', 8, 'opacity=".55"') +
  path('M276 262 H344 L334 322 Q332 330 322 330 H298 Q288 330 286 322Z', '#fff', 'opacity=".72"') +
  lit('s', path('M281 290 H339 L334 322 Q332 330 322 330 H298 Q288 330 286 322Z', '#C2255C')) +
  ellipse(310, 262, 34, 7, '#fff', 'opacity=".9"')

export const sunscreen =
  shadow(200, 332, 96, 18) +
  lit('m', rect(150, 54, 100, 54, 14, '#fff')) +
  lit(
    'l',
    path(
      'M132 106 H268 Q282 108 282 126 V306 Q282 330 258 330 H142 Q118 330 118 306 V126 Q118 108 132 106Z',
      '#FF9A2E',
    ),
  ) +
  lit('s', circle(200, 204, 46, '#FFE08A')) +
  glyph('sun', 200, 204, 78, '#F0642B') +
  rect(150, 268, 100, 10, 5, '#fff', 'opacity=".85"') +
  rect(166, 288, 68, 10, 5, '#fff', 'opacity=".85"') +
  line('M136 134 V292', '#fff', 8, 'opacity=".4"')
