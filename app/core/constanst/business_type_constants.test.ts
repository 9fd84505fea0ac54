import { expect, test } from 'vitest'
import { businessTypes } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import { HexColor } from '@/app/utils/text/hex_color'
import { BusinessTypeConstanst } from './business_type_constants'

const { home, restaurants, supermarkets, shopping, payments, promotions } = BusinessTypeConstanst

test.each([
  { id: home, tab: 0, color: '#415465', icon: 59775, name: 'Home' },
  { id: restaurants, tab: 1, color: '#0066CC', icon: 60070, name: 'Restaurantes' },
  { id: supermarkets, tab: 2, color: '#33CC99', icon: 60126, name: 'super y farmacias' },
  { id: shopping, tab: 3, color: '#00C2FF', icon: 59469, name: 'Compras' },
  { id: payments, tab: -1, color: '#7B77D9', icon: 59625, name: 'Pagos' },
  { id: promotions, tab: 0, color: '#0066CC', icon: 60193, name: 'Home' },
  { id: '', tab: -1, color: '#0066CC', icon: 59775, name: 'Home' },
  { id: home.toUpperCase(), tab: -1, color: '#0066CC', icon: 59775, name: 'Home' },
])('the business type $id is known as $name', ({ id, tab, color, icon, name }) => {
  expect(BusinessTypeConstanst.utilGetTabIndexFromBusinessType(id)).toBe(tab)
  expect(BusinessTypeConstanst.getColorFromBusinessId(id)).toBe(color)
  expect(BusinessTypeConstanst.getIconFromBusinessId(id).codePoint).toBe(icon)
  expect(BusinessTypeConstanst.getBusinessTypeNameFromId(id, { fromSearchBar: true })).toBe(name)
})

test('a tab is recognised by its colour, however that is written; promotions have no search of their own', () => {
  const ids = businessTypes.map(({ color = '' }) =>
    BusinessTypeConstanst.getBusinessIdFromColor(HexColor(color.toLowerCase())),
  )
  expect(ids).toEqual([home, restaurants, supermarkets, shopping, ''])
  expect(BusinessTypeConstanst.getBusinessIdFromColor('#415465')).toBe('')
})
