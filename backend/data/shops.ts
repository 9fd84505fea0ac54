import { idOf } from '../random.ts'
import { catalogue, pictureUrl, type Brand, type Kind } from './catalogue.ts'
import { clock, hoursOf, weekdays, type Rhythm } from './hours.ts'
import { center, distance, streets, type Place, type Point } from './places.ts'

/** One shop of a brand; the service calls the brand a corporate. */
export interface Shop {
  _id: string
  name: string
  brand: Brand
  corporate_id: string
  business_type: string
  category: string
  street: Place
  point: Point
  rhythm: Rhythm
  /** Its place among all shops, from which its smaller traits follow. */
  index: number
}

export const businessTypes = {
  restaurant: { _id: '60083dca46a6e1d29a55f6ac', name: 'Restaurantes', keyword: 'restaurantes', color: '#0066CC' },
  super: {
    _id: '607ee56c242d8b368c41b958',
    name: 'Supermercados y farmacias',
    keyword: 'supermercados',
    color: '#33CC99',
  },
  shopping: { _id: '60083dca46a6e1d29a55f6b0', name: 'Compras', keyword: 'compras', color: '#00C2FF' },
}

export const promotions = '6543b9446a08670cee23655e'

const brands = catalogue.merchants

/** The brand that sells only to members. */
export const clubId = idOf('brand pricesmart')

const wantedShops = 64

const rhythms = 'open open open closed open open closing open open opening open'.split(' ') as Rhythm[]

/** A street in every district, from the centre outwards. */
const sites = streets
  .filter((street, index) => streets.findIndex(({ district }) => district === street.district) === index)
  .toSorted((a, b) => distance(a.points[0]!, center) - distance(b.points[0]!, center))

const longNames: Record<string, string> = {
  'el-muelle 1': 'El Muelle - Marisquería, cevichería y parrilla de los Hermanos Domínguez frente a la bahía',
}

export const shops: Shop[] = Array.from({ length: Math.max(wantedShops, brands.length) }, (_, index) => {
  const brand = brands[index % brands.length]!
  const branch = Math.floor(index / brands.length)
  const street = sites[index % sites.length]!
  return {
    _id: idOf(`shop ${brand.key} ${branch}`),
    name: longNames[`${brand.key} ${branch}`] ?? (branch ? `${brand.name} - ${street.district}` : brand.name),
    brand,
    corporate_id: idOf(`brand ${brand.key}`),
    business_type: businessTypes[brand.kind]._id,
    category: categoryId(brand),
    street,
    point: street.points[0]!,
    rhythm: rhythms[index % rhythms.length]!,
    index,
  }
})

export function categoryId({ kind, category }: { kind: Kind; category: string }) {
  return idOf(`category ${kind} ${category}`)
}

export const findShop = (id: string) => shops.find((shop) => shop._id === id)

/** The shops that deliver to a point, in the order of the service's lists: open ones first, then the nearest. */
export const shopsNear = (point: Point, kilometres = 10) =>
  shops
    .map((shop) => ({ shop, away: distance(shop.point, point) }))
    .filter(({ away }) => away <= kilometres)
    .toSorted((a, b) => statusOf(a.shop) - statusOf(b.shop) || a.away - b.away)
    .map(({ shop }) => shop)

/** 1 open, 2 closed. */
export const statusOf = ({ rhythm }: Shop) => (rhythm === 'open' || rhythm === 'closing' ? 1 : 2)

/** A shop as the service describes it to whoever is at that point. */
export function describeShop(shop: Shop, point?: Point) {
  const { _id, name, brand, corporate_id, business_type, street, rhythm, index } = shop
  const [start_time, end_time] = hoursOf(rhythm, index)
  const phone = `+5072${String(600000 + index * 137).padStart(6, '0')}`
  const minutes = 15 + (index % 4) * 5
  return {
    _id,
    enabled: true,
    name,
    phone,
    business_type,
    corporate_id,
    media: { icon: { url: pictureUrl(brand.logo) }, profile: { url: pictureUrl(brand.cover) } },
    is_available: true,
    merchantTop: index % 7 === 0 ? index : 99999,
    location: [shop.point.lat, shop.point.lng],
    address_display: `${street.name}, ${street.district}, local ${(index % 9) + 1}`,
    settings: {
      timings: {
        weekly_schedule: [
          {
            days: weekdays,
            start_time: clock(start_time),
            end_time: clock(end_time),
            start_time_m: start_time,
            end_time_m: end_time,
          },
        ],
      },
      min_delivery_time: minutes,
      max_delivery_time: minutes + 10,
      delivery_minimum_order_amount: [5, 8, 10, 0][index % 4],
      driver_order_adjustment: brand.kind === 'super',
      payment_methods: index % 4 === 3 ? ['credit_card'] : ['credit_card', 'yappy'],
      calling_number: phone,
      metadata: { api_version: index % 5 === 4 ? 'v2' : 'v3' },
    },
    ...(point && { distance: Math.round(distance(shop.point, point) * 100) / 100 }),
    day: [{ day: weekdays[new Date().getDay()], start_time, end_time }],
    order: index,
    merchantStatus: statusOf(shop),
    close_soon: rhythm === 'closing',
    open_soon: rhythm === 'opening',
    discounts: discountsOf(shop),
  }
}

const specialOffers: Record<string, string> = {
  hamburguesas: '2x1 en hamburguesas',
  mexicana: 'Martes de 3x2 en tacos',
  cafe: 'Café a mitad de precio',
  pollo: '20% en combos familiares',
  postres: '3x2 en postres',
  farmacias: '15% en protector solar',
}

/** Every discount that can be used today; the last of a shop may be over or used up. */
function discountsOf({ brand, index }: Shop) {
  const offers = [
    specialOffers[brand.category],
    index % 5 === 2 && 'Envío gratis desde $25',
    index % 10 === 2 && '10% en tu primera orden',
  ].filter((offer) => typeof offer === 'string')
  const discounts = offers.map((offer) => createDiscount(brand, offer, 7))
  if (index % 6 === 1) discounts.push(createDiscount(brand, 'Promoción de ayer', -1))
  if (index % 6 === 2)
    discounts.push({ ...createDiscount(brand, 'Solo para los primeros 50', 7), global_limit_count: 50 })
  return discounts
}

const day = 86_400_000

function createDiscount({ key, name }: Brand, offer: string, daysLeft: number) {
  const today = Math.floor(Date.now() / day) * day
  return {
    _id: idOf(`discount ${key} ${offer}`),
    name: offer,
    offer_text: `${offer} en ${name}`,
    short_offer_text: offer,
    terms_and_conditions: 'Válido hasta agotar existencias.',
    enabled: true,
    schedule: {
      weekly_schedule: [{ days: weekdays, start_time: '00:00', end_time: '23:59', start_time_m: 0, end_time_m: 1439 }],
      date_ranges: [
        {
          start_date: new Date(today - 7 * day).toISOString(),
          end_date: new Date(today + daysLeft * day).toISOString(),
        },
      ],
    },
    settings: {
      terms_html:
        '<div class="terms-body"><p>Del [DATE_AVAILABLE_FROM] al [DATE_AVAILABLE_UNTIL], una por orden y por cliente. <b>No se combina</b> con otras promociones.</p><ul><li>Válido hasta agotar existencias.</li><li>Los precios incluyen impuestos.</li></ul></div>',
    },
    global_limit: 50,
    global_limit_count: 12,
  }
}

/** What an order placed now gets cheaper by. */
export const validDiscountsOf = (shop: Shop) =>
  discountsOf(shop).filter(
    ({ schedule, global_limit, global_limit_count }) =>
      global_limit_count < global_limit && new Date(schedule.date_ranges[0]!.end_date) > new Date(),
  )

export const hasValidDiscount = (shop: Shop) => validDiscountsOf(shop).length > 0
