/*
 * Runs the way finder on the app's street map and holds its answers against straight lines, which
 * `distance` gives in kilometres while ways are in metres. The first test bounds the length and
 * time of ways between places, in both directions; the second checks the course of one way and
 * positions along it.
 */
import { expect, test } from 'vitest'
import { distance, places, streets, type Point } from './places.ts'
import { findWay, placeOn } from './way_finder.ts'

const placeOf = (name: string) => places.find((place) => place.name === name)!.points[0]!

test('leads along the streets from anywhere to anywhere', () => {
  const ends = ['Multicentro', 'Catedral Metropolitana', 'Town Center Costa del Este', 'Biomuseo', 'Ciudad del Saber']
  for (const [from, to] of ends.flatMap((one) =>
    ends.filter((other) => other !== one).map((other) => [placeOf(one), placeOf(other)] as const),
  )) {
    const { points, metres, seconds } = findWay(from, to)
    expect(distance(points[0]!, from)).toBeLessThan(0.15)
    expect(distance(points.at(-1)!, to)).toBeLessThan(0.15)
    // A way can come out up to 300 metres shorter than the straight line, as findWay leaves out up
    // to 150 metres between each place and its street.
    expect(metres).toBeGreaterThanOrEqual(1000 * distance(from, to) - 300)
    expect(metres).toBeLessThan(3000 * distance(from, to) + 300)
    expect(seconds).toBeLessThanOrEqual(metres / 6)
  }
})

test('follows an avenue that joins both places, and tells who drives there where they are', () => {
  const [from, to] = [
    { lat: 8.963, lng: -79.5365 },
    { lat: 8.97, lng: -79.53 },
  ]
  const way = findWay(from, to)
  const avenue = streets.find(({ name }) => name === 'Avenida Balboa')!
  const isBeside = (point: Point) => avenue.points.some((other) => distance(other, point) < 0.35)
  expect(way.points.every(isBeside)).toBe(true)
  expect(placeOn(way, 0)).toMatchObject(way.points[0]!)
  expect(placeOn(way, 1e6)).toMatchObject(way.points.at(-1)!)
  const half = placeOn(way, way.metres / 2)
  expect(distance(half, from)).toBeCloseTo(distance(half, to), 1)
  // The precision of -1 allows less than 5 degrees of difference.
  expect(half.bearing).toBeCloseTo(45, -1)
})
