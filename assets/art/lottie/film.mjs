// Draws Lottie films with the words of the drawing kit: later parts lie over earlier ones, and whatever places a part
// may be a value or `keys`. Only filled and stroked shapes, so that the light player shows them and one colour can paint all.

const round = (value) => (Array.isArray(value) ? value.map(round) : Math.round(value * 10) / 10)
const still = (k) => ({ a: 0, k: round(k) })
const colour = (hex) => [1, 3, 5].map((at) => +(parseInt(hex.slice(at, at + 2), 16) / 255).toFixed(2))

/** How a part leaves a key: evenly, slowing down (rising), speeding up (falling), settling, or not before the next key. */
const EASE = {
  even: [0.5, 0.5, 0.5, 0.5],
  up: [0.2, 0.55, 0.5, 1],
  down: [0.5, 0, 0.8, 0.45],
  soft: [0.4, 0, 0.3, 1],
}
/** Each key is [frame, value, easing to the next, height of the arc on which a place leads to the next]. */
export const keys = (...list) => ({
  a: 1,
  k: list.map(([t, value, ease = 'soft', arc], n) => {
    const s = [value].flat().map(round)
    if (n === list.length - 1) return { t, s }
    if (ease === 'hold') return { t, s, h: 1 }
    const [ox, oy, ix, iy] = EASE[ease]
    const way = arc && { to: [0, -arc], ti: [0, -arc] }
    return { t, s, o: { x: [ox], y: [oy] }, i: { x: [ix], y: [iy] }, ...way }
  }),
})
const value = (given) => (given.k ? given : still(given))

/** Moves a part by `at`, turns and scales (in per cent) it around `pivot`, a point of its own coordinates. */
export const put = (part, { at, pivot, turn, scale, opacity = 100 } = {}) => {
  const tr = { ty: 'tr', o: value(opacity) }
  if (at || pivot) tr.p = value(at ?? pivot)
  if (pivot) tr.a = value(pivot)
  if (turn) tr.r = value(turn)
  if (scale) tr.s = value(typeof scale === 'number' ? [scale, scale] : scale)
  return { ty: 'gr', it: [...[part].flat(9).toReversed(), tr] }
}
const group = (...it) => ({ ty: 'gr', it })
const fill = (hex) => ({ ty: 'fl', c: { a: 0, k: colour(hex) }, o: still(100) })

/** Mixes a colour with white (above 0) or with the ink of the app (below). */
const shade = (hex, by) => {
  const towards = colour(by > 0 ? '#FFFFFF' : '#3A1D3C')
  return colour(hex).map((part, n) => +(part + (towards[n] - part) * Math.abs(by)).toFixed(2))
}
/** The shared light from the upper left: a fill that is bright at `from` and dark at `to`. */
export const glow = (hex, from, to) => ({
  ty: 'gf',
  o: still(100),
  t: 1,
  s: still(from),
  e: still(to),
  g: { p: 3, k: { a: 0, k: [0, ...shade(hex, 0.3), 0.45, ...colour(hex), 1, ...shade(hex, -0.2)] } },
})
const paint = (ink) => (typeof ink === 'string' ? fill(ink) : ink)

export const ellipse = (x, y, rx, ry, ink) =>
  group({ ty: 'el', p: still([x, y]), s: still([rx * 2, ry * 2]) }, paint(ink))
export const circle = (x, y, r, ink) => ellipse(x, y, r, r, ink)
export const rect = (x, y, w, h, r, ink) =>
  group({ ty: 'rc', p: still([x + w / 2, y + h / 2]), s: still([w, h]), r: still(r) }, paint(ink))
export const path = (d, ink) => group(...outlines(d), paint(ink))
/** `trim` draws only a part of the line, from and to in per cent. */
export const line = (d, ink, width, trim) =>
  group(...outlines(d), ...(trim ? [{ ty: 'tm', s: value(trim[0]), e: value(trim[1]), o: still(0) }] : []), {
    ty: 'st',
    c: { a: 0, k: colour(ink) },
    o: still(100),
    w: still(width),
    lc: 2,
    lj: 2,
  })

/** Reads the absolute M, L, H, V, C, Q and Z of an SVG path. */
function outlines(d) {
  const shapes = []
  let x = 0
  let y = 0
  let points
  const add = (toX, toY, out = [x, y], into = [toX, toY]) => {
    points.at(-1).out = [out[0] - x, out[1] - y]
    ;[x, y] = [toX, toY]
    points.push({ at: [x, y], in: [into[0] - x, into[1] - y], out: [0, 0] })
  }
  for (const [, letter, rest] of d.matchAll(/([MLHVCQZ])([^MLHVCQZ]*)/g)) {
    const n = (rest.match(/-?[\d.]+/g) ?? []).map(Number)
    if (letter === 'M') {
      ;[x, y] = n
      points = [{ at: [x, y], in: [0, 0], out: [0, 0] }]
      shapes.push({ points, closed: false })
    }
    if (letter === 'L') for (let i = 0; i < n.length; i += 2) add(n[i], n[i + 1])
    if (letter === 'H') add(n[0], y)
    if (letter === 'V') add(x, n[0])
    if (letter === 'C')
      for (let i = 0; i < n.length; i += 6) add(n[i + 4], n[i + 5], [n[i], n[i + 1]], [n[i + 2], n[i + 3]])
    if (letter === 'Q')
      for (let i = 0; i < n.length; i += 4) {
        const [cx, cy, toX, toY] = n.slice(i)
        const near = (fromX, fromY) => [fromX + ((cx - fromX) * 2) / 3, fromY + ((cy - fromY) * 2) / 3]
        add(toX, toY, near(x, y), near(toX, toY))
      }
    if (letter === 'Z') {
      const [first] = points
      const last = points.at(-1)
      if (points.length > 1 && Math.hypot(last.at[0] - first.at[0], last.at[1] - first.at[1]) < 0.01) {
        first.in = last.in
        points.pop()
      }
      shapes.at(-1).closed = true
    }
  }
  return shapes.map(({ points: p, closed }) => ({
    ty: 'sh',
    ks: {
      a: 0,
      k: {
        c: closed,
        v: p.map((one) => one.at),
        i: p.map((one) => one.in.map(Math.round)),
        o: p.map((one) => one.out.map(Math.round)),
      },
    },
  }))
}

/** Rectangles [x, y, width, height] under one paint. */
export const rects = (list, ink, round = 0) =>
  group(
    ...list.map(([x, y, w, h]) => ({ ty: 'rc', p: still([x + w / 2, y + h / 2]), s: still([w, h]), r: still(round) })),
    paint(ink),
  )

/** Draws a part `count` times, each `step` further to the right or turned by `turn`. */
export const repeat = (part, count, step, turn = 0) => {
  const [one, all] = [still(100), still(0)]
  const tr = { ty: 'tr', p: still([step, 0]), a: still([0, 0]), s: still([100, 100]), r: still(turn), so: one, eo: one }
  return group(...[part].flat(9).toReversed(), { ty: 'rp', c: still(count), o: all, m: 1, tr })
}

/** Shows its parts only inside a closed outline. */
export const through = (d, ...parts) => ({
  masksProperties: [{ inv: false, mode: 'a', pt: outlines(d)[0].ks, o: still(100), x: still(0) }],
  hasMask: true,
  shapes: parts.flat(9).toReversed(),
})

/** A whole film of 60 pictures a second. */
export function film(name, w, h, frames, ...parts) {
  const layers = []
  for (const part of parts.flat(9)) {
    if (part.hasMask) layers.push(part)
    else if (!layers.length || layers.at(-1).hasMask) layers.push({ shapes: [part] })
    else layers.at(-1).shapes.unshift(part)
  }
  const time = { ip: 0, op: frames }
  return {
    v: '5.7.0',
    nm: name,
    fr: 60,
    ...time,
    w,
    h,
    ddd: 0,
    assets: [],
    layers: layers
      .toReversed()
      .map((layer, n) => ({ ty: 4, ind: n + 1, ...time, st: 0, ddd: 0, bm: 0, ks: {}, ...layer })),
  }
}
