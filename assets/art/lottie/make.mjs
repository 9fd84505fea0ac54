// Writes the app's films: npm run lottie
import { writeFileSync } from 'node:fs'
import { orders } from './orders.mjs'
import { tour } from './tour.mjs'
import { zuvi } from './zuvi.mjs'

// Later spreads win, so a key in orders that also stands in tour would replace that film and leave
// only one file.
for (const [name, film] of Object.entries({ zuvi, ...tour, ...orders })) {
  const text = JSON.stringify(film)
  if (text.length > 10_000) console.warn(`${name} has grown to ${text.length} bytes`)
  writeFileSync(new URL(`../../lottie/${name}.json`, import.meta.url), text)
}
