import {
  buffer,
  containsCoordinate,
  getBottomLeft,
  getBottomRight,
  getTopLeft,
  getTopRight,
  type Extent,
} from 'ol/extent'
import Feature from 'ol/Feature'
import type Geometry from 'ol/geom/Geometry'
import Polygon from 'ol/geom/Polygon'
import VectorSource from 'ol/source/Vector'

interface Neighbourhood {
  quarters: readonly { angle: number; area: Polygon }[]
  streets: VectorSource
  /** Where nobody builds. */
  parks: readonly Polygon[]
  land: readonly Polygon[]
}

/** All in metres: houses are built square by square, each on a plot of its own. */
const square = 200
const plot = 24
const distanceToStreet = 17

/** Houses along the streets of the capital. They are invented where the map comes to. */
export function buildHouses(neighbourhood: Neighbourhood): VectorSource {
  const houses: VectorSource = new VectorSource({
    strategy: ([left = 0, bottom = 0, right = 0, top = 0]) => {
      const squares: Extent[] = []
      for (let x = Math.floor(left / square); x * square < right; x++)
        for (let y = Math.floor(bottom / square); y * square < top; y++)
          squares.push([x * square, y * square, (x + 1) * square, (y + 1) * square])
      return squares
    },
    loader: (extent) => houses.addFeatures(housesWithin(extent, neighbourhood)),
  })
  return houses
}

function housesWithin(extent: Extent, { quarters, streets, parks, land }: Neighbourhood): Feature[] {
  const corners = [getBottomLeft(extent), getBottomRight(extent), getTopRight(extent), getTopLeft(extent)]
  const quarter = quarters.find(({ area }) => corners.some((corner) => area.intersectsCoordinate(corner)))
  if (!quarter) return []
  const nearStreets = streets
    .getFeaturesInExtent(buffer(extent, distanceToStreet))
    .map((street) => street.getGeometry()!)
  const isFree = (point: number[]) =>
    quarter.area.intersectsCoordinate(point) &&
    land.some((area) => area.intersectsCoordinate(point)) &&
    !parks.some((area) => area.intersectsCoordinate(point)) &&
    nearStreets.every((street) => distance(street, point) > distanceToStreet)

  // The plots lie along the streets, whose net is turned against the map's.
  const [sin, cos] = [Math.sin(quarter.angle), Math.cos(quarter.angle)]
  const turn = (along: number, across: number) => [along * cos - across * sin, along * sin + across * cos]
  const turned = corners.map(([x = 0, y = 0]) => [x * cos + y * sin, y * cos - x * sin])
  const range = (axis: number) => {
    const values = turned.map((corner) => corner[axis]! / plot)
    const first = Math.floor(Math.min(...values))
    return Array.from({ length: Math.ceil(Math.max(...values)) - first }, (_, index) => first + index)
  }
  const across = range(1)
  return range(0).flatMap((column) =>
    across.flatMap((row) => {
      const center = turn(column * plot, row * plot)
      if (!containsCoordinate(extent, center) || !isFree(center)) return []
      const chance = Math.abs(Math.sin(column * 12.9898 + row * 78.233) * 43_758.5453) % 1
      const [wide, deep] = [8 + 3 * chance, 11 - 3 * chance]
      const walls = [
        [-wide, -deep],
        [wide, -deep],
        [wide, deep],
        [-wide, deep],
        [-wide, -deep],
      ].map(([x = 0, y = 0]) => turn(column * plot + x, row * plot + y))
      return [new Feature(new Polygon([walls]))]
    }),
  )
}

function distance(street: Geometry, point: number[]): number {
  const [x = 0, y = 0] = street.getClosestPoint(point)
  return Math.hypot(x - point[0]!, y - point[1]!)
}
