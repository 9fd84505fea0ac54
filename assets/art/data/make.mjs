// Draws the pictures of the stand-in backend and lists them in catalogue.json: npm run data (or: npm run data KEY ...)
import { mkdirSync, writeFileSync } from 'node:fs'
import { lit, picture, shadow } from '../kit.mjs'
import { glyph } from '../lettering.mjs'
import { webp } from '../raster.mjs'
import { banners, cover } from './banners.mjs'
import { items } from './items.mjs'
import { merchants } from './merchants.mjs'
import { shelves } from './shelves.mjs'

const media = new URL('../../../backend/media/', import.meta.url)
const only = process.argv.slice(2)

/** Writes a picture and gives its path in the catalogue. */
async function save(folder, key, svg, width) {
  const path = `${folder}/${key}.webp`
  if (only.length && !only.includes(key)) return path
  mkdirSync(new URL(folder, media), { recursive: true })
  writeFileSync(new URL(path, media), await webp(svg, width))
  return path
}

/** Stands on the table of a cover where the merchant's goods have no drawing. */
const sign = (icon) => shadow(200, 334, 110, 16) + lit('m', glyph(icon, 200, 204, 260, '#fff'))

const shops = Object.values(merchants).flat()
const drawings = new Map(Object.values(items).flatMap((rows) => rows.map((row) => [row[0], row[6]])))
const sold = new Set(shops.flatMap(({ menu }) => menu.split(' ')))
const unknown = [...sold].filter((key) => key && !drawings.has(key))
const unsold = [...drawings.keys()].filter((key) => !sold.has(key))
if (unknown.length || unsold.length) throw new Error(`Unknown: ${unknown.join()}. Sold by nobody: ${unsold.join()}.`)

const catalogue = { merchants: [], items: [], shelves: [], banners: [] }
for (const [kind, rows] of Object.entries(merchants))
  for (const { key, name, category, logo, cover: look } of rows) {
    const [top, low, table, ...things] = look
    const scene = cover(top, low, table, ...things.map((thing) => drawings.get(thing) ?? sign(thing)))
    catalogue.merchants.push({
      key,
      name,
      kind,
      category,
      logo: await save('logo', key, logo, 300),
      cover: await save('cover', key, scene, 824),
    })
  }
for (const [kind, rows] of Object.entries(items))
  for (const [key, name, section, price, description, ...look] of rows)
    catalogue.items.push({
      key,
      name,
      kind,
      section,
      price,
      description,
      picture: await save('item', key, picture(...look), 600),
      merchants: shops.filter(({ menu }) => menu.split(' ').includes(key)).map((shop) => shop.key),
    })
for (const { shelf, key, drawing } of shelves)
  catalogue.shelves.push({ shelf, picture: await save('shelf', key, drawing, 300) })
for (const [key, place, scene] of banners)
  catalogue.banners.push({ key, place, picture: await save('banner', key, scene, 1236) })

const lists = Object.entries(catalogue).map(
  ([name, rows]) => `"${name}": [\n${rows.map((row) => JSON.stringify(row)).join(',\n')}\n]`,
)
writeFileSync(new URL('catalogue.json', media), `{\n${lists.join(',\n')}\n}\n`)
