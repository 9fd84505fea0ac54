// Draws the pictures of the stand-in backend and lists them in catalogue.json: npm run data (or: npm run data KEY ...)
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { webp } from '../raster.mjs'
import { banners, cover } from './banners.mjs'
import { drawings } from './drawings.mjs'
import { fitted } from './fit.mjs'
import { merchants } from './merchants.mjs'
import { couriers, photos } from './photos.mjs'
import { shelves } from './shelves.mjs'

const media = new URL('../../../backend/media/', import.meta.url)
const only = process.argv.slice(2)

/** Writes a picture and gives its path in the catalogue. */
async function save(folder, key, width, draw) {
  const path = `${folder}/${key}.webp`
  if (only.length && !only.includes(key)) return path
  mkdirSync(new URL(folder, media), { recursive: true })
  writeFileSync(new URL(path, media), await webp(await draw(), width))
  return path
}

const shops = Object.entries(merchants).flatMap(([kind, rows]) =>
  rows.map((row) => ({ ...row, kind, sells: new Set(row.menu.split(' ')) })),
)

/** Reads "key | name | section | price | description" under the kind of shop that sells it. */
const items = readFileSync(new URL('items.txt', import.meta.url), 'utf8')
  .split(/^# /m)
  .slice(1)
  .flatMap((part) => {
    const [kind, ...lines] = part.trim().split('\n')
    return lines.map((text) => {
      const [key, name, section, price, description] = text.split(' | ')
      const sellers = shops.filter(({ sells }) => sells.has(key)).map((shop) => shop.key)
      return { key, name, kind, section, price: Number(price), description, merchants: sellers }
    })
  })

const known = new Set(items.map(({ key }) => key))
const unknown = shops.flatMap(({ sells }) => [...sells].filter((key) => !known.has(key)))
const unsold = items.filter((item) => !item.merchants.length).map(({ key }) => key)
if (unknown.length || unsold.length) throw new Error(`Unknown: ${unknown.join()}. Sold by nobody: ${unsold.join()}.`)

const catalogue = {
  merchants: await Promise.all(
    shops.map(async ({ key, name, kind, category, logo, cover: parts }) => ({
      key,
      name,
      kind,
      category,
      logo: await save('logo', key, 300, () => logo),
      cover: await save('cover', key, 824, () => cover(kind, parts)),
    })),
  ),
  items: await Promise.all(
    items.map(async ({ merchants: sellers, ...item }) => ({
      ...item,
      picture: await save('item', item.key, 560, () => fitted(...drawings[item.key])),
      merchants: sellers,
    })),
  ),
  shelves: Object.entries(shelves).map(([shelf, item]) => ({ shelf, picture: `item/${item}.webp` })),
  banners: await Promise.all(
    banners.map(async ([key, place, scene]) => ({ key, place, picture: await save('banner', key, 1236, () => scene) })),
  ),
}

for (const [key, scene] of Object.entries(photos)) await save('photo', key, 780, () => scene)
for (const [key, portrait] of couriers) await save('courier', key, 225, () => portrait)

const lists = Object.entries(catalogue).map(
  ([name, rows]) => `"${name}": [\n${rows.map((row) => JSON.stringify(row)).join(',\n')}\n]`,
)
writeFileSync(new URL('catalogue.json', media), `{\n${lists.join(',\n')}\n}\n`)
