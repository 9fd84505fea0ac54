import { expect, test } from 'vitest'
import { GreatCircleDistance } from './great_circle_distance'

const between = ([latitude1, longitude1]: number[], [latitude2, longitude2]: number[]) =>
  GreatCircleDistance.fromDegrees({
    latitude1: latitude1!,
    longitude1: longitude1!,
    latitude2: latitude2!,
    longitude2: longitude2!,
  })
const halfEquator = Math.PI * 6378137

test.each([
  [[8.9824, -79.52], [8.9824, -79.52], 0],
  [[8.9824, -79.52], [8.9833, -79.52], 100.19],
  [[0, 0], [0, 1], halfEquator / 180],
  [[0, 0], [0, 180], halfEquator],
  [[90, -180], [-90, 0], halfEquator],
])('from %j to %j it is %d metres', (from, to, metres) => {
  expect(between(from, to).haversineDistance()).toBeCloseTo(metres, 2)
})

test('what lies outside the earth is refused, and the error tells which point', () => {
  expect(() => between([90.0001, 0], [91, 0])).toThrow('Invalid coordinates at latitude1|longitude1\n            A')
  expect(() => between([0, 0], [0, -180.1])).toThrow('latitude2|longitude2')
  expect(() => between([NaN, 0], [0, 0])).toThrow('latitude1|longitude1')
})
