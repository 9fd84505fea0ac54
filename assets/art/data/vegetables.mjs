// What lies on the market's tables. It stands on y = 330 around x = 200.
import { circle, ellipse, line, lit, path, put, rect, scatter, shadow } from '../kit.mjs'
import { crumbs } from './food.mjs'
import { banana } from './goods.mjs'

/**
 * The stalk end sits at 0,0 and the tip points up to the right, so a turn by `a` swings the leaf
 * around the place where it is attached.
 */
const leaf = (x, y, a, s = 1, colour = '#5FA63A') =>
  put(x, y, lit('s', path('M0 0 Q18 -30 58 -26 Q50 8 0 0Z', colour)), s, a)

/**
 * Reaches 72 to each side and 54 below its middle. The body comes after the stem and covers its
 * foot. The pale spot stays outside the light, and its rotate names its own centre, so it tilts
 * without moving.
 */
const apple = (x, y, colour, s = 1) =>
  put(
    x,
    y,
    line('M0 -56 Q2 -78 12 -88', '#6B4A1E', 8) +
      leaf(6, -70, 0, 0.8) +
      lit(
        'l',
        path('M0 -56 C-20 -72 -70 -66 -72 -8 C-72 44 -34 66 0 54 C34 66 72 44 72 -8 C70 -66 20 -72 0 -56Z', colour),
      ) +
      ellipse(-36, -26, 12, 20, '#fff', 'opacity=".4" transform="rotate(24 -36 -26)"'),
    s,
  )
/**
 * Painted from back to front: shadow, upper fruit, then the two lower ones, which overlap its
 * bottom.
 */
export const apples =
  shadow(200, 328, 160, 24) + apple(200, 190, '#8CC63F', 0.95) + apple(124, 262, '#E3342B') + apple(276, 262, '#D9271F')
/**
 * With a radius of 66, a full-sized orange needs y = 264 to stand on 330.
 */
const orange = (x, y, s = 1) =>
  put(
    x,
    y,
    lit('l', circle(0, 0, 66, '#FF9326')) + crumbs(26, 4, 4, 50, 50, '#D96A0E', 5, 3) + circle(0, -52, 6, '#5FA63A'),
    s,
  )
/**
 * The third orange is cut open. Each wedge turns around the middle of the cut; at radius 44 it is
 * 36 wide, about 44 degrees, so eight at steps of 45 nearly touch. They reach to about 49 of the
 * 56, which leaves a pale rim.
 */
export const oranges =
  shadow(200, 328, 160, 24) +
  orange(200, 190, 0.95) +
  orange(126, 264) +
  put(
    274,
    264,
    lit('l', circle(0, 0, 66, '#FF9326')) +
      circle(0, 0, 56, '#FFF3D6') +
      [0, 45, 90, 135, 180, 225, 270, 315]
        .map((a) => put(0, 0, path('M0 -6 L18 -44 Q0 -54 -18 -44Z', '#FFAE42'), 1, a))
        .join(''),
  ) +
  leaf(204, 132, -20, 0.9)
/**
 * The crown goes from the outer leaves to the middle one, so the tallest lies on top. `a % 4`
 * picks the green: 0 and 56 either way give the light one, 14 and 34 leave a remainder and get the
 * dark one. The body starts at y = 130 and hides the leaf roots at 138.
 */
export const pineapple =
  shadow(200, 334, 100, 18) +
  lit(
    's',
    ...[
      [-56, 0.8],
      [-34, 1],
      [-14, 1.12],
      [56, 0.8],
      [34, 1],
      [14, 1.12],
      [0, 1.2],
    ].map(([a, s]) => put(200, 138, path('M-18 0 Q-20 -70 0 -112 Q20 -70 18 0Z', a % 4 ? '#3E8E3A' : '#5FA63A'), s, a)),
  ) +
  lit('l', ellipse(200, 232, 84, 102, '#F4B02A')) +
  line(
    'M134 172 L258 300 M122 214 L222 328 M166 142 L278 256 M266 172 L142 300 M278 214 L178 328 M234 142 L122 256',
    '#C47A12',
    6,
    'opacity=".6"',
  )
/**
 * Three nested slices end at y = 326, 308 and 292, which leaves 18 of green rind and 16 of pale
 * rind at the bottom. The seeds do not overlap, so one shared light still gives each its own edge.
 */
export const watermelon =
  shadow(200, 328, 170, 26) +
  lit('l', path('M40 170 H360 C352 270 286 326 200 326 S48 270 40 170Z', '#3E8E3A')) +
  path('M56 172 H344 C334 258 276 308 200 308 S66 258 56 172Z', '#EAF5D0') +
  lit('m', path('M68 168 H332 C322 246 268 292 200 292 S78 246 68 168Z', '#F4505E')) +
  lit(
    's',
    ...[
      [120, 200],
      [160, 226],
      [200, 200],
      [240, 226],
      [280, 200],
      [200, 256],
      [156, 186],
      [244, 186],
    ].map(([x, y]) => ellipse(x, y, 6, 9, '#3B1F2B')),
  )
/**
 * Skin, flesh and hollow share one middle and turn together by -12. Seed centres stay within 78 by
 * 22 around 2,4, so with their own half width of 9 they span -85 to 89 and keep inside the
 * hollow's -90 to 98. The fixed 7 keeps them in the same places.
 */
export const papaya =
  shadow(200, 328, 170, 26) +
  put(
    200,
    236,
    lit(
      'l',
      path(
        'M-160 10 C-160 -60 -80 -88 0 -78 C90 -70 160 -50 162 6 C162 60 90 84 0 86 C-80 90 -160 70 -160 10Z',
        '#F2A02E',
      ),
    ) +
      lit(
        'm',
        path(
          'M-140 10 C-140 -46 -70 -70 0 -62 C80 -54 140 -38 142 6 C140 48 80 66 0 68 C-70 72 -140 60 -140 10Z',
          '#FF7F45',
        ),
      ) +
      lit(
        'm',
        path('M-90 8 C-80 -26 -30 -32 10 -28 C60 -24 96 -16 98 6 C94 28 50 36 0 36 C-46 38 -88 34 -90 8Z', '#F9B27C'),
      ) +
      lit(
        's',
        scatter(30, 2, 4, 78, 22, () => ellipse(0, 0, 9, 7, '#2F2A33'), 7),
      ),
    1,
    -12,
  )
/**
 * The halved fruit comes second and covers the whole one where they meet; turns of -10 and 10 lean
 * their necks apart. The stone ends at 62 and the flesh at 82, so flesh shows below it.
 */
export const avocados =
  shadow(200, 328, 160, 24) +
  put(
    134,
    226,
    lit(
      'l',
      path('M0 -110 C40 -110 50 -50 66 0 C84 60 44 100 0 100 S-84 60 -66 0 C-50 -50 -40 -110 0 -110Z', '#3C6B2C'),
    ) + crumbs(20, 0, 10, 44, 70, '#7FA84E', 5, 4),
    1,
    -10,
  ) +
  put(
    258,
    232,
    lit(
      'l',
      path('M0 -110 C40 -110 50 -50 66 0 C84 60 44 96 0 96 S-84 60 -66 0 C-50 -50 -40 -110 0 -110Z', '#4F7F2E'),
    ) +
      path('M0 -96 C30 -96 40 -44 54 2 C68 52 36 82 0 82 S-68 52 -54 2 C-40 -44 -30 -96 0 -96Z', '#E6EE9C') +
      lit('l', circle(0, 26, 36, '#8A5A2B')),
    1,
    10,
  )
/**
 * The blush is see-through and lies over the lit body, so the shading stays visible beneath it.
 */
const mango = (x, y, a, c, s = 1) =>
  put(
    x,
    y,
    lit(
      'l',
      path('M-84 12 C-88 -44 -30 -70 20 -62 C70 -56 96 -20 84 22 C72 64 10 76 -34 62 C-66 54 -82 40 -84 12Z', c),
    ) +
      ellipse(24, -24, 40, 18, '#F0543C', 'opacity=".45" transform="rotate(16 24 -24)"') +
      line('M-70 -34 L-88 -54', '#6B4A1E', 8),
    s,
    a,
  )
export const mangoes =
  shadow(200, 328, 160, 24) +
  mango(200, 178, 6, '#FFB52E', 0.92) +
  mango(124, 262, -6, '#FFC23D', 0.96) +
  mango(280, 264, 4, '#FFAA2A', 0.96)
/**
 * The outline is the same on both sides and upside down, with a point at each end. `put` takes the
 * scale before the turn, hence the 1 ahead of `a`.
 */
const lime = (x, y, a = 0) =>
  put(
    x,
    y,
    lit(
      'l',
      path(
        'M-70 0 Q-58 -8 -52 -22 C-36 -58 36 -58 52 -22 Q58 -8 70 0 Q58 8 52 22 C36 58 -36 58 -52 22 Q-58 8 -70 0Z',
        '#7DBB3C',
      ),
    ) + crumbs(16, 0, 0, 38, 30, '#4F8F28', 5, 3),
    1,
    a,
  )
/**
 * The cut lime has a radius of 56 and ends at y = 320, so the shadow lies at 322. Its wedges
 * follow the cut orange: about 44 degrees wide, at steps of 45.
 */
export const limes =
  shadow(200, 322, 160, 24) +
  lime(200, 190, -6) +
  lime(122, 266, 8) +
  put(
    278,
    264,
    lit('l', circle(0, 0, 56, '#7DBB3C')) +
      circle(0, 0, 47, '#F4FBE0') +
      [0, 45, 90, 135, 180, 225, 270, 315]
        .map((a) => put(0, 0, path('M0 -5 L15 -37 Q0 -45 -15 -37Z', '#C5E07A'), 1, a))
        .join(''),
  )
/**
 * The green star has a light of its own and comes last, so it stands out from the fruit and covers
 * the dip in its top.
 */
const tomato = (x, y, s = 1) =>
  put(
    x,
    y,
    lit('l', path('M0 -50 C50 -66 80 -30 76 8 C72 50 34 62 0 60 S-72 50 -76 8 C-80 -30 -50 -66 0 -50Z', '#E8392B')) +
      ellipse(-38, -20, 12, 18, '#fff', 'opacity=".4" transform="rotate(24 -38 -20)"') +
      lit(
        's',
        path(
          'M0 -46 L-34 -58 L-14 -42 L-26 -22 L-4 -38 L4 -16 L10 -38 L32 -26 L18 -44 L36 -60 L6 -50 L8 -72 L-4 -72Z',
          '#4F9E3A',
        ),
      ),
    s,
  )
export const tomatoes = shadow(200, 328, 160, 24) + tomato(200, 184, 0.95) + tomato(122, 266) + tomato(278, 266)
/**
 * Each layer of leaves is lit by itself, which shades its rim against the layer below. One light
 * around all three would shade only the outermost edge.
 */
export const lettuce =
  shadow(200, 328, 150, 26) +
  lit(
    'l',
    path(
      'M60 240 C30 200 60 160 92 166 C88 116 140 100 164 120 C186 84 240 90 250 122 C286 104 324 132 316 170 C352 176 362 222 334 246 C340 296 290 326 200 326 S56 292 60 240Z',
      '#6DB548',
    ),
  ) +
  lit(
    'm',
    path(
      'M104 246 C84 206 116 176 140 186 C142 146 196 138 210 164 C242 146 282 172 272 202 C304 214 304 258 276 270 C250 306 124 306 104 246Z',
      '#9BD15E',
    ),
  ) +
  lit(
    'm',
    path(
      'M146 250 C136 220 168 206 184 214 C200 192 242 204 238 228 C258 240 250 272 224 276 C190 290 152 280 146 250Z',
      '#C9E88E',
    ),
  ) +
  line('M200 322 Q196 280 200 236 M160 314 Q132 280 120 236 M240 314 Q270 280 284 236', '#E9F7C9', 6, 'opacity=".75"')
/**
 * Placed by its crown at y = 110, so a turn swings the tip: with 10 it moves about 37 to the left.
 * The middle leaf has `b` = 0 and gets the lighter green. The root is drawn after the leaves and
 * hides their feet.
 */
const carrot = (x, a) =>
  put(
    x,
    110,
    lit(
      's',
      ...[-24, 0, 24].map((b) =>
        put(0, 4, path('M-10 0 Q-22 -50 0 -86 Q22 -50 10 0Z', b ? '#5FA63A' : '#7DC24B'), 1, b),
      ),
    ) +
      lit('l', path('M-36 14 Q-38 -8 0 -8 T36 14 C36 90 14 190 0 214 C-14 190 -36 90 -36 14Z', '#F5822A')) +
      line('M-26 40 H0 M4 76 H24 M-18 112 H2 M2 146 H12', '#C95A10', 5, 'opacity=".6"'),
    1,
    a,
  )
/**
 * The outer tips spread apart, and the straight carrot comes last to lie over both.
 */
export const carrots = shadow(200, 330, 120, 20) + carrot(112, 10) + carrot(288, -10) + carrot(200, 0)
/**
 * The roots hang 14 below the bulb, so the lowest point is 76 under the middle, not 62.
 */
const onion = (x, y, c, s = 1) =>
  put(
    x,
    y,
    lit('l', path('M0 -90 C8 -60 70 -52 72 4 C72 46 34 62 0 62 S-72 46 -72 4 C-70 -52 -8 -60 0 -90Z', c)) +
      line('M0 -60 C-40 -30 -44 26 -18 56 M0 -60 C40 -30 44 26 18 56 M0 -60 V58', '#fff', 4, 'opacity=".45"') +
      line('M-8 62 l-6 12 M0 62 v14 M8 62 l6 12', '#C9A26B', 4),
    s,
  )
export const onions =
  shadow(200, 334, 150, 22) + onion(196, 196, '#F1E3CF', 0.95) + onion(122, 264, '#A83A7A') + onion(278, 264, '#E3A04C')
/**
 * The front root is cut flat at x = 96. The ellipse over that end is 82 high against the cut's 80,
 * so it hides the straight edge and makes the end look round.
 */
export const cassava =
  shadow(200, 322, 170, 24) +
  put(
    200,
    216,
    lit('l', path('M-164 0 C-160 -40 -90 -46 0 -44 S150 -40 164 -6 C150 34 90 40 0 42 S-150 40 -164 0Z', '#8A5A3A')) +
      crumbs(26, 0, 0, 130, 30, '#5E3820', 5, 7),
    1,
    -12,
  ) +
  put(
    180,
    276,
    lit('l', path('M-150 0 C-146 -38 -80 -44 20 -42 L96 -40 V40 C20 42 -140 40 -150 0Z', '#9C6A46')) +
      crumbs(20, -20, 0, 100, 28, '#5E3820', 7, 7) +
      lit('m', ellipse(98, 0, 26, 41, '#C99A74')) +
      ellipse(99, 0, 21, 35, '#FFFDF2') +
      line('M99 -6 V6', '#E6DCC4', 5),
    1,
    4,
  )
export const plantains =
  shadow(200, 330, 132, 22) +
  banana(40, '#3E8E3A') +
  banana(20, '#5FA63A') +
  banana(0, '#4F9E3A') +
  lit('s', rect(184, 56, 42, 40, 12, '#6B5A2A'))
/**
 * The husk is drawn over the grid of kernels and hides its lower sides. Both halves share one
 * light, so they are shaded as one outline; their tip is 128 below the middle.
 */
const cob = (x, a) =>
  put(
    x,
    200,
    lit('l', ellipse(0, -10, 44, 118, '#FFCF3A')) +
      [-26, -9, 9, 26].map((dx) => line(`M${dx} -104 V84`, '#E09A12', 3, 'opacity=".55"')).join('') +
      [-80, -56, -32, -8, 16, 40].map((y) => line(`M-38 ${y} H38`, '#E09A12', 3, 'opacity=".5"')).join('') +
      lit(
        'm',
        path('M-52 -30 C-70 40 -50 110 0 128 C-10 80 -26 20 -52 -30Z', '#7DC24B'),
        path('M52 -30 C70 40 50 110 0 128 C10 80 26 20 52 -30Z', '#5FA63A'),
      ),
    1,
    a,
  )
/**
 * The turns lean the tops apart and bring the husk tips towards each other, to about x = 161 and
 * 239.
 */
export const corn = shadow(200, 330, 130, 20) + cob(134, -12) + cob(266, 12)
/**
 * Body and tail are one outline. The pale belly repeats the body's lower curve from 276 262 to 40
 * 230 number for number, so a change to one must be made in the other, or the belly leaves the
 * edge.
 */
export const fish =
  shadow(200, 306, 170, 24) +
  lit(
    'l',
    path(
      'M40 230 C80 160 170 140 250 164 L276 190 L350 150 Q336 222 352 300 L276 262 C200 310 90 300 40 230Z',
      '#F2795B',
    ),
  ) +
  lit('m', path('M160 158 Q190 112 244 132 L250 164Z', '#D95A40')) +
  path('M52 236 C100 270 200 276 270 248 L276 262 C200 310 90 300 40 230Z', '#FFE0D2', 'opacity=".85"') +
  line('M116 178 Q140 226 116 270', '#C9492F', 6, 'opacity=".6"') +
  [160, 196, 232].map((x) => line(`M${x} 196 q14 16 0 32`, '#C9492F', 5, 'opacity=".45"')).join('') +
  circle(86, 214, 11, '#fff') +
  circle(86, 214, 6, '#2E2A40')
/** These two lie in a tray, 250 wide around 0,0. */
export const rawChicken =
  lit('l', path('M-108 14 C-112 -40 -50 -56 0 -50 C60 -54 114 -30 108 18 C96 54 -94 54 -108 14Z', '#FFD9C2')) +
  line('M-10 -40 Q0 0 -8 40', '#EDB297', 5) +
  ellipse(-54, -16, 28, 11, '#fff', 'opacity=".5"')
/**
 * `i % 4` deals the colours in turn, so 70 strands split 18, 18, 17 and 17. The light wraps the
 * whole heap and shades its outline, not each strand.
 */
export const mince = lit(
  's',
  scatter(
    70,
    0,
    0,
    104,
    38,
    (r, i) => line('M-18 0 Q-6 -8 4 0 T20 0', ['#D9433A', '#C2332C', '#E8695E', '#F2A79C'][i % 4], 11),
    5,
  ),
)
/**
 * `i * 6` sets the second chop 6 lower, and it overlaps the first. Each has its own light, so the
 * edge between them shows. Without the join, the list would put a comma into the picture.
 */
export const chops = [-56, 44]
  .map((x, i) =>
    put(
      x,
      i * 6,
      lit(
        'm',
        path(
          'M-52 26 C-66 -10 -40 -46 0 -44 C40 -44 62 -14 50 16 C40 42 10 30 -6 38 C-24 46 -46 44 -52 26Z',
          '#F2A38F',
        ),
      ) +
        line('M-44 22 C-54 -8 -34 -36 0 -36 C34 -36 52 -12 42 12', '#FFF1E6', 9) +
        lit('s', path('M-8 -8 Q8 -18 20 -4 L6 8Z', '#FFFDF6')),
    ),
  )
  .join('')
/**
 * The body is one thick line along the longer arc of a circle of radius 24, from -20 to 20, open
 * at the bottom. The shrimp at 0,18 comes last and lies over its neighbours.
 */
export const rawShrimps = lit(
  'm',
  ...[
    [-78, 4, -10],
    [-28, -14, 20],
    [26, -12, -14],
    [76, 6, 12],
    [0, 18, 4],
  ].map(([x, y, a]) =>
    put(
      x,
      y,
      line('M-20 14 A24 24 0 1 1 20 14', '#EFCFC4', 18) +
        line('M-12 -12 l6 7 M2 -20 l0 9 M16 -10 l-7 6', '#C99A8C', 3.5) +
        path('M18 12 L34 28 L12 26Z', '#D98E7C'),
      1,
      a,
    ),
  ),
)
