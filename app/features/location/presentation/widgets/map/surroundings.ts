import { areaOf, box, circle, distance, type Extent, type Lines } from './paths'

interface Neighbourhood {
  land: Lines
  /** Where houses stand, and how the streets run there. */
  quarters: readonly { angle: number; area: Path2D }[]
  parks: Lines
  ways: readonly Lines[]
}

interface Surroundings {
  houses: Path2D
  roofs: Path2D
  trees: Path2D
}

/** All in metres: squares are built one by one, and each house stands on a plot of its own. */
const square = 200
const plot = 32
const distanceToStreet = 21

/** The houses along the streets of the capital, and the trees in its parks. They are invented where the map comes to. */
export function buildSurroundings({ land, quarters, parks, ways }: Neighbourhood) {
  const measure = new OffscreenCanvas(1, 1).getContext('2d')!

  function build(left: number, top: number): Surroundings {
    const surroundings = { houses: new Path2D(), roofs: new Path2D(), trees: new Path2D() }
    const extent: Extent = [left, top, left + square, top + square]
    const [middleX, middleY] = [left + square / 2, top + square / 2]
    const quarter = quarters.find(({ area }) => measure.isPointInPath(area, middleX, middleY))
    const [coast, green] = [areaOf(land.near(extent, 0)), areaOf(parks.near(extent, 0))]
    const near = ways
      .flatMap((lines) => lines.near(extent, distanceToStreet))
      .flatMap((line) => line.slice(1).map((to, index) => [line[index]!, to]))
      .filter((way) => distance(way, middleX, middleY) < square)

    // The plots lie along the streets, whose net is turned against the map's.
    const [sin, cos] = [Math.sin(quarter?.angle ?? 0), Math.cos(quarter?.angle ?? 0)]
    const reach = Math.ceil((0.75 * square) / plot)
    const column0 = Math.round((middleX * cos + middleY * sin) / plot)
    const row0 = Math.round((middleY * cos - middleX * sin) / plot)
    for (let column = column0 - reach; column <= column0 + reach; column++) {
      for (let row = row0 - reach; row <= row0 + reach; row++) {
        const [x, y] = [plot * (column * cos - row * sin), plot * (column * sin + row * cos)]
        const isInSquare = x >= left && x < left + square && y >= top && y < top + square
        if (!isInSquare || near.some((way) => distance(way, x, y) < distanceToStreet)) continue

        const chance = Math.abs(Math.sin(column * 12.9898 + row * 78.233) * 43_758.5453) % 1
        if (measure.isPointInPath(green, x, y)) {
          if (chance < 0.6) surroundings.trees.addPath(circle(x + 9 * chance, y - 9 * chance, 4.5))
        } else if (quarter && measure.isPointInPath(coast, x, y)) {
          const turned = new DOMMatrix([cos, sin, -sin, cos, x, y])
          const [wide, deep] = [11 + 3 * chance, 14 - 3 * chance]
          surroundings.houses.addPath(box(wide, deep, 2), turned)
          if (chance > 0.6) surroundings.roofs.addPath(box(0.4 * wide, 0.4 * deep, 1.2), turned)
        }
      }
    }
    return surroundings
  }

  const built = new Map<string, Surroundings>()
  return ([left, top, right, bottom]: Extent): Surroundings[] => {
    const found: Surroundings[] = []
    // Houses stand out of their squares.
    for (let x = Math.floor((left - plot) / square) * square; x < right + plot; x += square) {
      for (let y = Math.floor((top - plot) / square) * square; y < bottom + plot; y += square) {
        const surroundings = built.get(`${x} ${y}`) ?? build(x, y)
        built.set(`${x} ${y}`, surroundings)
        found.push(surroundings)
      }
    }
    return found
  }
}
