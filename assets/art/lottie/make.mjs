// Writes the app's films and the picture that stands for photos while they load: npm run lottie
import { writeFileSync } from 'node:fs'
import sharp from 'sharp'
import { circle, path, rect, svg } from '../kit.mjs'
import { orders } from './orders.mjs'
import { tour } from './tour.mjs'
import { zuvi } from './zuvi.mjs'

const save = (name, content) => writeFileSync(new URL(`../../lottie/${name}`, import.meta.url), content)

for (const [name, film] of Object.entries({ zuvi, ...tour, ...orders })) {
  const text = JSON.stringify(film)
  if (text.length > 10_000) console.warn(`${name} has grown to ${text.length} bytes`)
  save(`${name}.json`, text)
}

/** Days pass over the hills of a picture that is not there yet. */
const day = (part) => {
  const angle = Math.PI * (1.1 - 1.2 * part)
  const sun = circle(97 + 62 * Math.cos(angle), 112 - 66 * Math.sin(angle), 14, '#00C4B3')
  const hills = path('M0 165 V132 L52 84 L98 126 L134 96 L195 142 V165Z', '#D9DBE9')
  return Buffer.from(svg(195, 165, rect(0, 0, 195, 165, 0, '#F7F7FC') + sun + hills))
}
const days = Array.from({ length: 30 }, (_, n) => day(n / 30))
save(
  'load_image.gif',
  await sharp(days, { join: { animated: true } })
    .gif({ colours: 16, delay: days.map(() => 50), loop: 0 })
    .toBuffer(),
)
