/*
 * Finds the icon of a category by its exact mnemonic, and falls back to its business type when
 * there is none.
 */
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { CategoriasZuvi } from '@/zuvi_ds/icons/categorias_zuvi'
import type { IconGlyph } from '@/zuvi_ds/icons/icon'

/**
 * Unlike a plain object, a Map does not find inherited names such as "constructor".
 */
const categoryItemsMap = new Map<string, IconGlyph>(Object.entries(CategoriasZuvi))

/** The icon of a merchant category: its own, or that of its business type. */
export function utilGetCategoryItem(businessTypeId: string, mnemonic: string): IconGlyph {
  return categoryItemsMap.get(mnemonic) ?? getCategoryIconFromBusinessType(businessTypeId)
}

function getCategoryIconFromBusinessType(id: string): IconGlyph {
  const { home, supermarkets, shopping, payments, getIconFromBusinessId } = BusinessTypeConstanst
  // Other ids, promotions among them, get the fork and knife.
  return [home, supermarkets, shopping, payments].includes(id) ? getIconFromBusinessId(id) : AppIcons.forkKnife
}
