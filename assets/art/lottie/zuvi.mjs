// The moving word of the splash and of the loading veil. The dot of the i is the courier: it leaves, fetches at the Z and
// hops home over the letters, which give way under it. The first picture is the whole word.
import { circle, film, keys, path, put, rect } from './film.mjs'

const INK = '#00A88E'
const WIDE = 10.5
const GROUND = 50.25

/** A stroke with round ends, as a filled bar. */
const bar = (x1, y1, x2, y2) => {
  const long = Math.hypot(x2 - x1, y2 - y1) + WIDE
  return put(rect(-long / 2, -WIDE / 2, long, WIDE, WIDE / 2, INK), {
    at: [(x1 + x2) / 2, (y1 + y2) / 2],
    turn: (Math.atan2(y2 - y1, x2 - x1) * 180) / Math.PI,
  })
}
const cup = path(
  'M36.75 7 C36.75 4 39 1.75 42 1.75 C45 1.75 47.25 4 47.25 7 V32 C47.25 37 48.8 39.75 51.5 39.75 C54.2 39.75 55.75 37 55.75 32 V7 C55.75 4 58 1.75 61 1.75 C64 1.75 66.25 4 66.25 7 V32 C66.25 43.5 60 50.25 51.5 50.25 C43 50.25 36.75 43.5 36.75 32Z',
  INK,
)

/** A letter gives way when the dot lands on it or pushes off at `hit`. */
const letter = (part, middle, hit) =>
  put(part, {
    pivot: [middle, GROUND],
    scale: keys([hit - 1, [100, 100], 'up'], [hit + 4, [105, 86]], [hit + 11, [98, 104]], [hit + 18, [100, 100]]),
  })

/** Where the dot lands: frame, x, y; and how high it flies before. */
const landings = [
  [18, 110, 7.5],
  [50, 16.2, -4.85, -19],
  [68, 51.5, -0.1, -18],
  [85, 86, 0.6, -15],
  [102, 110, 7.5, -14],
]
const flights = landings.slice(1).flatMap(([frame, , y, top], n) => [
  [(landings[n][0] + frame) / 2, [0, top], 'down'],
  [frame, [0, y], 'up'],
])
const height = keys([10, [0, 7.5]], [18, [0, 10.5], 'up'], ...flights, [108, [0, 4.5]], [115, [0, 7.5]])
const dot = put(put(circle(0, 0, 6.6, INK), { at: height }), {
  at: keys(...landings.map(([t, x]) => [t, [x, 0], 'even'])),
})

const word = [
  letter(bar(110, 24, 110, 45), 110, 102),
  letter([bar(76, 7, 86, 45), bar(86, 45, 96, 7)], 86, 85),
  letter(cup, 51.5, 68),
  letter([bar(6.5, 7, 26, 7), bar(26, 7, 6.5, 45), bar(6.5, 45, 26, 45)], 16.2, 50),
  dot,
]
export const zuvi = film('zuvi', 250, 160, 138, put(word, { at: [125, 85], pivot: [58.5, 26], scale: 150 }))
