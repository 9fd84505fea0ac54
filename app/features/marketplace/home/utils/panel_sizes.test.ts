import { expect, test } from 'vitest'
import { panelSizes } from './panel_sizes'

test.each([
  [360, 640, { banners: 306, lowered: 349, raised: 520 }],
  [1024, 1366, { banners: 663, lowered: 723, raised: 1216 }],
])('a tab of %i × %i', (width, height, sizes) => expect(panelSizes(width, height)).toEqual(sizes))
