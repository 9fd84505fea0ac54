// Turns a drawing into the smallest bitmap that still looks the same.
import sharp from 'sharp'

/** `width` is in pixels; the height follows from the drawing. */
const bitmap = (svg, width) => {
  const own = Number(svg.match(/ width="([\d.]+)"/)[1])
  return sharp(Buffer.from(svg), { density: (72 * width) / own }).resize(width)
}
export const png = (svg, width) => bitmap(svg, width).png({ palette: true, quality: 92, effort: 10 }).toBuffer()
export const webp = (svg, width) => bitmap(svg, width).webp({ quality: 84, effort: 6 }).toBuffer()
