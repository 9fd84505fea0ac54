/*
 * Checks that a category's own icon wins over that of its business type. The name "constructor"
 * shows that inherited object properties are not taken for icons.
 */
import { expect, test } from 'vitest'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { utilGetCategoryItem } from './util_get_category_item'

const { promotions, shopping, supermarkets } = BusinessTypeConstanst

test.each([
  [shopping, 'farmacias', 'CategoriasZuvi', 59416],
  [supermarkets, 'Pizza', 'AppIcons', 60126],
  [promotions, 'constructor', 'AppIcons', 60070],
])('a category of %s called %s has its icon, or that of its business type', (id, mnemonic, font, codePoint) => {
  expect(utilGetCategoryItem(id, mnemonic)).toEqual({ font, codePoint })
})
