/*
 * Finds shops and describes them with their menus, items and offers. Searches turn a position into
 * a point, take the shops near it, filter them and describe one page of the rest. Lookups by id
 * need no position and refuse with 404 if there is nothing to find. The helpers for positions and
 * pages are exported, and the home screen reads its position with the same one.
 */
import { describeMenu, describeOffer, findOffer, offersOf, optionsOf, parentId } from '../data/menus.ts'
import type { Point } from '../data/places.ts'
import {
  clubId,
  describeShop,
  findShop,
  hasValidDiscount,
  shops,
  shopsNear,
  statusOf,
  type Shop,
} from '../data/shops.ts'
import type { Filter } from '../filter.ts'
import { refuse, type Request, type Routes } from '../routes.ts'

const v2 = '/customer/merchant/v2/api'
const v3 = '/customer/merchant/v3/api'

interface Position {
  lat: number | null
  lon: number | null
}

/**
 * A single string as _id asks for one shop and changes the form of the answer; a list of them only
 * narrows the search.
 */
interface MerchantQuery extends Position {
  _id?: string | string[]
  corporate_id?: string
  business_type?: string
  category?: string
  'settings.payment_methods'?: { $in: string[] }
  merchant_status?: number
  distance?: number
}

/**
 * Both generations of the route share this function, so a change here affects v2 and v3 alike.
 */
const sendMenu = ({ params }: Request) => describeMenu(shopOf(params['id']))

const sendOptions = ({ params }: Request) => ({
  attachments: optionsOf(findOffer(params['id'] ?? '') ?? refuse(404, { message: 'Item not found' })),
})

export const merchants: Routes = {
  [`GET ${v3}/merchants_by_query`]: ({ where, filter }: Request<never, MerchantQuery>) => {
    const point = readPosition(where)
    // Without a position nothing is found, whatever else is asked for, even a shop by its _id.
    const near = point ? shopsNear(point, where.distance) : []
    // One shop is answered bare and not as a page. It must be near as well: a shop that exists but
    // is out of reach gives undefined.
    if (typeof where._id === 'string') {
      const shop = near.find(({ _id }) => _id === where._id)
      return shop && describeShop(shop, point)
    }
    const methods = where['settings.payment_methods']?.$in ?? []
    // A condition that was left out lets each shop pass, and those that are given must all hold.
    // An empty list as _id is not the same as none: it matches no shop.
    const found = near.filter(
      (shop) =>
        (where._id?.includes(shop._id) ?? true) &&
        (!where.corporate_id || shop.corporate_id === where.corporate_id) &&
        (!where.business_type || shop.business_type === where.business_type) &&
        (!where.category || shop.category === where.category) &&
        (!where.merchant_status || statusOf(shop) === where.merchant_status) &&
        methods.every((method) => describeShop(shop).settings.payment_methods.includes(method)),
    )
    return paged(found, filter, (shop) => describeShop(shop, point))
  },

  [`GET ${v3}/merchants/discounts/valid`]: ({ where, filter }: Request<never, Position>) => {
    const point = readPosition(where)
    return paged(point ? shopsNear(point).filter(hasValidDiscount) : [], filter, (shop) => describeShop(shop, point))
  },

  [`GET ${v2}/merchants/:id`]: ({ params }) => describeShop(shopOf(params['id'])),

  [`GET ${v2}/merchants/:id/categories/items`]: sendMenu,
  [`GET ${v3}/merchants/:id/categories/items`]: sendMenu,

  [`GET ${v2}/items/:id`]: sendOptions,
  [`GET ${v3}/items/:id`]: sendOptions,

  [`GET ${v2}/corporates/:id`]: ({ params }) => {
    // Any branch will do, as only what belongs to the company and its brand is sent.
    const shop = shops.find(({ corporate_id }) => corporate_id === params['id'])
    if (!shop) refuse(404, { message: 'Corporate not found', errorCodes: ['noCorporate'] })
    return { _id: shop.corporate_id, name: shop.brand.name, enabled: true, business_type: shop.business_type }
  },

  [`POST ${v2}/deeplink/corporate/mobile/:corporate/:parentItem`]: ({ params, body }: Request<Position>) => {
    // The refusals go from the general to the particular, each with its own code: no position, no
    // such company, no such item at any branch, and last an item that exists but only at branches
    // too far away.
    const point = readPosition(body) ?? refuse(400, { errorCodes: ['noLocationParams'] })
    const branches = shops.filter(({ corporate_id }) => corporate_id === params['corporate'])
    if (!branches.length) refuse(404, { errorCodes: ['noCorporate'] })
    const offers = branches.flatMap(offersOf).filter((offer) => parentId(offer) === params['parentItem'])
    if (!offers.length) refuse(404, { errorCodes: ['itemNotFound'] })
    const near = shopsNear(point)
    // The shops are compared as objects, so shopsNear has to return the same ones that the offers
    // hold, not copies.
    const inReach = offers.filter(({ shop }) => near.includes(shop))
    if (!inReach.length) refuse(404, { errorCodes: ['notAvailableInLocation'] })
    return inReach.map((offer) => {
      const item = describeOffer(offer)
      // The schedule and its state are sent twice, within the item and beside it. There is one
      // entry for each offer, so a shop can appear more than once.
      const { catalog_schedule: itemCatalog, isCatalogInSchedule: isInTimeCatalog } = item
      return { ...describeShop(offer.shop, point), item, itemCatalog, isInTimeCatalog }
    })
  },

  'GET /configurations/v2/api/settings/configurations/customer/memberships': () => ({
    enabled: true,
    available_memberships: [{ linked_id: clubId, handle: 'pricesmart', enabled: true }],
  }),
}

const shopOf = (id = ''): Shop => findShop(id) ?? refuse(404, { message: 'Merchant not found' })

/**
 * The check by type turns away null as well as a missing value, yet lets 0 through as a real
 * coordinate. What requests call lon is lng in a Point.
 */
export const readPosition = ({ lat, lon }: Position): Point | undefined =>
  typeof lat === 'number' && typeof lon === 'number' ? { lat, lng: lon } : undefined

/** One page of a list, with the length of the whole. */
export function paged<Entry>(
  entries: Entry[],
  { page: { pageIndex, size } }: Filter,
  describe: (entry: Entry) => unknown,
) {
  // Pages count from 1: page 2 of size 10 holds the entries 10 to 19. A page past the end is
  // empty, but the total stays that of the whole list. Only the entries on the page are described.
  const page = entries.slice((pageIndex - 1) * size, pageIndex * size)
  return { data: page.map(describe), pageInfo: [{ total: entries.length }] }
}
