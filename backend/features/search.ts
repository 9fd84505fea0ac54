import { describeOffer, offersOf, type Offer } from '../data/menus.ts'
import { plain } from '../data/places.ts'
import { businessTypes, describeShop, shopsNear, type Shop } from '../data/shops.ts'
import type { Request, Routes } from '../routes.ts'
import { categories } from './home.ts'
import { paged } from './merchants.ts'

const base = 'GET /customer/search/v2/api'

interface Search {
  search_text: string
  coordinates: [lat: number, lon: number]
  business_type?: string
  /** The category, in searches for shops and in searches for products. */
  category?: string
  business_category?: string
}

type SearchRequest = Request<never, Search>

/** Finds shops and what they sell, however the customer writes accents and capitals. */
export const search: Routes = {
  [`${base}/merchants/mobile/v2/group`]: ({ where }: SearchRequest) => groupsOf(findShops(where)),

  [`${base}/merchants/mobile/v2`]: ({ where, filter }: SearchRequest) =>
    paged(findShops(where), filter, (shop) => describeShop(shop, pointOf(where))),

  [`${base}/items/group`]: ({ where }: SearchRequest) => [groupsOf(findOffers(where).map(({ shop }) => shop))],

  [`${base}/items`]: ({ where, filter }: SearchRequest) => [
    paged(findOffers(where), filter, (offer) => ({
      ...describeOffer(offer),
      merchants: describeShop(offer.shop, pointOf(where)),
    })),
  ],
}

const pointOf = ({ coordinates: [lat, lng] }: Search) => ({ lat, lng })

const candidates = (where: Search) =>
  shopsNear(pointOf(where)).filter(
    ({ business_type, category }) =>
      business_type === (where.business_type ?? business_type) &&
      category === (where.category ?? where.business_category ?? category),
  )

/** Every word must begin one of the text's words. */
function matcher({ search_text }: Search) {
  const words = plain(search_text).split(/\s+/).filter(Boolean)
  return (text: string) => words.every((word) => ` ${plain(text)}`.includes(` ${word}`))
}

function findShops(where: Search): Shop[] {
  const matches = matcher(where)
  const nameOf = ({ category }: Shop) => categories.find(({ _id }) => _id === category)?.name
  return candidates(where).filter((shop) => matches(`${shop.name} ${nameOf(shop)}`))
}

/** A product that all shops of a brand have is found in the nearest. */
function findOffers(where: Search): Offer[] {
  const matches = matcher(where)
  return candidates(where)
    .filter((shop, index, all) => all.findIndex(({ corporate_id }) => corporate_id === shop.corporate_id) === index)
    .flatMap(offersOf)
    .filter(({ product }) => matches(product.name))
}

/** The business types and categories that the shops found belong to. */
const groupsOf = (found: Shop[]) => ({
  business_types: Object.values(businessTypes)
    .filter(({ _id }) => found.some(({ business_type }) => business_type === _id))
    .map((type) => ({ ...type, enabled: true })),
  categories: categories.filter(({ _id }) => found.some(({ category }) => category === _id)),
})
