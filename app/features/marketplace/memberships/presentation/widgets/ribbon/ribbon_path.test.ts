import { expect, test } from 'vitest'
import { RibbonLocation, ribbonPath } from './ribbon_path'

const { topStart, topEnd, bottomStart, bottomEnd } = RibbonLocation

test.each([
  [300, 150, topStart, [63, 47], '47,0 63,0 0,63 0,47', [27.694, 27.694]],
  [300, 150, topEnd, [47, 63], '253,0 237,0 300,63 300,47', [272.306, 27.694]],
  [300, 150, bottomStart, [47, 63], '47,150 63,150 0,87 0,103', [27.694, 122.306]],
  [300, 150, bottomEnd, [47, 63], '253,150 237,150 300,87 300,103', [272.306, 122.306]],
  [300, 70, topStart, [90, 60], '60,0 90,0 20,70 0,70 0,60', [41.057, 34.228]],
  [300, 50, topStart, [90, 60], '60,0 90,0 40,50 10,50', [50, 25]],
  [80, 150, topStart, [90, 60], '60,0 80,0 0,80 0,60', [35.238, 35.238]],
] as const)('in a box of %i x %i the ribbon at %s lies between %j', (width, height, location, lengths, outline, at) => {
  const { points, center } = ribbonPath({ width, height, lengths, location })
  expect(points.join(' ')).toBe(outline)
  expect(center.map((value) => Number(value.toFixed(3)))).toEqual(at)
})
