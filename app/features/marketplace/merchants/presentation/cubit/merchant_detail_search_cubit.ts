import { Cubit } from '@/app/core/cubit/cubit'
import type { MerchantItemModel } from '@/app/features/marketplace/merchant_item/data/models/merchant_item_model'
import type {
  MerchantPairCategoryItems,
  MerchatSubCategory,
} from '@/app/features/marketplace/merchant_item/data/models/merchant_pair_category_items'
import { orderBy } from '@/app/utils/merchants/order_by'
import { MerchantDetailsValidators } from '../../utils/merchant_details_validators'
import {
  MerchantDetailSearchStateInitial,
  MerchantDetailSearchStateLoading,
  MerchantDetailSearchStateNoItems,
  MerchantDetailSearchStateNoResult,
  type MerchantDetailSearchState,
} from './merchant_detail_search_state'

const {
  anyItemNameOrDescriptionMatchInput,
  itemNameOrDescriptionMatchInput,
  trimmedInputIsGreaterThanOne,
  wordsContainsQueryNoAccents,
} = MerchantDetailsValidators

const maxSections = 5

interface Section {
  readonly name: string
  readonly products: readonly MerchantItemModel[]
}

const productsOf = (sections: readonly Section[]) => sections.flatMap(({ products }) => products)
const partsOf = (categories: readonly MerchantPairCategoryItems[]) =>
  categories.flatMap(({ subcategories }) => subcategories)

/** Searches a catalogue that has loaded. Categories that match can be picked, to search only in them. */
export class MerchantDetailSearchCubit extends Cubit<MerchantDetailSearchState> {
  readonly subCategories: readonly MerchatSubCategory[]
  readonly products: readonly MerchantItemModel[]
  selectedCategories: readonly MerchantPairCategoryItems[] = []
  selectedSubCategories: readonly MerchatSubCategory[] = []

  constructor(readonly categories: readonly MerchantPairCategoryItems[]) {
    super(new MerchantDetailSearchStateInitial())
    this.subCategories = partsOf(categories)
    this.products = [...productsOf(categories), ...productsOf(this.subCategories)]
  }

  search(query: string): void {
    this.emit(new MerchantDetailSearchStateLoading())
    const { selectedCategories, selectedSubCategories } = this
    const isNarrowed = selectedCategories.length + selectedSubCategories.length > 0
    if (!query) return this.clearFilters()
    if (!trimmedInputIsGreaterThanOne(query) && !isNarrowed) return this.emit(new MerchantDetailSearchStateInitial())

    const foundParts = sectionsFor(query, this.subCategories).slice(0, maxSections)
    const foundCategories = sectionsFor(query, this.categories).toSorted(orderBy(({ name }) => name))
    const subCategories = [...foundParts, ...selectedSubCategories]
    const categories = [...foundCategories.slice(0, maxSections), ...this.#parentsOf(subCategories)]
    const products = (isNarrowed ? this.#productsOfSelection() : this.products).filter((item) =>
      itemNameOrDescriptionMatchInput(query, item),
    )
    // Whoever asks for a section by its name wants all of it.
    if (isNarrowed) products.push(...this.#selectedByName(query))
    else products.push(...productsOf(categories), ...productsOf(partsOf(categories)), ...productsOf(subCategories))

    if (!products.length && !isNarrowed) return this.emit(new MerchantDetailSearchStateNoItems(query))
    this.emit(
      new MerchantDetailSearchStateNoResult({
        query,
        products: unique(products, ({ id }) => id),
        categories: unique([...categories, ...selectedCategories], ({ categoryId }) => categoryId),
        subCategories: unique(subCategories, ({ id }) => id),
        selectedCategories,
        selectedSubCategories,
      }),
    )
  }

  /** Picks a category or a sub-category, or drops it again. */
  addFilter(query: string, { categoryId, subCategoryId }: { categoryId?: string; subCategoryId?: string }): void {
    const category = this.categories.find((category) => category.categoryId === categoryId)
    if (category) this.selectedCategories = toggled(this.selectedCategories, category)
    const subCategory = this.subCategories.find(({ id }) => id === subCategoryId)
    if (subCategory) this.selectedSubCategories = toggled(this.selectedSubCategories, subCategory)
    this.search(query)
  }

  clearFilters(): void {
    this.selectedCategories = []
    this.selectedSubCategories = []
    this.emit(new MerchantDetailSearchStateInitial())
  }

  #parentsOf(subCategories: readonly MerchatSubCategory[]): MerchantPairCategoryItems[] {
    return subCategories.map((part) => this.categories.find(({ subcategories }) => subcategories.includes(part))!)
  }

  /** Of a category with picked sub-categories, the others don't count. */
  #productsOfSelection(): MerchantItemModel[] {
    const { selectedCategories, selectedSubCategories } = this
    const whole = selectedCategories.filter(
      ({ subcategories }) => !subcategories.some((part) => selectedSubCategories.includes(part)),
    )
    return [selectedCategories, partsOf(whole), selectedSubCategories].flatMap(productsOf)
  }

  #selectedByName(query: string): MerchantItemModel[] {
    if (!trimmedInputIsGreaterThanOne(query)) return []
    const isNamed = ({ name }: Section) => wordsContainsQueryNoAccents(query, name)
    const categories = this.selectedCategories.filter(isNamed).toSorted(orderBy(({ name }) => name))
    return [categories, partsOf(categories), this.selectedSubCategories.filter(isNamed)].flatMap(productsOf)
  }
}

/** Those whose name matches, or something in them. */
function sectionsFor<S extends Section>(query: string, sections: readonly S[]): S[] {
  if (!trimmedInputIsGreaterThanOne(query)) return []
  return sections.filter(
    ({ name, products }) =>
      wordsContainsQueryNoAccents(query, name) || anyItemNameOrDescriptionMatchInput(query, products),
  )
}

function toggled<T>(entries: readonly T[], entry: T): readonly T[] {
  return entries.includes(entry) ? entries.filter((other) => other !== entry) : [...entries, entry]
}

/** Each entry once, where it first comes. */
function unique<T>(entries: readonly T[], idOf: (entry: T) => string): T[] {
  const seen = new Set<string>()
  return entries.filter((entry) => !seen.has(idOf(entry)) && seen.add(idOf(entry)))
}
