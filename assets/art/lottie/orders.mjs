// What happens in the kitchen, in the supermarket and in the shop while an order is made; each 320 wide.
import { circle, ellipse, film, glow, keys, line, path, put, rect, rects } from './film.mjs'
import { landings, medicine, milk, shadow } from './things.mjs'

const ground = '#D9DBE9'

/**
 * Only the height flickers: at frames 30 and 90 it is size times hurry, otherwise plain size. So
 * flame(144, 62, 1.15) keeps a width of 62 while its height goes 62, 71.3, 62, 71.3, 62; equal
 * ends let the 120 frames repeat without a jump.
 */
const flame = (x, size, hurry) =>
  put(
    [
      path('M0 0 C-26 -4 -28 -30 -10 -44 C-10 -30 0 -30 0 -56 C18 -44 30 -4 0 0Z', '#FF9F1C'),
      path('M0 -1 C-14 -4 -14 -16 -2 -28 C10 -18 14 -4 0 -1Z', '#FFE07A'),
    ],
    {
      at: [x, 206],
      scale: keys(...[0, 30, 60, 90, 120].map((t, n) => [t, [size, (n % 2 ? hurry : 1) * size]])),
    },
  )
/**
 * It climbs 20 units in 60 frames and is invisible at both ends. The latest start in pot, 58, ends
 * at 118 of 120 frames; a start above 60 would be cut off before it has faded.
 */
const steam = (x, start) =>
  put(line(`M${x} 56 Q${x - 12} 44 ${x} 32 Q${x + 12} 20 ${x} 8`, '#C9CFE0', 7), {
    at: keys([start, [0, 10], 'even'], [start + 60, [0, -10]]),
    opacity: keys([start, 0], [start + 24, 90], [start + 60, 0]),
  })
/**
 * The lid turns around its right end and rests at 0 from frame 0 to 66 and from 91 on. The rim,
 * from y = 82 to 95, bridges the gap between the lid, which ends at 82, and the body, which starts
 * at 92.
 */
const pot = film(
  'En la cocina',
  320,
  240,
  120,
  circle(160, 124, 98, '#E7F1FD'),
  [steam(128, 0), steam(160, 40), steam(192, 58)],
  shadow(160, 222, 210, ground),
  [flame(112, 50, 0.8), flame(144, 62, 1.15), flame(176, 62, 0.85), flame(208, 50, 1.2)],
  rect(62, 204, 196, 14, 7, '#4E4B66'),
  rects(
    [
      [52, 108, 34, 16],
      [234, 108, 34, 16],
    ],
    '#4E4B66',
    8,
  ),
  path('M76 92 H244 V150 Q244 182 212 182 H108 Q76 182 76 150Z', glow('#0066CC', [76, 92], [250, 200])),
  rect(90, 110, 9, 44, 4, '#5FA2E6'),
  put(
    [
      path('M80 82 Q86 50 160 50 Q234 50 240 82Z', glow('#2C8BEB', [90, 50], [240, 100])),
      rect(145, 35, 30, 16, 8, '#FFC83A'),
    ],
    {
      pivot: [236, 84],
      turn: keys([0, 0], [66, 0], [74, 4, 'down'], [80, 0], [86, 2.5, 'down'], [91, 0], [120, 0]),
    },
  ),
  rect(70, 82, 180, 13, 6, '#DDE3EA'),
)

const apple = [
  line('M0 -44 Q2 -56 10 -60', '#6B4A1E', 5),
  path(
    'M0 -44 C-10 -52 -30 -48 -30 -24 C-30 -6 -16 2 0 -2 C16 2 30 -6 30 -24 C30 -48 10 -52 0 -44Z',
    glow('#EA4B35', [-26, -46], [30, 6]),
  ),
]
const loaf = put(path('M-15 0 V-84 Q-15 -102 0 -102 Q15 -102 15 -84 V0Z', glow('#E2A04C', [-15, -100], [26, 0])), {
  turn: -12,
})
const greens = path(
  'M0 0 C-40 -16 -44 -50 -24 -58 C-24 -80 20 -84 24 -60 C46 -50 40 -14 0 0Z',
  glow('#6DB548', [-30, -70], [40, 0]),
)
/** Appears over the basket or the box, falls in and is gone until the next round. */
const drop = (x, thing, start, deep = 150) =>
  put(thing, {
    at: keys([start, [x, 66]], [start + 12, [x, 78], 'down'], [start + 30, [x, deep]]),
    opacity: keys([start, 0], [start + 10, 100], [start + 30, 100, 'hold'], [start + 31, 0]),
  })
/**
 * Three sets of numbers hang together: a drop that starts at 10 is down at 40, the goods behind it
 * dip from 36 to 50, and landings gets 37, which is start + 27, so that the basket is flattest at
 * 42. Move one start and the other two must follow. The front is listed after the drops so that
 * they sink behind it.
 */
const basket = film(
  'En el supermercado',
  320,
  240,
  150,
  circle(160, 124, 98, '#DDF7EC'),
  shadow(160, 222, 190, ground),
  line('M104 118 C104 40 216 40 216 118', '#1B9E6F', 9),
  put([put(loaf, { at: [112, 150] }), put(greens, { at: [206, 136], scale: 90 })], {
    at: keys(
      ...[10, 60, 101].flatMap((t) => [
        [t + 26, [0, 0], 'up'],
        [t + 33, [0, -7], 'down'],
        [t + 40, [0, 0]],
      ]),
    ),
  }),
  drop(160, put(milk, { scale: 80 }), 10),
  drop(152, apple, 60),
  drop(166, put(medicine, { scale: 75 }), 101),
  put(
    [
      path('M76 116 H244 L230 204 Q228 216 214 216 H106 Q92 216 90 204Z', glow('#33CC99', [80, 110], [240, 230])),
      rects(
        [
          [112, 142, 12, 50],
          [140, 142, 12, 50],
          [168, 142, 12, 50],
          [196, 142, 12, 50],
        ],
        '#1B9E6F',
        6,
      ),
      rect(66, 106, 188, 18, 9, '#5EDDB2'),
    ],
    {
      pivot: [160, 216],
      scale: landings(37, 87, 128),
    },
  ),
)

const book = [rect(-24, -62, 48, 62, 5, glow('#ED2E7E', [-24, -62], [30, 0])), rect(-12, -48, 24, 8, 3, '#FFFFFF')]
const ball = [circle(0, -24, 24, glow('#FFC83A', [-18, -42], [20, 0])), line('M-22 -28 Q0 -14 22 -28', '#FFFFFF', 6)]
/**
 * The lid is open from frame 32 to 100, and both drops fit in between: the book starts at 34, the
 * ball is gone at 91. The last landing, 122, is the lid falling shut. The outer scale of 88 keeps
 * the foot at y = 216 and makes room for the open lid, whose corner would otherwise rise above the
 * picture.
 */
const box = film(
  'En la tienda',
  320,
  240,
  180,
  circle(160, 124, 98, '#D9F6FF'),
  shadow(160, 222, 170, ground),
  put(
    [
      rect(92, 130, 136, 30, 4, '#0096C7'),
      drop(136, book, 34, 200),
      drop(184, ball, 60, 200),
      put([rect(88, 136, 144, 80, 10, glow('#00C2FF', [88, 136], [240, 230])), rect(148, 136, 24, 80, 0, '#FFC83A')], {
        pivot: [160, 216],
        scale: landings(62, 88, 122),
      }),
      put(
        [
          path('M160 104 C148 62 96 70 112 104Z', '#F4A91F'),
          path('M160 104 C172 62 224 70 208 104Z', '#F4A91F'),
          rect(78, 104, 164, 34, 9, glow('#5BD9FF', [78, 104], [240, 160])),
          rect(148, 104, 24, 34, 0, '#FFC83A'),
          ellipse(160, 102, 13, 10, '#FFC83A'),
        ],
        { pivot: [240, 136], turn: keys([12, 0], [32, 84], [100, 84, 'down'], [122, 0]) },
      ),
    ],
    { pivot: [160, 216], scale: 88 },
  ),
)

/**
 * The keys become file names in make.mjs, letter for letter; renaming one writes a new file and
 * leaves the old one lying there.
 */
export const orders = { lottie_restaurant: pot, lottie_supermarker: basket, lottie_shopping: box }
