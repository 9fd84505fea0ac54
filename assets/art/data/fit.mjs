import sharp from 'sharp'
import { defs, picture, put, svg } from '../kit.mjs'

/** Draws a thing as large as it looks good on its square, whatever its own size. */
export async function fitted(ground, thing) {
  const wide = 800
  const sheet = svg(wide, wide, defs + put(200, 200, thing)).replace('<svg', '<svg overflow="visible"')
  const { data, info } = await sharp(Buffer.from(sheet), { density: 18 })
    .extractChannel('alpha')
    .raw()
    .toBuffer({ resolveWithObject: true })
  const step = wide / info.width
  let [left, top, right, low] = [wide, wide, 0, 0]
  data.forEach((alpha, at) => {
    if (alpha < 140) return
    const [x, y] = [(at % info.width) * step - 200, Math.floor(at / info.width) * step - 200]
    ;[left, top, right, low] = [Math.min(left, x), Math.min(top, y), Math.max(right, x + step), Math.max(low, y + step)]
  })
  const zoom = Math.min(352 / (right - left), 324 / (low - top), 1.4)
  return picture(ground, put(200 - (left + right) / 2, 0, thing), zoom, (top + low) / 2)
}
