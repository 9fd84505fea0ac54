import { expect, test } from 'vitest'
import { HexColor } from './hex_color'

test('a colour of the backend is one that styles take', () => {
  expect(['00c4b3', '#800066CC', '#FFF'].map(HexColor)).toEqual(['#00C4B3', '#0066CC80', '#000FFF00'])
  expect(() => HexColor('teal')).toThrow('Not a colour: teal')
})
