import { decodePolyline } from '../../../utils/decode_polyline'

/** Points, to the east and to the south. */
export type Line = readonly (readonly number[])[]

/** A part of the plane: its left, upper, right and lower end. */
export type Extent = readonly [left: number, top: number, right: number, bottom: number]

/** Lines of which one part at a time is looked at. */
export class Lines {
  readonly #all: readonly { line: Line; extent: Extent }[]

  constructor(lines: readonly Line[]) {
    this.#all = lines.map((line) => {
      const [xs, ys] = [0, 1].map((axis) => line.map((point) => point[axis]!)) as [number[], number[]]
      return { line, extent: [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)] }
    })
  }

  /** Those that come closer than the margin. */
  near([left, top, right, bottom]: Extent, margin: number): Line[] {
    return this.#all
      .filter(
        ({ extent: [l, t, r, b] }) =>
          r > left - margin && l < right + margin && b > top - margin && t < bottom + margin,
      )
      .map(({ line }) => line)
  }
}

/** Half of the world's width on the map, in metres. */
export const edge = Math.PI * 6_378_137

/** Reads an encoded line. Its points lie on the map's plane, to the east and to the north. */
export const readLine = (text: string): number[][] =>
  decodePolyline(text).map(([latitude, longitude]) => {
    const north = Math.log(Math.tan(((90 + latitude) * Math.PI) / 360)) / Math.PI
    return [(edge * longitude) / 180, edge * north]
  })

export function pathOf(lines: readonly Line[]): Path2D {
  const path = new Path2D()
  for (const line of lines)
    for (const [index, [x = 0, y = 0]] of line.entries()) path[index ? 'lineTo' : 'moveTo'](x, y)
  return path
}

/** What the lines run around. */
export const areaOf = (lines: readonly Line[]): Path2D => pathOf(lines.map((line) => [...line, line[0]!]))

export function box(halfWidth: number, halfDepth: number, radius: number): Path2D {
  const path = new Path2D()
  path.roundRect(-halfWidth, -halfDepth, 2 * halfWidth, 2 * halfDepth, radius)
  return path
}

export function circle(x: number, y: number, radius: number): Path2D {
  const path = new Path2D()
  path.arc(x, y, radius, 0, 2 * Math.PI)
  return path
}

/** From the straight way between two points to a third. */
export function distance([from, to]: Line, x: number, y: number): number {
  const [x1 = 0, y1 = 0] = from!
  const [x2 = 0, y2 = 0] = to!
  const [dx, dy] = [x2 - x1, y2 - y1]
  const along = ((x - x1) * dx + (y - y1) * dy) / (dx * dx + dy * dy || 1)
  const share = Math.min(1, Math.max(0, along))
  return Math.hypot(x1 + share * dx - x, y1 + share * dy - y)
}
