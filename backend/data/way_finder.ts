import { readFileSync } from 'node:fs'
import { decodePolyline } from '../../app/features/location/utils/decode_polyline.ts'
import { center, type Point } from './places.ts'

/** A way through the streets. */
export interface Way {
  points: Point[]
  metres: number
  seconds: number
}

/** In metres from the middle of the city. */
interface Spot {
  x: number
  y: number
}

/** Where streets meet, or where one bends or ends. */
interface Corner extends Spot {
  roads: Road[]
}

/** The straight piece of a street between two corners. */
interface Road {
  ends: [Corner, Corner]
  metresPerSecond: number
}

/** A street as far as it runs straight, and its roads from one crossing to the next. */
interface Street extends Road {
  roads: Road[]
}

/** The spot of a road that is nearest to a place, and how far that is. */
interface Door extends Spot {
  road: Road
  metres: number
}

const avenueSpeed = 10
const streetSpeed = 6.5

let streets: Street[] | undefined

/** The quickest way for somebody who drives. Directions, prices and couriers all go by it. */
export function findWay(from: Point, to: Point): Way {
  streets ??= readStreets()
  const [start, end] = [findDoor(streets, spotOf(from)), findDoor(streets, spotOf(to))]
  const { spots, seconds } = drive(start, end)
  // Beyond the last street that the map knows, the way goes on straight.
  const [before, after] = [start.metres > 150 ? start.metres : 0, end.metres > 150 ? end.metres : 0]
  return {
    points: [...(before ? [from] : []), ...spots.map(pointOf), ...(after ? [to] : [])],
    metres: Math.round(before + lengthOf(spots) + after),
    seconds: Math.round(seconds + (before + after) / streetSpeed),
  }
}

/** Where somebody is after so many metres of a way, and where they are heading, in degrees from the north. */
export function placeOn({ points }: Way, metres: number): Point & { bearing: number } {
  const spots = points.map(spotOf)
  let left = metres
  let index = 1
  for (; index < spots.length - 1 && left > length(spots[index - 1]!, spots[index]!); index++)
    left -= length(spots[index - 1]!, spots[index]!)
  const [from, to] = [spots[index - 1]!, spots[index] ?? spots[0]!]
  const bearing = ((Math.atan2(to.x - from.x, to.y - from.y) * 180) / Math.PI + 360) % 360
  return { ...pointOf(between(from, to, Math.min(1, left / (length(from, to) || 1)))), bearing }
}

const metresToNorth = 110_600
const metresToEast = 111_300 * Math.cos((center.lat * Math.PI) / 180)

const spotOf = ({ lat, lng }: Point): Spot => ({
  x: (lng - center.lng) * metresToEast,
  y: (lat - center.lat) * metresToNorth,
})

const pointOf = ({ x, y }: Spot): Point => ({ lat: center.lat + y / metresToNorth, lng: center.lng + x / metresToEast })

const length = (from: Spot, to: Spot) => Math.sqrt((to.x - from.x) ** 2 + (to.y - from.y) ** 2)

const lengthOf = (spots: Spot[]) => spots.slice(1).reduce((sum, spot, index) => sum + length(spots[index]!, spot), 0)

const between = (from: Spot, to: Spot, share: number): Spot => ({
  x: from.x + share * (to.x - from.x),
  y: from.y + share * (to.y - from.y),
})

function findDoor(all: Street[], place: Spot): Door {
  const road = nearest(nearest(all, place).roads, place)
  const spot = nearestOn(road, place)
  return { ...spot, road, metres: length(spot, place) }
}

function nearest<Some extends Road>(all: Some[], place: Spot): Some {
  let [found, least] = [all[0]!, Infinity]
  for (const road of all) {
    const metres = length(place, nearestOn(road, place))
    if (metres < least) [found, least] = [road, metres]
  }
  return found
}

function nearestOn({ ends }: Road, { x, y }: Spot): Spot {
  const from = ends[0]
  const east = ends[1].x - from.x
  const north = ends[1].y - from.y
  const along = ((x - from.x) * east + (y - from.y) * north) / (east * east + north * north || 1)
  const share = Math.min(1, Math.max(0, along))
  return { x: from.x + share * east, y: from.y + share * north }
}

/** Goes out from the start, second by second and first towards the end, until no better way can come. */
function drive(start: Door, end: Door): { spots: Spot[]; seconds: number } {
  const reached = new Map<Corner, { seconds: number; last?: Corner }>()
  /** The corners by the second in which somebody who comes through them could be at the end. */
  const waiting: Corner[][] = []
  const reach = (corner: Corner, seconds: number, last?: Corner) => {
    if (seconds >= (reached.get(corner)?.seconds ?? Infinity)) return
    reached.set(corner, { seconds, last })
    ;(waiting[Math.floor(seconds + length(corner, end) / avenueSpeed)] ??= []).push(corner)
  }
  const secondsTo = (corner: Corner, { road }: Door, door: Spot) => length(corner, door) / road.metresPerSecond

  const isOneRoad = start.road === end.road
  let best = {
    seconds: isOneRoad ? length(start, end) / start.road.metresPerSecond : Infinity,
    corner: undefined as Corner | undefined,
  }
  for (const corner of start.road.ends) reach(corner, secondsTo(corner, start, start))
  for (let second = 0; second < waiting.length && second < best.seconds; second++)
    for (const corner of waiting[second] ?? []) {
      const { seconds } = reached.get(corner)!
      const total = seconds + secondsTo(corner, end, end)
      if (end.road.ends.includes(corner) && total < best.seconds) best = { seconds: total, corner }
      for (const { ends, metresPerSecond } of corner.roads) {
        const next = ends[0] === corner ? ends[1] : ends[0]
        reach(next, seconds + length(corner, next) / metresPerSecond, corner)
      }
    }

  const spots: Spot[] = [end]
  for (let at = best.corner; at; at = reached.get(at)!.last) spots.unshift(at)
  return { spots: [start, ...spots], seconds: best.seconds }
}

interface StreetMap {
  avenues: [name: string, line: string][]
  streets: [name: string, line: string][]
  lanes: string[]
}

/** Reads the streets that the app's own map shows, all but the motorways. */
function readStreets(): Street[] {
  const map = JSON.parse(readFileSync(new URL('../../assets/maps/panama.json', import.meta.url), 'utf8')) as StreetMap
  const avenues = map.avenues.filter(([name]) => !name.startsWith('Corredor'))
  const all = [
    ...avenues.flatMap(([, line]) => readStreet(line, avenueSpeed)),
    ...map.streets.flatMap(([, line]) => readStreet(line, streetSpeed)),
    ...map.lanes.flatMap((line) => readStreet(line, streetSpeed)),
  ]
  const crossings = all.map(({ ends }) => [...ends])
  for (const [index, street] of all.entries())
    for (let other = 0; other < index; other++) {
      const corner = crossingOf(street, all[other]!)
      if (corner) for (const corners of [crossings[index]!, crossings[other]!]) corners.push(corner)
    }

  for (const [index, { ends, roads, metresPerSecond }] of all.entries()) {
    const corners = crossings[index]!.toSorted((a, b) => length(ends[0], a) - length(ends[0], b))
    for (const [last, corner] of corners.slice(1).entries())
      roads.push(connect(corners[last]!, corner, metresPerSecond))
  }
  buildBridges(all)
  return all
}

function readStreet(line: string, metresPerSecond: number): Street[] {
  const corners = decodePolyline(line).map(([lat, lng]): Corner => ({ ...spotOf({ lat, lng }), roads: [] }))
  // Many end a few steps before the street that they lead to.
  const prolong = (end: Spot, next: Spot) => Object.assign(end, between(next, end, 1 + 40 / length(next, end)))
  prolong(corners[0]!, corners[1]!)
  prolong(corners.at(-1)!, corners.at(-2)!)
  return corners.slice(1).map((to, index) => ({ ends: [corners[index]!, to], metresPerSecond, roads: [] }))
}

function crossingOf({ ends: [a, b] }: Street, { ends: [c, d] }: Street): Corner | undefined {
  if (a === d || b === c) return undefined // one street goes on in the other
  const turn = (b.x - a.x) * (d.y - c.y) - (b.y - a.y) * (d.x - c.x)
  const share = ((c.x - a.x) * (d.y - c.y) - (c.y - a.y) * (d.x - c.x)) / turn
  const otherShare = ((c.x - a.x) * (b.y - a.y) - (c.y - a.y) * (b.x - a.x)) / turn
  const isOnBoth = share >= 0 && share <= 1 && otherShare >= 0 && otherShare <= 1
  return isOnBoth ? { ...between(a, b, share), roads: [] } : undefined
}

function connect(from: Corner, to: Corner, metresPerSecond: number): Road {
  const road: Road = { ends: [from, to], metresPerSecond }
  from.roads.push(road)
  to.roads.push(road)
  return road
}

/** The map shows some quarters without the streets that lead there; these go straight on to the next quarter. */
function buildBridges(all: Street[]) {
  const reached = cornersFrom(all[0]!.ends[0])
  const city = all.filter(({ ends }) => reached.has(ends[0]))
  const lost = all.find(({ ends }) => !reached.has(ends[0]))
  if (!lost) return
  const bridges = [...cornersFrom(lost.ends[0])]
    .filter(({ roads }) => roads.length === 1)
    .map((from) => {
      const [to] = findDoor(city, from).road.ends
      return { from, to, metres: length(from, to) }
    })
  const shortest = Math.min(...bridges.map(({ metres }) => metres))
  for (const { from, to, metres } of bridges) if (metres < shortest + 100) connect(from, to, streetSpeed)
  buildBridges(all)
}

/** All that somebody can reach from a corner. */
function cornersFrom(corner: Corner): Set<Corner> {
  const reached = new Set([corner])
  for (const { roads } of reached) for (const { ends } of roads) for (const end of ends) reached.add(end)
  return reached
}
