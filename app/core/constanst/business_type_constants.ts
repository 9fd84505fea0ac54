import { translate } from '@/app/core/localization/translate'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import type { IconGlyph } from '@/zuvi_ds/icons/icon'

const home = '613790e45521b4e580f7b25c'
const restaurants = '60083dca46a6e1d29a55f6ac'
const supermarkets = '607ee56c242d8b368c41b958'
const shopping = '60083dca46a6e1d29a55f6b0'
const payments = '60083dca46a6e1d29a55f6b2'
const promotions = '6543b9446a08670cee23655e'

interface BuiltInType {
  color: string
  icon: IconGlyph
  name: string
  nameInSearchBar?: string
  /** Its place among the home tabs, -1 without one. */
  tab: number
}

const other: BuiltInType = { color: '#0066CC', icon: AppIcons.house, name: 'Home', tab: -1 }

const builtIn = new Map<string | undefined, BuiltInType>([
  [home, { ...other, color: '#415465', tab: 0 }],
  [
    restaurants,
    {
      color: '#0066CC',
      icon: AppIcons.forkKnife,
      name: translate('feature_merchants_restaurants_profile_text'),
      tab: 1,
    },
  ],
  [
    supermarkets,
    {
      color: '#33CC99',
      icon: AppIcons.basket,
      name: translate('feature_merchants_supermarkets_profile_text'),
      nameInSearchBar: translate('feature_merchants_supermarkets_search_text'),
      tab: 2,
    },
  ],
  [
    shopping,
    {
      color: '#00C2FF',
      icon: AppIcons.handbag,
      name: translate('feature_merchants_shopping_profile_text'),
      tab: 3,
    },
  ],
  [
    payments,
    {
      color: '#7B77D9',
      icon: AppIcons.creditCard,
      name: translate('feature_merchants_payments_profile_text'),
      tab: -1,
    },
  ],
  [promotions, { ...other, icon: AppIcons.sealPercent, tab: 0 }],
])

const typeOf = (id: string | undefined) => builtIn.get(id) ?? other

/** The colours of the home tabs, which differ from those of merchants and orders. */
const idsByTabColor = new Map([
  ['#00C4B3', home],
  ['#0066CC', restaurants],
  ['#33CC99', supermarkets],
  ['#00C2FF', shopping],
  ['#7B77D9', payments],
])

/** What the app knows of the kinds of shops without asking the backend, by the ids of their records. */
export const BusinessTypeConstanst = {
  home,
  restaurants,
  supermarkets,
  shopping,
  payments,
  promotions,

  utilGetTabIndexFromBusinessType: (id?: string): number => typeOf(id).tab,
  getColorFromBusinessId: (id?: string): string => typeOf(id).color,
  getIconFromBusinessId: (id?: string): IconGlyph => typeOf(id).icon,
  getBusinessTypeNameFromId(id?: string, { fromSearchBar = false } = {}): string {
    const { name, nameInSearchBar = name } = typeOf(id)
    return fromSearchBar ? nameInSearchBar : name
  },
  getBusinessIdFromColor: (color: string): string => idsByTabColor.get(color) ?? '',
}
