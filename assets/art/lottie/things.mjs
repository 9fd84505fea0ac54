// Things that several films show. Unless told otherwise they stand on y = 0 around x = 0.
import { circle, ellipse, glow, keys, line, path, put, rect } from './film.mjs'

/** How a thing gives way to what lands on it at these frames. */
export const landings = (...frames) =>
  keys(
    [0, [100, 100]],
    ...frames.flatMap((t) => [
      [t, [100, 100], 'up'],
      [t + 5, [105, 92]],
      [t + 12, [98, 103]],
      [t + 20, [100, 100]],
    ]),
  )

/**
 * The point is the middle of the ellipse, not its edge. It is nine times as wide as high: a width
 * of 270 gives radii of 135 and 15.
 */
export const shadow = (x, y, width, ink = '#7FCFC8') => ellipse(x, y, width / 2, width / 18, ink)

/** The sign of the service, 100 wide, on any ground. */
export const sign = (ink = '#FFFFFF') => [line('M10 10 H66 L10 70 H44', ink, 22), circle(72, 70, 13, ink)]

/**
 * The hub is drawn around its own zero point and only then moved to the axle, so that it turns on
 * the spot. The tyre stays out of the turn, since a plain disc looks the same at any angle; the
 * small bar is what shows the movement. With radius and axle height both 34, the tyre touches y =
 * 0.
 */
const wheel = (x, turn) => [
  circle(x, -34, 34, '#3B4256'),
  put([circle(0, 0, 15, '#DDE3EA'), line('M-7 0 H7', '#A9B4C6', 5)], { at: [x, -34], turn }),
]
/** The scooter, 274 wide, 212 high; `turn` moves its wheels. */
export const scooter = (turn, { body = '#00C4B3', box = '#FFC83A' } = {}) => [
  ...wheel(-86, turn),
  ...wheel(98, turn),
  line('M98 -34 L64 -150', '#DDE3EA', 12),
  line('M46 -156 L78 -164', '#3B4256', 12),
  path(
    'M58 -128 Q86 -128 92 -96 L100 -70 Q126 -66 132 -44 Q112 -66 82 -56 Q62 -50 62 -34 L60 -26 H-36 Q-40 -66 -84 -70 Q-118 -68 -124 -46 Q-132 -96 -92 -104 H-10 Q2 -104 4 -88 L8 -58 H34 Q46 -58 46 -72Z',
    glow(body, [-60, -130], [-20, -20]),
  ),
  path('M-104 -104 Q-110 -122 -88 -122 H-14 Q0 -122 0 -104Z', '#3B4256'),
  circle(92, -108, 12, '#FFE9A8'),
  rect(-142, -212, 104, 90, 16, glow(box, [-130, -210], [-60, -125])),
  put(sign(), { at: [-114, -188], scale: 52 }),
]

/** The head of whoever rides: a helmet, never a face. */
export const helmet = [
  path(
    'M-34 -236 C-34 -264 -14 -280 8 -280 C32 -280 46 -262 46 -238 V-222 C46 -210 38 -206 28 -206 H-12 C-26 -206 -34 -216 -34 -236Z',
    glow('#FFFFFF', [-30, -280], [40, -190]),
  ),
  path('M14 -256 H40 Q48 -250 48 -238 Q48 -226 36 -226 H20 C8 -226 4 -254 14 -256Z', '#3B4256'),
]
/**
 * This shares the coordinates of scooter and does not stand on y = 0: the hand at (56, -161) meets
 * the handlebar and the shoe ends at -58. Both therefore need the same place and scale, which ride
 * and errand give them through a common put.
 */
export const rider = [
  line('M-26 -132 L28 -126 L34 -72', '#4E4B66', 25),
  rect(22, -74, 38, 16, 8, '#3B4256'),
  path(
    'M-54 -122 C-60 -172 -46 -208 -14 -208 C14 -208 20 -190 16 -168 L8 -122Z',
    glow('#0066CC', [-50, -200], [10, -120]),
  ),
  line('M-14 -186 L14 -152 L52 -160', '#2C8BEB', 18),
  circle(56, -161, 10, '#3B4256'),
  helmet,
]

/**
 * The layers go from the bottom up and overlap slightly: the patty reaches down to -20, the lower
 * bun up to -22, so no gap opens when the burger is scaled.
 */
export const burger = [
  path('M-50 -22 H50 V-12 Q50 0 36 0 H-36 Q-50 0 -50 -12Z', glow('#EFA548', [-40, -20], [40, 4])),
  rect(-54, -40, 108, 20, 10, '#6A3823'),
  path('M-50 -42 H50 L30 -30 Q20 -18 10 -32 L-50 -38Z', '#FFC83A'),
  path('M-56 -50 Q-46 -36 -34 -46 Q-22 -34 -10 -46 Q2 -34 14 -46 Q26 -34 36 -46 Q48 -36 56 -50Z', '#86C440'),
  path('M-52 -48 C-54 -104 54 -104 52 -48Z', glow('#EFA548', [-30, -92], [40, -44])),
  line('M-18 -74 L-12 -72 M6 -80 L12 -79 M24 -66 L30 -63', '#FFF0C9', 5),
]

/**
 * The blue part repeats the lower outline of the white one, corners included. Change both
 * together, or white shows at the edge.
 */
export const milk = [
  path('M-26 -60 L-15 -84 H15 L26 -60 V-4 Q26 0 22 0 H-22 Q-26 0 -26 -4Z', glow('#FFFFFF', [-26, -80], [50, 30])),
  path('M-26 -34 Q-8 -48 4 -36 Q16 -28 26 -38 V-4 Q26 0 22 0 H-22 Q-26 0 -26 -4Z', '#2C8BEB'),
  rect(-17, -94, 34, 13, 4, '#2C8BEB'),
]
export const medicine = [
  rect(-17, -82, 34, 20, 5, '#FFFFFF'),
  rect(-27, -66, 54, 66, 12, glow('#ED2E7E', [-27, -66], [30, 10])),
  line('M0 -46 V-20 M-13 -33 H13', '#FFFFFF', 10),
]
/**
 * The bow comes first so that the lid covers the ends of its loops; the band comes last because it
 * runs over lid and box alike.
 */
export const gift = [
  path('M0 -58 C-10 -88 -42 -84 -30 -62Z', '#F4A91F'),
  path('M0 -58 C10 -88 42 -84 30 -62Z', '#F4A91F'),
  rect(-31, -46, 62, 46, 7, glow('#00C2FF', [-31, -46], [40, 10])),
  rect(-37, -62, 74, 20, 6, '#5BD9FF'),
  rect(-7, -62, 14, 62, 0, '#FFC83A'),
]
export const parcel = [
  rect(-38, -62, 76, 62, 8, glow('#E2B07A', [-38, -62], [44, 10])),
  rect(-9, -62, 18, 26, 0, '#FFF1D6'),
]
export const letter = [
  rect(-38, -50, 76, 50, 7, glow('#FFFFFF', [-38, -50], [60, 40])),
  line('M-31 -42 L0 -19 L31 -42', '#C3CCDE', 6),
]
/** A place on the map; its tip is the place. */
export const pin = (ink, inside) => [
  path('M0 0 C-8 -18 -34 -34 -34 -62 C-34 -82 -19 -96 0 -96 C19 -96 34 -82 34 -62 C34 -34 8 -18 0 0Z', ink),
  circle(0, -62, 23, '#FFFFFF'),
  inside,
]
/**
 * Unlike the things that stand on y = 0, this is centred on the given point. With tick(0, 0)
 * inside a put, a scale therefore grows it from its middle.
 */
export const tick = (x, y, ink = '#00BA88') => [
  circle(x, y, 24, ink),
  line(`M${x - 10} ${y} L${x - 3} ${y + 8} L${x + 11} ${y - 8}`, '#FFFFFF', 7),
]
