// Draws the map that the app shows where no server of tiles is set: npm run map. The country comes from the free chart
// of Natural Earth. The streets are those of the stand-in backend, so that what lies under the pin has that address.
import { readFileSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { feature } from 'topojson-client'
import { avenues, coast, motorways, parks, quarters, waters } from './city.mjs'

// Everything is computed in metres from the middle of the city, x to the east and y to the north.
const middle = [8.98, -79.52]
const metresOf = [110_574, 111_320 * Math.cos((middle[0] * Math.PI) / 180)]
const plane = ([lat, lng]) => [(lng - middle[1]) * metresOf[1], (lat - middle[0]) * metresOf[0]]
const degrees = ([x, y]) => [middle[0] + y / metresOf[0], middle[1] + x / metresOf[1]]
const length = (from, to) => Math.hypot(to[0] - from[0], to[1] - from[1])

const isInside = ([x, y], polygon) =>
  polygon.reduce((inside, [x1, y1], i) => {
    const [x2, y2] = polygon.at(i - 1)
    return y1 > y !== y2 > y && x < x1 + ((y - y1) * (x2 - x1)) / (y2 - y1) ? !inside : inside
  }, false)

/** The distance from a point to a line, and how that runs there, in degrees. */
function nearest(point, line) {
  let best = { distance: Infinity, angle: 0 }
  for (const [i, to] of line.entries()) {
    const from = line[i - 1]
    if (!from) continue
    const [dx, dy] = [to[0] - from[0], to[1] - from[1]]
    const along = ((point[0] - from[0]) * dx + (point[1] - from[1]) * dy) / (dx * dx + dy * dy)
    const share = Math.min(1, Math.max(0, along))
    const distance = length(point, [from[0] + share * dx, from[1] + share * dy])
    if (distance < best.distance) best = { distance, angle: (Math.atan2(dy, dx) * 180) / Math.PI }
  }
  return best
}

const isParallel = (a, b) => Math.abs(Math.sin(((a - b) * Math.PI) / 180)) < 0.45

// The country

/** Cuts a ring to a box, side by side. */
function cut(ring) {
  const sides = [
    [0, 1, 6.8],
    [0, -1, -10],
    [1, 1, -83.5],
    [1, -1, 76.8],
  ]
  return sides.reduce((points, [axis, sign, limit]) => {
    const isIn = (point) => point[axis] * sign >= limit
    return points.flatMap((point, i) => {
      const last = points.at(i - 1)
      if (isIn(point) === isIn(last)) return isIn(point) ? [point] : []
      const share = (limit * sign - last[axis]) / (point[axis] - last[axis])
      const edge = last.map((value, part) => value + share * (point[part] - value))
      return isIn(point) ? [edge, point] : [edge]
    })
  }, ring)
}

const atlas = createRequire(import.meta.url)('world-atlas/land-10m.json')
const rings = feature(atlas, atlas.objects.land).features.flatMap(({ geometry }) =>
  geometry.coordinates.map(([ring]) => ring.slice(1).map(([lng, lat]) => [lat, lng])),
)
const land = rings
  .map((ring) => {
    const find = ([lat, lng]) => ring.findIndex((point) => length(point, [lat, lng]) < 1e-4)
    const [east, west] = [find([9.0142, -79.4258]), find([8.8926, -79.5626])]
    return cut(east < 0 ? ring : [...ring.slice(0, east + 1), ...coast, ...ring.slice(west)])
  })
  .filter((ring) => ring.length > 4)

// The streets

const [streetLines, placeLines] = readFileSync(new URL('../../../backend/data/places.txt', import.meta.url), 'utf8')
  .split(/^#.*\n/m)
  .slice(1)
  .map((part) =>
    part
      .trim()
      .split('\n')
      .map((line) => line.split(' | '))
      .map(([name, district, points]) => ({
        name,
        district,
        points: points.split(' ').map((point) => plane(point.split(',').map(Number))),
      })),
  )

/** Rounds the corners off. */
const soften = (line) =>
  line.length < 3
    ? line
    : [
        line[0],
        ...line.slice(1, -1).flatMap((point, i) => {
          const near = (other) => point.map((value, axis) => value + 0.25 * (other[axis] - value))
          return [near(line[i]), near(line[i + 2])]
        }),
        line.at(-1),
      ]

// A street goes on in the next district, unless another of the same name lies far away.
const named = []
for (const { name, points } of streetLines) {
  const same = named.findLast((street) => street.name === name)
  if (same && length(same.line.at(-1), points[0]) < 2500) same.line.push(...points)
  else named.push({ name, line: [...points] })
}
for (const [name, points] of motorways) named.push({ name, line: points.map(plane), isMotorway: true })

const areas = quarters.map(([angle, across, along, polygon]) => ({ angle, across, along, polygon: polygon.map(plane) }))
const green = parks.map((park) => park.map(plane))
const mainland = coast.map(plane)
const sea = [...mainland, [-6000, -20_000], [20_000, -20_000]]
const isFree = (point) => !isInside(point, sea) && !green.some((park) => isInside(point, park))

const step = ([x, y], angle, distance) => [
  x + distance * Math.cos((angle * Math.PI) / 180),
  y + distance * Math.sin((angle * Math.PI) / 180),
]

// Of many streets only one point is known. Streets cross the avenues.
const known = named.filter(({ line }) => line.length > 1)

/** Follows a direction until a known street lies there. */
function reach(point, direction, others, shortest, longest) {
  let end = shortest
  while (end < longest && isFree(step(point, direction, end + 20))) {
    end += 20
    if (others.some(({ line }) => nearest(step(point, direction, end), line).distance < 12)) return [end, true]
  }
  return [end, false]
}

// Others go on to the next street after the last address that is known there.
const ends = known.map((street) => {
  const others = known.filter((other) => other !== street)
  return [street.line, street.line.toReversed()].map(([end, next]) => {
    const direction = (Math.atan2(end[1] - next[1], end[0] - next[0]) * 180) / Math.PI
    const [distance, isStreet] = reach(end, direction, others, 0, 400)
    return step(end, direction, isStreet ? distance : Math.min(distance, 80))
  })
})
for (const [i, street] of known.entries())
  if (!street.isMotorway) street.line = [ends[i][0], ...street.line, ends[i][1]]

for (const street of named) {
  if (street.line.length > 1) continue
  const [point] = street.line
  const area = areas.find(({ polygon }) => isInside(point, polygon))
  const crosses = street.name.startsWith('Calle')
  const angle = (area?.angle ?? 40) + (crosses ? 90 : 0)
  street.line = [angle + 180, angle].map((direction) =>
    step(point, direction, reach(point, direction, known, 120, 420)[0]),
  )
}

/** The streets without a name: a net over each quarter that leaves room for the others. */
const lanes = areas.flatMap(({ angle, across, along, polygon }) =>
  [
    { direction: angle, gap: along },
    { direction: angle + 90, gap: across },
  ].flatMap(({ direction, gap }) => {
    const isLane = (point) =>
      isInside(point, polygon) &&
      isFree(point) &&
      !named.some(({ line }) => {
        const { distance, angle: other } = nearest(point, line)
        return distance < 0.55 * gap && isParallel(other, direction)
      })
    const runs = []
    for (let offset = -9000; offset < 9000; offset += gap) {
      const start = step(step(polygon[0], direction + 90, offset), direction, -9000)
      let run
      for (let at = 0; at < 18_000; at += 20) {
        const point = step(start, direction, at)
        if (!isLane(point)) run = undefined
        else if (run) run[1] = point
        else runs.push((run = [point, point]))
      }
    }
    return runs.filter(([from, to]) => length(from, to) > 70)
  }),
)

// The file

/** Google's encoding of lines: the differences between the coordinates, five bits to a character. */
function encode(points) {
  let last = [0, 0]
  const differences = points.flatMap((point) => {
    const rounded = point.map((value) => Math.round(value * 1e5))
    const difference = rounded.map((value, axis) => value - last[axis])
    last = rounded
    return difference
  })
  return differences
    .map((difference) => {
      let text = ''
      let bits = difference < 0 ? ~(difference << 1) : difference << 1
      for (; bits >= 32; bits >>= 5) text += String.fromCharCode((32 | (bits & 31)) + 63)
      return text + String.fromCharCode(bits + 63)
    })
    .join('')
}

const encodePlane = (points) => encode(points.map(degrees))
const squares = placeLines
  .filter(({ name, points: [point] }) => name.startsWith('Parque ') && isFree(point))
  .map(({ points: [point] }) => {
    const angle = areas.find(({ polygon }) => isInside(point, polygon))?.angle ?? 40
    return [45, 135, 225, 315].map((corner) => step(point, angle + corner, 50))
  })

const districts = new Map()
for (const { district, points } of [...streetLines, ...placeLines])
  districts.set(district, [...(districts.get(district) ?? []), ...points])
const centre = (points) => [0, 1].map((axis) => points.reduce((sum, point) => sum + point[axis], 0) / points.length)

const map = {
  land: land.map(encode),
  quarters: areas.map(({ angle, polygon }) => ({ angle, area: encodePlane(polygon) })),
  parks: [...green, ...squares].map(encodePlane),
  lanes: lanes.map(encodePlane),
  streets: named.filter(({ name, isMotorway }) => !avenues.has(name) && !isMotorway),
  avenues: named.filter(({ name, isMotorway }) => avenues.has(name) || isMotorway),
  waters: waters.map(([name, point]) => [name, encode(point)]),
  districts: [...districts].map(([name, points]) => [name, encodePlane([centre(points)])]),
}
for (const key of ['streets', 'avenues']) map[key] = map[key].map(({ name, line }) => [name, encodePlane(soften(line))])

const drowned = [...streetLines, ...placeLines].filter(({ points }) => points.some((point) => isInside(point, sea)))
if (drowned.length)
  console.warn(`In the sea: ${drowned.map(({ name, district }) => `${name} (${district})`).join(', ')}`)
const text = JSON.stringify(map)
writeFileSync(new URL('../../maps/panama.json', import.meta.url), `${text}\n`)
console.log(
  `${Math.round(text.length / 1000)} kB, ${lanes.length} lanes`,
  Object.fromEntries(Object.entries(map).map(([k, v]) => [k, JSON.stringify(v).length])),
)
