// Words as outlines, so that a picture needs no font on the phone; and glyphs of the icon set.
import { readFileSync } from 'node:fs'
import { parse } from 'opentype.js/dist/opentype.mjs'
const file = (name) => readFileSync(new URL(`./node_modules/${name}`, import.meta.url))
const fonts = new Map()
function font(name) {
  if (!fonts.has(name)) {
    const [family, weight = 400] = name.split(':'),
      data = file(`@fontsource/${family}/files/${family}-latin-${weight}-normal.woff`)
    fonts.set(name, parse(data.buffer.slice(data.byteOffset, data.byteOffset + data.byteLength)))
  }
  return fonts.get(name)
}
/** One line of text. `width` makes it as wide as that (at most `size` high letters); `align` is 'middle' or 'start'. */
export function words(text, name, x, y, { size = 60, width = 0, fill = '#fff', align = 'middle', more = '' } = {}) {
  const f = font(name)
  if (width) size = Math.min(size, (size * width) / f.getAdvanceWidth(text, size))
  const left = align === 'middle' ? x - f.getAdvanceWidth(text, size) / 2 : x
  return `<path d="${f.getPath(text, left, y, size).toPathData(1)}" fill="${fill}" ${more}/>`
}
/** A glyph of the icon set, `size` high, centred at x, y. */
export const glyph = (name, x, y, size, fill) =>
  `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 256})" fill="${fill}">${
    file(`@phosphor-icons/core/assets/fill/${name}-fill.svg`)
      .toString()
      .match(/<path.*(?=<\/svg>)/s)[0]
  }</g>`
