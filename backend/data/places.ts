import { readFileSync } from 'node:fs'

export interface Point {
  lat: number
  lng: number
}

export interface Place {
  name: string
  district: string
  isStreet: boolean
  points: Point[]
}

const [streetLines = [], placeLines = []] = readFileSync(new URL('places.txt', import.meta.url), 'utf8')
  .split(/^#.*\n/m)
  .slice(1)
  .map((part) => part.trim().split('\n'))

const read = (line: string, isStreet: boolean): Place => {
  const [name = '', district = '', points = ''] = line.split(' | ')
  return { name, district, isStreet, points: points.split(' ').map(readPoint) }
}

const readPoint = (text: string) => {
  const [lat = 0, lng = 0] = text.split(',').map(Number)
  return { lat, lng }
}

/** Streets and places of Panama City. */
export const streets = streetLines.map((line) => read(line, true))
export const places = [...streets, ...placeLines.map((line) => read(line, false))]

export const center = { lat: 8.99, lng: -79.52 }

/** In kilometres; over a city a plain triangle is exact enough. */
export const distance = (a: Point, b: Point) =>
  Math.hypot((a.lat - b.lat) * 110.6, (a.lng - b.lng) * 111.3 * Math.cos((a.lat * Math.PI) / 180))

/** Whether the service delivers there at all. */
export const isCovered = (point: Point) => distance(point, center) < 22

/** The places from the nearest on, each with its nearest point. */
export const placesNear = (point: Point) =>
  places
    .flatMap((place) => place.points.map((at) => ({ ...place, ...at, distance: distance(at, point) })))
    .toSorted((a, b) => a.distance - b.distance)
    .filter((place, index, all) => all.findIndex((other) => other.name === place.name) === index)

/** Small letters without accents, as people type in a search. */
export const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{Mark}/gu, '')
    .toLowerCase()
