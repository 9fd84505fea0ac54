import { orderBy, type Order } from '@/app/utils/lists/order_by'
import type { EnumMerchantDetailsFilters } from '../data/models/merchant_details_filters'
import type { MerchantPairCategoryItems } from '../data/models/merchant_pair_category_items'

const reversed =
  <T>(order: Order<T>): Order<T> =>
  (a, b) =>
    order(b, a)

interface Priced {
  readonly isSale: boolean
  readonly price: number
  readonly salePrice: number
}

const byName = orderBy(({ name }: { readonly name: string }) => name.toLowerCase())
const byPrice = orderBy(({ isSale, salePrice, price }: Priced) => (isSale ? salePrice : price))
const byListPrice = orderBy(({ price }: Priced) => price)
const asTheyAre = () => 0

/** How products, sub-categories and the products of these are sorted. */
const orders = {
  alphabeticallyAZ: [byName, byName, byName],
  alphabeticallyZA: [reversed(byName), reversed(byName), reversed(byName)],
  priceHighToLow: [reversed(byPrice), asTheyAre, reversed(byListPrice)],
  priceLowToHigh: [byPrice, asTheyAre, byListPrice],
} as const

/** A sorted copy of a catalogue, whose categories keep their places. */
export function sortCatalogue(
  categories: readonly MerchantPairCategoryItems[],
  order: EnumMerchantDetailsFilters,
): readonly MerchantPairCategoryItems[] {
  const [ofProducts, ofSubcategories, ofTheirProducts] = orders[order]
  return categories.map((category, index) =>
    category.copyWith({
      order: index + 1,
      products: category.products.toSorted(ofProducts),
      subcategories: category.subcategories
        .toSorted(ofSubcategories)
        .map((subcategory) => subcategory.copyWith({ products: subcategory.products.toSorted(ofTheirProducts) })),
    }),
  )
}
