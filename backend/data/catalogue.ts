import { readFileSync } from 'node:fs'

/** The shops, products and banners that have pictures, as `assets/art/data` draws and lists them. */
interface Catalogue {
  merchants: Brand[]
  items: PicturedItem[]
  /** Pictures for the products without one of their own, by the sub-section of the menu. */
  shelves: { shelf: string; picture: string }[]
  banners: { key: string; place: 'home' | Kind; picture: string }[]
}

export type Kind = 'restaurant' | 'super' | 'shopping'

export interface Brand {
  key: string
  name: string
  kind: Kind
  category: string
  logo: string
  cover: string
}

interface PicturedItem {
  key: string
  name: string
  kind: Kind
  section: string
  price: number
  description: string
  picture: string
  merchants: string[]
}

export const mediaFolder = new URL('../media/', import.meta.url)

export const catalogue = JSON.parse(readFileSync(new URL('catalogue.json', mediaFolder), 'utf8')) as Catalogue

export const pictureUrl = (path: string) => `/stand-in/media/${path}`

/** Gives every picture and page the address under which the app has reached this server. */
export const toJson = (data: unknown, host = '') =>
  JSON.stringify(data)?.replaceAll('"/stand-in/', `"http://${host}/stand-in/`)
