// Packed goods of supermarkets and pharmacies: labels carry signs, never words. They stand on y = 330 around x = 200.
import { circle, ellipse, line, lit, path, put, rect, shadow } from '../kit.mjs'
import { glyph, words } from '../lettering.mjs'

const shine = (x, top, low) => line(`M${x} ${top} V${low}`, '#fff', 9, 'opacity=".45"')
const badge = (sign, x, y, r, ground, ink) => lit('s', circle(x, y, r, ground)) + glyph(sign, x, y, r * 1.3, ink)

export const can = (colour, sign, high = 210) =>
  shadow(200, 334, 110, 20) +
  lit('l', rect(106, 330 - high, 188, high, 22, '#D5DDE8')) +
  lit('m', ellipse(200, 336 - high, 94, 20, '#EEF2F7')) +
  ellipse(200, 337 - high, 74, 13, '#C3CCDA') +
  path(`M106 ${360 - high} Q200 ${384 - high} 294 ${360 - high} V296 Q200 322 106 296Z`, colour) +
  badge(sign, 200, 340 - high / 2, Math.min(52, high * 0.31), '#fff', colour) +
  shine(128, 374 - high, 296)
export const soda =
  shadow(200, 334, 90, 18) +
  lit('l', path('M136 84 L150 62 H250 L264 84 V306 L250 332 H150 L136 306Z', '#7B5CC4')) +
  lit('s', ellipse(200, 64, 52, 12, '#DDE3EA')) +
  ellipse(200, 63, 12, 4, '#8A97AB') +
  badge('orange-slice', 200, 200, 46, '#FFE14D', '#F0642B') +
  shine(154, 98, 300)
export const box = (colour, ground, sign, ink) =>
  shadow(204, 334, 130, 20) +
  lit('l', path('M92 76 H262 L308 96 V318 L262 332 H92Z', colour)) +
  path('M262 76 L308 96 V318 L262 332Z', '#000', 'opacity=".14"') +
  lit('s', circle(177, 214, 66, ground)) +
  glyph(sign, 177, 214, 92, ink) +
  rect(116, 102, 122, 16, 8, '#fff', 'opacity=".85"') +
  rect(116, 128, 76, 12, 6, '#fff', 'opacity=".6"')
export const bag = (colour, sign) =>
  shadow(200, 332, 124, 20) +
  lit(
    'l',
    path(
      'M100 88 Q200 74 300 88 C290 150 314 250 302 316 Q300 332 284 332 H116 Q100 332 98 316 C86 250 110 150 100 88Z',
      colour,
    ),
  ) +
  lit('s', path('M94 58 Q200 42 306 58 L300 92 Q200 76 100 92Z', colour)) +
  badge(sign, 200, 204, 68, '#FFF8EA', colour) +
  rect(152, 290, 96, 12, 6, '#fff', 'opacity=".7"') +
  line('M120 124 Q110 214 118 300', '#fff', 8, 'opacity=".35"')
export const bottle = (colour, cap, label, sign, ink) =>
  shadow(200, 334, 90, 18) +
  lit('m', rect(168, 36, 64, 44, 10, cap)) +
  lit(
    'l',
    path(
      'M172 78 H228 V102 C262 122 274 142 274 172 V306 Q274 332 248 332 H152 Q126 332 126 306 V172 C126 142 138 122 172 102Z',
      colour,
    ),
  ) +
  lit('s', rect(124, 186, 152, 96, 10, label)) +
  glyph(sign, 200, 234, 74, ink) +
  line('M146 150 Q150 138 164 130', '#fff', 9, 'opacity=".55"')
export const jar = (colour, sign) =>
  shadow(200, 334, 110, 20) +
  lit('m', rect(118, 76, 164, 56, 14, '#FFFFFF')) +
  line('M140 88 V120 M164 88 V120 M188 88 V120 M212 88 V120 M236 88 V120 M260 88 V120', '#D5DDE8', 5) +
  lit('l', rect(106, 130, 188, 202, 36, colour)) +
  rect(106, 176, 188, 112, 0, '#fff') +
  glyph(sign, 200, 232, 88, colour) +
  shine(128, 156, 300)
export const tub = (colour, sign) =>
  shadow(200, 334, 110, 18) +
  lit('l', path('M96 128 H304 L282 314 Q280 332 262 332 H138 Q120 332 118 314Z', '#FFFFFF')) +
  path('M102 178 Q150 150 200 178 T298 178 L284 300 Q200 316 116 300Z', colour) +
  badge(sign, 200, 234, 46, '#fff', colour) +
  lit('m', rect(84, 104, 232, 32, 14, '#E6ECF4')) +
  path('M300 106 Q340 100 334 84 Q318 78 292 104Z', '#CBD5E3')
export const jug = (colour, cap, sign) =>
  shadow(200, 334, 120, 20) +
  lit('m', rect(134, 34, 76, 56, 12, cap)) +
  lit(
    'l',
    path(
      'M128 88 H216 L288 142 Q300 152 300 172 V304 Q300 332 272 332 H128 Q100 332 100 304 V122 Q100 88 128 88Z',
      colour,
    ),
  ) +
  lit(
    's',
    path(
      'M226 132 L268 164 Q274 170 274 180 V212 Q274 220 264 220 H244 Q236 220 236 212 V184 L214 156 Q212 134 226 132Z',
      '#E9F2FD',
    ),
  ) +
  badge(sign, 172, 246, 50, '#fff', colour) +
  shine(122, 120, 300)
export const pump = (colour, sign) =>
  shadow(200, 334, 90, 18) +
  lit(
    'm',
    path('M188 96 V52 H134 Q120 52 120 38 H232 Q244 38 244 52 V66 H212 V96Z', '#E6ECF4'),
    rect(160, 92, 80, 32, 8, '#FFFFFF'),
  ) +
  lit('l', rect(114, 122, 172, 210, 38, colour)) +
  badge(sign, 200, 232, 50, '#fff', colour === '#BFE3F5' ? '#0066CC' : colour) +
  shine(136, 156, 300)
export const pack = (colour, sign) =>
  shadow(200, 332, 150, 22) +
  lit(
    'l',
    path(
      'M62 148 Q58 116 92 118 H308 Q342 116 338 148 C330 200 330 260 338 304 Q340 332 308 332 H92 Q60 332 62 304 C70 260 70 200 62 148Z',
      colour,
    ),
  ) +
  lit('s', path('M140 120 Q144 82 200 82 T260 120 H236 Q232 104 200 104 T164 120Z', '#fff')) +
  badge(sign, 200, 226, 70, '#fff', colour) +
  line('M92 152 Q100 224 92 300', '#fff', 9, 'opacity=".45"')
export const tray = (food) =>
  shadow(200, 310, 176, 24) +
  lit('l', path('M34 196 H366 L344 296 Q340 312 322 312 H78 Q60 312 56 296Z', '#FFFFFF')) +
  path('M50 206 H350 L344 236 H56Z', '#E4E9F2') +
  put(200, 206, food, 1.12) +
  path('M40 196 H360 L350 250 Q200 268 50 250Z', '#fff', 'opacity=".16"') +
  lit('s', rect(258, 248, 70, 44, 8, '#FFE14D')) +
  line('M270 262 H314 M270 276 H298', '#8A6A1E', 5)

const hole = (x, y, rx, ry) => ellipse(x, y, rx, ry, '#DE9A22', 'opacity=".65"')
export const cheese =
  shadow(200, 326, 170, 26) +
  lit('l', path('M40 220 L230 126 Q300 118 358 176 V296 Q358 316 338 316 H60 Q40 316 40 296Z', '#FFC83A')) +
  path('M40 220 L230 126 Q300 118 358 176 V214 H40Z', '#FFE08A', 'opacity=".8"') +
  hole(100, 262, 22, 18) +
  hole(186, 276, 16, 13) +
  hole(262, 250, 26, 21) +
  hole(322, 288, 14, 11) +
  hole(230, 168, 24, 9)
export const butter =
  shadow(200, 312, 170, 24) +
  lit('w', path('M30 268 H370 L350 300 Q346 308 336 308 H64 Q54 308 50 300Z', '#DCEBF2')) +
  lit('l', rect(70, 178, 260, 92, 14, '#FFE27A')) +
  path('M200 178 H316 Q330 178 330 192 V256 Q330 270 316 270 H200 L186 246 L200 224 L184 202Z', '#FFFFFF') +
  path('M230 178 H256 V270 H230Z M284 178 H300 V270 H284Z', '#2C8BEB') +
  lit('s', put(112, 176, rect(-16, -10, 32, 104, 6, '#FFD24A'), 1, 10))
export const spaghetti =
  shadow(200, 334, 110, 18) +
  lit('l', rect(124, 44, 152, 288, 16, '#F6D27A')) +
  [140, 156, 172, 188, 204, 220, 236, 252].map((x) => line(`M${x} 58 V318`, '#DFA43A', 4, 'opacity=".7"')).join('') +
  lit('m', path('M116 150 H284 V252 H116Z', '#0066CC')) +
  glyph('fork-knife', 200, 200, 72, '#fff') +
  line('M116 158 H284 M116 244 H284', '#FFC83A', 6) +
  shine(140, 60, 136)
export const chocolate =
  shadow(200, 316, 150, 22) +
  put(
    200,
    196,
    lit('l', rect(-80, -134, 160, 240, 12, '#5A3020')) +
      [0, 1, 2]
        .map((row) =>
          [0, 1].map((col) => lit('s', rect(-70 + col * 72, -124 + row * 58, 66, 50, 8, '#6F3F2A'))).join(''),
        )
        .join('') +
      lit(
        'm',
        path(
          'M-88 -2 L-60 -18 L-34 2 L-8 -16 L20 4 L46 -14 L88 4 V116 Q88 124 80 124 H-80 Q-88 124 -88 116Z',
          '#ED2E7E',
        ),
      ) +
      glyph('heart', 0, 66, 58, '#fff'),
    1,
    14,
  )
export const wine =
  shadow(200, 336, 70, 16) +
  lit('m', rect(176, 16, 48, 74, 10, '#7A1230')) +
  lit(
    'l',
    path(
      'M178 84 H222 V136 C252 154 258 170 258 196 V312 Q258 334 236 334 H164 Q142 334 142 312 V196 C142 170 148 154 178 136Z',
      '#2F4A35',
    ),
  ) +
  rect(142, 212, 116, 80, 0, '#FFF6E0') +
  glyph('wine', 200, 252, 58, '#7A1230') +
  shine(160, 182, 310)
export const paper =
  shadow(200, 328, 150, 22) +
  [
    [130, 252],
    [270, 252],
    [200, 152],
  ]
    .map(
      ([x, y]) =>
        lit('l', rect(x - 64, y - 50, 128, 124, 22, '#FFFFFF')) +
        ellipse(x, y - 46, 62, 24, '#F4F7FC') +
        ellipse(x, y - 46, 22, 9, '#C9A57A') +
        line(
          `M${x - 50} ${y + 4} h8 M${x - 30} ${y + 8} h8 M${x - 10} ${y + 10} h8 M${x + 10} ${y + 10} h8 M${x + 30} ${y + 8} h8`,
          '#C9D3E2',
          4,
        ),
    )
    .join('')

const strip = (x, y, a) =>
  put(
    x,
    y,
    lit('m', rect(-92, -27, 184, 54, 27, '#F2B98C')) +
      rect(-34, -27, 68, 54, 4, '#FBE0C6') +
      [-66, -50, 50, 66].map((dx) => circle(dx, -9, 4, '#C98A5C') + circle(dx, 9, 4, '#C98A5C')).join(''),
    1,
    a,
  )
export const plasters = shadow(200, 320, 150, 22) + strip(200, 250, 4) + strip(196, 206, -28) + strip(204, 214, 38)
export const thermometer =
  shadow(200, 318, 150, 20) +
  put(
    200,
    214,
    lit(
      'l',
      path(
        'M-160 -14 Q-160 -20 -150 -20 L-70 -30 H110 Q150 -30 150 0 T110 30 H-70 L-150 20 Q-160 20 -160 14Z',
        '#FFFFFF',
      ),
    ) +
      lit('s', rect(-166, -12, 36, 24, 12, '#B9C6D6')) +
      rect(-34, -18, 96, 36, 8, '#BDEBE8') +
      words('36.5', 'nunito:800', 14, 10, { size: 30, fill: '#2E3450' }) +
      lit('s', circle(104, 0, 14, '#00C4B3')),
    1,
    -24,
  )
export const toothpaste =
  shadow(200, 322, 160, 22) +
  put(
    196,
    204,
    lit('l', path('M-150 -50 H60 Q100 -44 112 -20 V20 Q100 44 60 50 H-150Z', '#FFFFFF')) +
      rect(-168, -54, 24, 108, 6, '#D5DDE8') +
      path('M-144 6 Q-60 -34 20 4 T108 10 V20 Q100 44 60 50 H-144Z', '#00C4B3') +
      glyph('tooth', -50, -4, 64, '#0066CC') +
      lit('m', rect(110, -28, 50, 56, 10, '#0066CC')),
    1,
    -10,
  ) +
  put(
    214,
    292,
    lit('s', rect(-140, -9, 230, 18, 9, '#ED2E7E')) +
      lit('s', rect(80, -8, 64, 16, 6, '#ED2E7E')) +
      line('M90 -10 V-26 M102 -10 V-26 M114 -10 V-26 M126 -10 V-26 M138 -10 V-26', '#EAF3F8', 9),
    1,
    3,
  )
export const cream =
  shadow(200, 326, 140, 22) +
  lit('l', path('M72 226 H328 V286 Q328 322 292 322 H108 Q72 322 72 286Z', '#FFD9E4')) +
  glyph('flower', 200, 276, 62, '#ED6F9C') +
  lit('m', ellipse(200, 222, 130, 34, '#FFFFFF')) +
  ellipse(200, 220, 112, 26, '#FFF3F7') +
  lit('m', path('M120 214 Q130 176 180 188 Q200 140 236 176 Q286 172 280 214 Q200 244 120 214Z', '#FFFFFF')) +
  line('M164 204 Q200 176 236 202', '#F3D3DE', 6)
export const drops =
  shadow(200, 334, 80, 16) +
  lit('m', path('M180 30 H220 L226 92 H174Z', '#FFFFFF'), rect(158, 88, 84, 44, 10, '#0066CC')) +
  lit(
    'l',
    path(
      'M162 130 H238 Q274 146 274 184 V304 Q274 332 246 332 H154 Q126 332 126 304 V184 Q126 146 162 130Z',
      '#E3F3FD',
    ),
  ) +
  rect(126, 196, 148, 96, 0, '#0066CC') +
  glyph('eye', 200, 244, 82, '#fff') +
  shine(146, 176, 310)
