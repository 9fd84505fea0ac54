// The five scenes that introduce the service, each 400 wide.
import { circle, film, glow, keys, line, path, put, rect, rects, repeat, through } from './film.mjs'
import {
  burger,
  gift,
  helmet,
  landings,
  medicine,
  milk,
  parcel,
  pin,
  rider,
  scooter,
  shadow,
  sign,
  tick,
} from './things.mjs'

const disc = (x, y, r) => {
  // A cubic curve comes very close to a quarter circle when its handles are 0.552 of the radius
  // long. For a radius of 150 that is 82.8.
  const c = r * 0.552
  return `M${x} ${y - r} C${x + c} ${y - r} ${x + r} ${y - c} ${x + r} ${y} C${x + r} ${y + c} ${x + c} ${y + r} ${x} ${y + r} C${x - c} ${y + r} ${x - r} ${y + c} ${x - r} ${y} C${x - r} ${y - c} ${x - c} ${y - r} ${x} ${y - r}Z`
}
/**
 * The value at the last frame equals the first, so the movement closes: bob(60, 5, -208) goes from
 * -208 to -213 at frame 30 and back at 60.
 */
const bob = (frames, high, from = 0) => keys([0, [0, from]], [frames / 2, [0, from - high]], [frames, [0, from]])

/**
 * Each row is x, y, width and height, and y plus height is 300 in all four, so they share one foot
 * line. The last ends at 182, which leaves a gap of 18 before the next copy at 200.
 */
const towers = [
  [0, 120, 34, 180],
  [44, 74, 26, 226],
  [84, 150, 30, 150],
  [146, 100, 36, 200],
]

/**
 * The towers move by 200, exactly the distance between two copies, and the wheels make four whole
 * turns, so the last picture matches the first. Three copies are needed: at the end they span -150
 * to 450, while two would stop at 250 and leave the right of the disc empty.
 */
const ride = film(
  'Lo que se te antoje, te lo llevamos',
  400,
  320,
  240,
  through(
    disc(200, 160, 150),
    rect(50, 10, 300, 300, 0, '#CCF3F0'),
    put(repeat(rects(towers, '#A6E7E1', 7), 3, 200), { at: keys([0, [50, 0], 'even'], [240, [-150, 0]]) }),
    rect(50, 276, 300, 40, 0, '#8ADDD5'),
  ),
  shadow(200, 298, 270),
  put(
    [
      put([line('M34 -40 L48 -112', '#EA4B35', 8), put(burger, { at: [-4, 0], scale: 92 })], {
        at: bob(60, 5, -208),
        pivot: [90, 0],
      }),
      ...scooter(keys([0, 0, 'even'], [240, 1440])),
      put(rider, { at: bob(60, 3) }),
    ],
    { at: [204, 296], scale: 86 },
  ),
)

/** A thing on its shelf that hops into the bag at `start` and grows again. */
const hop = (x, y, thing, shelf, start) => [
  circle(x, y - 22, 44, shelf),
  put(thing, {
    at: keys([start, [x, y], 'soft', 70], [start + 28, [200, 250], 'hold'], [start + 48, [x, y]]),
    scale: keys([start + 28, [62, 62], 'hold'], [start + 48, [0, 0], 'up'], [start + 64, [62, 62]]),
  }),
]
/**
 * Each landing is the start of a hop plus 24: a thing that leaves at 10 arrives at 38, and the bag
 * is flattest at 39. The thing then waits behind the front until 58, when it jumps back to its
 * shelf at size 0. The last hop ends at 224, within the 240 frames.
 */
const bag = film(
  'Todo lo de tu barrio, en un solo lugar',
  400,
  320,
  240,
  shadow(200, 304, 170),
  path('M136 182 H264 L258 230 H142Z', '#00877A'),
  line('M172 186 C172 144 228 144 228 186', '#00877A', 8),
  hop(58, 190, burger, '#CFE7FF', 10),
  hop(142, 92, milk, '#C9F3E2', 60),
  hop(258, 92, medicine, '#FFD6E6', 110),
  hop(342, 190, gift, '#CDF3FF', 160),
  put(
    [
      path('M134 186 H266 L274 290 Q274 302 262 302 H138 Q126 302 126 290Z', glow('#00C4B3', [140, 180], [250, 310])),
      put(sign(), { at: [172, 212], scale: 68 }),
    ],
    {
      pivot: [200, 302],
      scale: landings(34, 84, 134, 184),
    },
  ),
)

/** A hill turns under the courier; places A and B come by in turn, and one stands alone while the hill rests. */
const place = (turn, ink, letter) => put(put(pin(ink, letter), { at: [0, -298], scale: 90 }), { turn })
/**
 * Both letters are centred near (0, -62), the middle of the white disc in pin, so they need no
 * placing of their own.
 */
const A = line('M-8 -52 L0 -73 L8 -52 M-5 -58 H5', '#4E4B66', 5)
const B = line('M-6 -62 H1 C9 -62 9 -73 1 -73 H-6 V-51 H2 C11 -51 11 -62 2 -62', '#4E4B66', 5)
/**
 * The middle of the scooter's box top, worked out from its place in errand: 176 - 0.55 * 90 is
 * about 126, and 219 - 0.55 * 212 about 103. Moving or scaling the scooter means changing this
 * too.
 */
const onBox = [126, 103]
const atPlace = [270, 230]
/**
 * Six pins stand 60 degrees apart. After the first -60, B stands at 79 - 60 = 19, where A was;
 * after -120 the next copy of A does, so the round closes. The wheels must pause in the same
 * frames as the hill, 120 to 160, and the parcel has to be put down and gone by 160, before the
 * ground moves on.
 */
const errand = film(
  'Llevar o recoger',
  400,
  320,
  240,
  through(
    disc(200, 160, 150),
    rect(50, 10, 300, 300, 0, '#CCF3F0'),
    put(repeat([place(19, '#0ECBCC', A), place(79, '#0066CC', B)], 3, 0, 120), {
      at: [200, 516],
      turn: keys([40, 0], [120, -60], [160, -60], [240, -120]),
    }),
    circle(200, 516, 300, '#8ADDD5'),
  ),
  put([scooter(keys([40, 0], [120, 1440], [160, 1440], [240, 2880])), rider], { at: [176, 219], scale: 55 }),
  put(parcel, {
    at: keys([10, atPlace, 'soft', 70], [36, onBox], [124, onBox, 'soft', 70], [150, atPlace]),
    scale: keys([150, [60, 60]], [160, [0, 0]], [222, [0, 0], 'up'], [238, [60, 60]]),
  }),
)
/** The way to the door: the courier takes it evenly between two frames. */
const way = [
  [152, 350],
  [152, 282],
  [244, 282],
  [244, 204],
  [152, 204],
  [152, 178],
]
/**
 * Frames are shared out by length, which keeps the speed the same on long and short legs. For way,
 * 356 long, from 90 to 230, the first leg of 68 ends at 90 + 68 / 356 * 140, rounded to 117. It
 * needs at least two different points, or the division is by zero.
 */
const along = (points, start, end) => {
  const far = points.map((point, n) => (n ? Math.hypot(point[0] - points[n - 1][0], point[1] - points[n - 1][1]) : 0))
  const whole = far.reduce((sum, one) => sum + one)
  let gone = 0
  return points.map((point, n) => [Math.round(start + ((gone += far[n]) / whole) * (end - start)), point, 'even'])
}
const route = `M${way.map((point) => point.join(' ')).join('L')}`
/**
 * The route is wiped away evenly from 90 to 230, the same frames that along gets, so the line ends
 * at the courier; change them together. The pin gives way at 232, just after the arrival. At y =
 * 440 the message has its top at 414, below the screen's edge at 400, and is cut away.
 */
const phone = film(
  'Sigue a tu repartidor',
  400,
  480,
  300,
  shadow(200, 412, 230),
  rect(96, 14, 208, 396, 34, '#3B4256'),
  through(
    'M128 24 H272 Q294 24 294 46 V378 Q294 400 272 400 H128 Q106 400 106 378 V46 Q106 24 128 24Z',
    rect(106, 24, 188, 376, 0, '#DFF3F0'),
    path('M106 24 H216 Q190 70 140 84 Q120 90 106 120Z', '#A9DDF5'),
    rects(
      [
        [166, 218, 64, 50],
        [258, 296, 60, 110],
      ],
      '#B5EBCB',
      10,
    ),
    line('M152 130 V410 M244 90 V410 M90 204 H310 M90 282 H310 M90 350 H310 M90 134 L310 134', '#FFFFFF', 18),
    line(route, '#00C4B3', 9, [keys([70, 100, 'hold'], [90, 0, 'even'], [230, 100]), 100]),
    put(pin('#0066CC', path('M-14 -60 L0 -74 L14 -60 H9 V-49 H-9 V-60Z', '#4E4B66')), {
      at: [152, 150],
      scale: landings(232),
    }),
    put([circle(0, 0, 62, '#FFFFFF'), circle(0, 0, 54, '#00A88E'), put(helmet, { at: [-5, 194], scale: 80 })], {
      at: keys([72, way.at(-1), 'hold'], ...along(way, 90, 230)),
      scale: keys([60, [46, 46]], [72, [0, 0]], [76, [0, 0], 'up'], [88, [46, 46]]),
    }),
    put(
      [
        rect(-82, -26, 164, 52, 16, '#4E4B66'),
        put(tick(0, 0), { at: [-54, 0], scale: 66 }),
        rects(
          [
            [-28, -12, 84, 9],
            [-28, 5, 54, 8],
          ],
          '#FFFFFF',
          4,
        ),
      ],
      {
        at: keys([48, [200, 362]], [68, [200, 440]], [240, [200, 440], 'up'], [264, [200, 362]]),
      },
    ),
  ),
)

/** The bill is ticked off either way. */
const bill = film(
  'Con tarjeta o Yappy',
  400,
  320,
  240,
  circle(200, 160, 150, '#CCF3F0'),
  shadow(200, 304, 190),
  path(
    'M134 58 Q134 46 146 46 H254 Q266 46 266 58 V292 L249 280 L233 292 L216 280 L200 292 L184 280 L167 292 L151 280 L134 292Z',
    glow('#FFFFFF', [130, 20], [420, 500]),
  ),
  rects(
    [
      [154, 68, 60, 10],
      [154, 94, 92, 8],
      [154, 112, 76, 8],
      [154, 130, 86, 8],
    ],
    '#D9DBE9',
    4,
  ),
  rects(
    [
      [154, 156, 36, 13],
      [210, 156, 36, 13],
    ],
    '#4E4B66',
    5,
  ),
  put(
    [
      rect(-74, -47, 148, 94, 14, glow('#0066CC', [-70, -44], [70, 60])),
      rect(-54, -24, 26, 20, 5, '#FFC83A'),
      rects(
        [
          [-54, 14, 74, 9],
          [34, 14, 20, 9],
        ],
        '#8FC1F5',
        4,
      ),
    ],
    {
      at: keys([90, [112, 226], 'down'], [108, [80, 240]], [212, [80, 240], 'up'], [236, [112, 226]]),
      opacity: keys([94, 100], [108, 0], [212, 0], [226, 100]),
      turn: -12,
    },
  ),
  put(
    [
      rect(-38, -70, 76, 140, 16, '#3B4256'),
      rect(-31, -62, 62, 124, 10, '#0C5FB3'),
      line('M-15 -26 L0 -6 L15 -26 M0 -6 V16', '#FF9B2E', 12),
    ],
    {
      at: keys([98, [330, 228], 'up'], [122, [296, 214]], [200, [296, 214], 'down'], [218, [330, 228]]),
      opacity: keys([98, 0], [112, 100], [204, 100], [218, 0]),
      turn: 10,
    },
  ),
  put(tick(0, 0), {
    at: [200, 214],
    scale: keys(
      [84, [130, 130]],
      [94, [0, 0]],
      [122, [0, 0], 'up'],
      [134, [150, 150]],
      [142, [130, 130]],
      [196, [130, 130]],
      [206, [0, 0]],
      [230, [0, 0], 'up'],
      [240, [130, 130]],
    ),
  }),
)

export const tour = {
  first_time_tour: ride,
  second_time_tour: bag,
  third_time_tour: errand,
  four_time_tour: phone,
  five_time_tour: bill,
}
