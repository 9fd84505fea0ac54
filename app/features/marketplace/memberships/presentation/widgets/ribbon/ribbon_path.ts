/** Start is left and end is right. */
export enum RibbonLocation {
  topStart = 'RibbonLocation.topStart',
  topEnd = 'RibbonLocation.topEnd',
  bottomStart = 'RibbonLocation.bottomStart',
  bottomEnd = 'RibbonLocation.bottomEnd',
}

type Point = readonly [x: number, y: number]

interface RibbonSize {
  width: number
  height: number
  /** How far from the corner the two lines are that the ribbon lies between, in any order. */
  lengths: readonly [number, number]
  location: RibbonLocation
}

/** The outline of a ribbon across a corner of a box, and its centre of area. */
export function ribbonPath({ width, height, lengths, location }: RibbonSize): { points: Point[]; center: Point } {
  const near = Math.min(...lengths)
  const far = Math.min(Math.max(...lengths), width)
  // Across the upper left corner; a line that misses the left edge ends on the lower one.
  const endOf = (length: number): Point => (length <= height ? [0, length] : [length - height, height])
  const passesCorner = near <= height && height < far
  const corner: Point[] = passesCorner ? [[0, height]] : []
  const points = [[near, 0] as const, [far, 0] as const, endOf(far), ...corner, endOf(near)].map(([x, y]): Point => {
    const isRight = location === RibbonLocation.topEnd || location === RibbonLocation.bottomEnd
    const isLow = location === RibbonLocation.bottomStart || location === RibbonLocation.bottomEnd
    return [isRight ? width - x : x, isLow ? height - y : y]
  })
  return { points, center: centerOf(points) }
}

/** Adds up the triangles that the first point makes with each pair of neighbours. */
function centerOf([first = [0, 0], ...others]: readonly Point[]): Point {
  let [area, x, y] = [0, 0, 0]
  others.slice(1).forEach((point, index) => {
    const previous = others[index]!
    const part = (previous[0] - first[0]) * (point[1] - first[1]) - (point[0] - first[0]) * (previous[1] - first[1])
    area += part
    x += part * (first[0] + previous[0] + point[0])
    y += part * (first[1] + previous[1] + point[1])
  })
  return [x / (3 * area), y / (3 * area)]
}
