import { readFileSync } from 'node:fs'
import { idOf } from '../random.ts'
import { catalogue, pictureUrl } from './catalogue.ts'
import { hoursOf, weekdays } from './hours.ts'
import { describeOptions } from './options.ts'
import { shops, type Shop } from './shops.ts'

interface Product {
  section: string
  subsection?: string
  name: string
  price: number
  description: string
  picture?: string
}

/** A tomato is a tomato: products whose names begin alike share a picture. */
const kindOf = (name: string) => name.split(/[ ,]/)[0]
const pictures = new Map(
  catalogue.items.filter(({ kind }) => kind !== 'restaurant').map(({ name, picture }) => [kindOf(name), picture]),
)

/** What shops sell besides the drawn items, by category. */
const goods = Object.fromEntries(
  readFileSync(new URL('goods.txt', import.meta.url), 'utf8')
    .split(/^# /m)
    .slice(1)
    .map((part) => {
      const [category = '', ...lines] = part.trim().split('\n')
      return [category, lines.flatMap(readGoods)]
    }),
)

/** Reads "Lácteos > Leche | Leche entera; Leche descremada | 1 L 1.95; 1 galón 6.45". */
function readGoods(line: string): Product[] {
  const [place = '', names = '', sizes = ''] = line.split(' | ')
  const [section = '', subsection] = place.split(' > ')
  const shelfPicture = catalogue.shelves.find(({ shelf }) => shelf === subsection)?.picture
  return names.split('; ').flatMap((name) => {
    const picture = pictures.get(kindOf(name)) ?? shelfPicture
    return sizes.split('; ').map((text) => {
      const [, size = '', price] = /^(.*) ([\d.]+)$/.exec(text) ?? []
      return { section, subsection, name: `${name}, ${size}`, price: Number(price), description: '', picture }
    })
  })
}

const toFiveCents = (price: number) => Math.round(price * 20) / 20

/** These come last in a menu and have no combos. */
const sideSections = ['Acompañantes', 'Postres', 'Café', 'Bebidas']

function productsOf({ brand }: Shop): Product[] {
  const products: Product[] = catalogue.items.filter(({ merchants }) => merchants.includes(brand.key))
  if (brand.kind !== 'restaurant') {
    const known = new Set(products.map(({ name }) => name))
    return [...products, ...(goods[brand.category] ?? []).filter(({ name }) => !known.has(name))]
  }
  const meals = products.filter(({ section }) => !sideSections.includes(section))
  return [
    ...products,
    ...meals.map((meal) => ({
      ...meal,
      section: 'Combos',
      subsection: 'Para ti',
      name: `Combo de ${meal.name.toLowerCase()}`,
      price: toFiveCents(meal.price + 3.5),
      description: `${meal.description} Con acompañante y bebida.`,
    })),
    ...meals.map((meal) => ({
      ...meal,
      section: 'Combos',
      subsection: 'Para compartir',
      name: `${meal.name}, para cuatro`,
      price: toFiveCents(meal.price * 3.6),
      description: `${meal.description} Para cuatro personas.`,
    })),
  ].toSorted((a, b) => sideSections.indexOf(a.section) - sideSections.indexOf(b.section))
}

/** A product on the shelf of a shop. */
export interface Offer {
  _id: string
  shop: Shop
  product: Product
  /** Its place in the shop's catalogue, from which its smaller traits follow. */
  order: number
}

const menus = new Map<Shop, Offer[]>()

export function offersOf(shop: Shop): Offer[] {
  let offers = menus.get(shop)
  if (!offers) {
    const describe = (product: Product, order: number) => ({
      _id: idOf(`product ${shop._id} ${product.name}`),
      shop,
      product,
      order,
    })
    menus.set(shop, (offers = productsOf(shop).map(describe)))
  }
  return offers
}

export const findOffer = (id: string) => shops.flatMap(offersOf).find((offer) => offer._id === id)

/** What customers choose with a dish; goods are sold as they are. */
export const optionsOf = ({ shop, product }: Offer) =>
  shop.brand.kind === 'restaurant' ? describeOptions(product.section, shop.corporate_id) : []

/** What all shops of a brand have in common in a product. */
export const parentId = ({ shop, product }: Offer) => idOf(`product ${shop.corporate_id} ${product.name}`)

/** A product as the service describes it. Every few have something special: a sale, little stock, set hours … */
export function describeOffer(offer: Offer) {
  const { _id, shop, product, order } = offer
  const { name, price, description, picture } = product
  const { corporate_id } = shop
  const isSale = order % 7 === 1
  const isCatalogInSchedule = order % 15 !== 8
  const [start_time, end_time] = hoursOf('closed')
  return {
    _id,
    corporate_id,
    name,
    parent_item: parentId(offer),
    price,
    description,
    order,
    enabled: order % 25 !== 24,
    isOpenItem: order % 13 !== 6,
    is_sale: isSale,
    ...(isSale && { sale_price: toFiveCents(price * 0.8), sale_text: '20% menos' }),
    ...(order % 9 === 4 && { stock: 3 }),
    ...(picture && { thumbnail: { url: pictureUrl(picture) }, image: { url: pictureUrl(picture) } }),
    catalog: idOf(`catalog ${corporate_id} ${isCatalogInSchedule}`),
    isCatalogInSchedule,
    ...(!isCatalogInSchedule && {
      catalog_schedule: { schedule: weekdays.map((day) => ({ day, start_time, end_time })) },
    }),
  }
}

/** The catalogue of a shop: its sections with their products, some of them in sub-sections. */
export function describeMenu(shop: Shop) {
  const { corporate_id } = shop
  const offers = offersOf(shop)
  const itemsOf = (section: string, subsection?: string) =>
    offers.filter(({ product }) => product.section === section && product.subsection === subsection).map(describeOffer)

  return distinct(offers.map(({ product }) => product.section)).map((name, order) => {
    const _id = idOf(`section ${corporate_id} ${name}`)
    const subsections = offers.flatMap(({ product }) => (product.section === name && product.subsection) || [])
    return {
      _id,
      name,
      order,
      products: itemsOf(name),
      subcategories: distinct(subsections).map((subsection, index) => ({
        _id: idOf(`section ${corporate_id} ${name} ${subsection}`),
        corporate: corporate_id,
        name: subsection,
        order: index,
        parent_id: _id,
        enable: true,
        products: itemsOf(name, subsection),
      })),
    }
  })
}

const distinct = <Entry>(entries: Entry[]) => [...new Set(entries)]
