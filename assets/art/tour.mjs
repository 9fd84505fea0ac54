// Soft grounds behind the moving scenes of the tour. They lie on #F7F7FC and are paler than anything in the scenes.
import { circle, path, svg } from './kit.mjs'

/** A closed line that runs smoothly through all points. */
function smooth(points) {
  const at = (i) => points[(i + points.length) % points.length]
  const curve = (_, i) => {
    const [before, from, to, after] = [at(i - 1), at(i), at(i + 1), at(i + 2)]
    const bend = (axis) => [from[axis] + (to[axis] - before[axis]) / 6, to[axis] - (after[axis] - from[axis]) / 6]
    const [x, y] = [bend(0), bend(1)]
    return `C${x[0].toFixed(1)} ${y[0].toFixed(1)} ${x[1].toFixed(1)} ${y[1].toFixed(1)} ${to[0]} ${to[1]}`
  }
  return `M${points[0].join(' ')}${points.map(curve).join('')}Z`
}
const ground = (colour, points, deeper, dots) =>
  svg(412, 360, path(smooth(points), colour) + dots.map(([x, y, r]) => circle(x, y, r, deeper)).join(''))

export const ride = ground(
  '#E4F6F5',
  [
    [206, 16],
    [318, 42],
    [388, 128],
    [380, 236],
    [292, 318],
    [180, 342],
    [78, 296],
    [22, 196],
    [70, 84],
  ],
  '#CDEFEC',
  [
    [36, 82, 9],
    [60, 54, 5],
    [378, 300, 8],
    [352, 326, 4.5],
    [372, 48, 6],
  ],
)
/** Shown twice as large, so that only its upper and lower edge are seen. */
export const wave = ground(
  '#E6F0FC',
  [
    [110, 94],
    [206, 84],
    [300, 62],
    [390, 116],
    [392, 218],
    [302, 270],
    [206, 276],
    [112, 300],
    [22, 248],
    [20, 146],
  ],
  '#D3E4FA',
  [
    [150, 62, 4],
    [168, 50, 2.4],
    [262, 300, 4],
    [244, 310, 2.2],
  ],
)
export const pond = ground(
  '#E5F7EF',
  [
    [100, 48],
    [204, 24],
    [304, 40],
    [386, 112],
    [378, 226],
    [306, 300],
    [214, 342],
    [112, 324],
    [36, 252],
    [30, 140],
  ],
  '#CDEFDF',
  [
    [30, 70, 7],
    [48, 46, 4],
    [370, 318, 9],
    [392, 290, 5],
    [362, 44, 5],
  ],
)
