import { expect, test } from 'vitest'
import { ZuviLatLng } from '../../../data/models/zuvi_lat_lng'
import { markersOfStops, nextStop, Stop } from './stops'

/** "a B a" are three stops, of which the second is done and the others are at the same place. */
const stopsOf = (text: string) =>
  text.split(' ').map((letter) => {
    const place = new ZuviLatLng({ latitude: letter.toLowerCase().charCodeAt(0), longitude: 0 })
    return new Stop({ place, isDone: letter !== letter.toLowerCase() })
  })

test.each([
  ['a b', 'pin-a pin-b', 0],
  ['A b', 'pincheck-a pin-b', 1],
  ['A B', 'pincheck-a pincheck-b', 1],
  ['a b a', 'pin-a-2 pin-b pin-a-2', 0],
  ['A b a', 'pincheck-a pin-b pincheck-a', 1],
  ['A B a', 'pincheck-a pincheck-b pin-a-2', 2],
  ['A B A', 'pincheck-c pincheck-b pincheck-c', 2],
  ['a b c d e f g h', 'pin-a pin-b pin-c pin-d pin-e pin-f pin-g', 0],
  ['A B C D E F G h', 'pincheck-a pincheck-b pincheck-c pincheck-d pincheck-e pincheck-f pincheck-g', 0],
])('the stops %s are marked with %s', (text, pins, next) => {
  const stops = stopsOf(text)
  const names = markersOfStops(stops).map(({ assetPath }) => /(pin\w*-.*)\.png/.exec(assetPath)?.[1])
  expect(names.join(' ')).toBe(pins)
  expect(nextStop(stops)).toBe(stops[next])
})

test('stops at one place are named together', () => {
  const titles = markersOfStops(stopsOf('a b a')).map(({ title }) => title)
  expect(titles).toEqual(['Punto A, y Punto C.', 'Punto B', 'Punto A, y Punto C.'])
})
