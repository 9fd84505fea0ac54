/*
 * Puts together what the home screen shows: categories, sections of nearby shops, and banners. The
 * categories are worked out once on loading, the sections and banners at each request. Sections
 * depend on the customer's position, while banners depend on the tab, whose id is translated to a
 * place in the catalogue by tabs. What a banner opens is worked out by actionOf from its key and
 * the shops.
 */
import { catalogue, pictureUrl, type Kind } from '../data/catalogue.ts'
import {
  businessTypes,
  categoryId,
  describeShop,
  hasValidDiscount,
  promotions,
  shops,
  shopsNear,
} from '../data/shops.ts'
import { idOf } from '../random.ts'
import { refuse, type Request, type Routes } from '../routes.ts'
import { readPosition } from './merchants.ts'

const advertising = '/customer/advertising/v2/api'

/**
 * A category without a name here is shown under its key. The Map below leaves one entry for each
 * category id, so many brands of one category don't repeat it.
 */
const categoryNames: Record<string, string> = {
  accesorios: 'Accesorios',
  americana: 'Americana',
  arabe: 'Árabe',
  asiatica: 'Asiática',
  bebe: 'Bebé',
  bebidas: 'Bebidas',
  belleza: 'Belleza',
  cafe: 'Café',
  carnes: 'Carnes',
  chino: 'China',
  colombiana: 'Colombiana',
  conveniencia: 'Conveniencia',
  deporte: 'Deportes',
  desayunos: 'Desayunos',
  emparedados: 'Emparedados',
  farmacias: 'Farmacias',
  ferreteria: 'Ferretería',
  fiesta: 'Fiesta',
  frescos: 'Frescos',
  hamburguesas: 'Hamburguesas',
  helados: 'Helados',
  hogar: 'Hogar',
  italiana: 'Italiana',
  juguetes: 'Juguetes',
  libros: 'Libros',
  licores: 'Licores',
  mar: 'Mariscos',
  mascotas: 'Mascotas',
  mexicana: 'Mexicana',
  panaderia: 'Panadería',
  panamena: 'Panameña',
  peruana: 'Peruana',
  pizza: 'Pizza',
  pollo: 'Pollo',
  postres: 'Postres',
  quesos: 'Quesos',
  rapida: 'Comida rápida',
  regalos: 'Regalos',
  ropa: 'Ropa',
  salud: 'Salud',
  saludable: 'Saludable',
  super_icon: 'Supermercados',
  sushi: 'Sushi',
  tech: 'Tecnología',
  venezolana: 'Venezolana',
  zapatos: 'Zapatos',
}

/** The categories in which the service has shops. */
export const categories = [...new Map(catalogue.merchants.map((brand) => [categoryId(brand), brand]))].map(
  ([_id, brand]) => ({
    _id,
    business_type: businessTypes[brand.kind]._id,
    name: categoryNames[brand.category] ?? brand.category,
    mnemonico: brand.category,
  }),
)

export const home: Routes = {
  'GET /customer/merchant/v2/api/mobile/businessCategories': ({ where }: Request<never, { business_type: string }>) =>
    categories.filter(({ business_type }) => business_type === where.business_type),

  'GET /customer/merchant/v2/api/merchants/featured': ({ where }: Request<never, { lat: number; lon: number }>) => {
    const point = readPosition(where)
    // Without a position no shop is near, all sections are empty, and the answer is an empty list.
    const near = point ? shopsNear(point) : []
    // Takes at most ten shops, numbered from 0 again in each section.
    const describe = (section: typeof near) =>
      section.slice(0, 10).map((shop, order) => ({ ...describeShop(shop, point), order }))
    // A shop with a valid discount appears twice, among the promotions and under its business
    // type.
    const sections = [
      createSection(promotions, 'Promociones de hoy', '#F08700', describe(near.filter(hasValidDiscount))),
      ...Object.values(businessTypes).map(({ _id, name, color }) =>
        createSection(_id, name, color, describe(near.filter(({ business_type }) => business_type === _id))),
      ),
    ]
    // The numbers are given after the empty sections are gone, so they have no gaps: if the second
    // of three is empty, the others get 0 and 1.
    return sections.filter(({ merchants }) => merchants.length).map((section, order) => ({ ...section, order }))
  },

  [`GET ${advertising}/banners`]: ({ where }: Request<never, { category: string }>) => bannersOf(where.category),

  // Builds the banners of all tabs and takes the first with this id, so its category is that of
  // the tab where it was found. This needs idOf to give a key the same id each time.
  [`GET ${advertising}/banner/:id`]: ({ params }) =>
    tabs.flatMap(([category]) => bannersOf(category)).find(({ _id }) => _id === params['id']) ??
    refuse(404, { message: 'Banner not found' }),
}

/**
 * Only the section of promotions is highlighted.
 */
function createSection(_id: string, name: string, color: string, merchants: object[]) {
  const card = {
    title: `<b>${name}</b>`,
    icon_color: color,
    background_color: '#FFF1DC',
    is_highlight: _id === promotions,
  }
  return { _id, name, settings: { card }, merchants }
}

/**
 * Pairs the id that a request sends as its category with the place that banners carry in the
 * catalogue. Home has an id of its own; the other tabs share theirs with the business types.
 */
const tabs: [string, 'home' | Kind][] = [
  ['613790e45521b4e580f7b25c', 'home'],
  ...Object.entries(businessTypes).map(([kind, { _id }]): [string, Kind] => [_id, kind as Kind]),
]

/** What a banner is called, and the brands or categories that it leads to; without any to all of them. */
const advertised: Record<string, { name: string; sellers?: string[] }> = {
  antojo: { name: 'Para tu antojo' },
  promociones: { name: 'Promociones' },
  'sabor-panameno': { name: 'Sabor de aquí', sellers: ['panamena', 'mar'] },
  'hamburguesas-2x1': { name: '2x1 en hamburguesas', sellers: ['burger-del-barrio'] },
  desayuno: { name: 'Desayunos', sellers: ['desayunos', 'cafe', 'panaderia'] },
  'noche-de-pizza': { name: '25% menos en pizzas', sellers: ['pizza', 'italiana'] },
  'super-sin-fila': { name: 'Tu súper sin hacer fila', sellers: ['super-canasta', 'conveniencia', 'frescos'] },
  'tierras-altas': { name: 'Recién cosechado', sellers: ['frescos', 'super_icon'] },
  botiquin: { name: 'Farmacias y salud', sellers: ['farmacias', 'salud'] },
  regalo: { name: 'Flores y detalles', sellers: ['regalos', 'fiesta'] },
  juguetes: { name: 'Juguetes', sellers: ['juguetes', 'bebe'] },
  mascotas: { name: 'Mascotas', sellers: ['mascotas-canela'] },
}

/**
 * A banner whose key isn't in advertised goes by that key. The order counts within the tab only.
 */
function bannersOf(category: string) {
  const place = tabs.find(([id]) => id === category)?.[1]
  return catalogue.banners
    .filter((banner) => banner.place === place)
    .map(({ key, picture }, order) => {
      // There is one picture for each banner, so all three sizes point to it.
      const size = { url: pictureUrl(picture) }
      const media = { high: size, half: size, low: size }
      return {
        _id: idOf(`advertisement ${key}`),
        name: advertised[key]?.name ?? key,
        category,
        order,
        media,
        ...actionOf(key),
      }
    })
}

function actionOf(banner: string) {
  // This banner opens a web page and has its target under settings, while the others use
  // action_settings. It must be caught first, since without sellers it would otherwise lead to a
  // list of all shops.
  if (banner === 'promociones') {
    const href = `https://www.zuvi.example/merchant/${promotions}/all`
    return { action_type: 'web', settings: { url: { href, target: '_self' } } }
  }
  // A seller can be the key of a brand or a category, and either is enough: 'burger-del-barrio'
  // picks one brand, 'mar' a whole category.
  const wanted = advertised[banner]?.sellers
  const found = shops.filter(({ brand }) => !wanted || wanted.includes(brand.key) || wanted.includes(brand.category))
  // Several branches of a single brand still count as one, and then only the first shop is sent,
  // for its detail page. With more brands the list stops at twelve shops.
  const isOneBrand = found.every(({ brand }) => brand === found[0]?.brand)
  return {
    action_type: isOneBrand ? 'merchant_detail' : 'merchant_list',
    action_settings: { merchants_list: found.slice(0, isOneBrand ? 1 : 12).map(({ _id }) => _id) },
  }
}
