import { Cubit } from '@/app/core/cubit/cubit'
import { record } from '@/app/core/model/value'
import type { MerchantItemModel } from '@/app/features/marketplace/merchant_item/data/models/merchant_item_model'
import { orderBy } from '@/app/utils/lists/order_by'
import type { MerchantPairCategoryItems, MerchatSubCategory } from '../../data/models/merchant_pair_category_items'
import { MerchantDetailsValidators } from '../../utils/merchant_details_validators'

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

interface Selection {
  readonly selectedCategories: readonly MerchantPairCategoryItems[]
  readonly selectedSubCategories: readonly MerchatSubCategory[]
}

interface Found extends Selection {
  query: string
  products: readonly MerchantItemModel[]
  categories: readonly MerchantPairCategoryItems[]
  subCategories: readonly MerchatSubCategory[]
}

/** What was found, and what of it the customer has picked to narrow the search. Without a query, none has begun. */
export class MerchantDetailSearchState extends record<Found>() {
  get isNarrowed(): boolean {
    return isNarrowedBy(this)
  }
}

const nothing = new MerchantDetailSearchState({
  query: '',
  products: [],
  categories: [],
  subCategories: [],
  selectedCategories: [],
  selectedSubCategories: [],
})

/** Searches a catalogue that has loaded. Categories that match can be picked, to search only in them. */
export class MerchantDetailSearchCubit extends Cubit<MerchantDetailSearchState> {
  readonly subCategories: readonly MerchatSubCategory[]
  readonly products: readonly MerchantItemModel[]

  constructor(readonly categories: readonly MerchantPairCategoryItems[]) {
    super(nothing)
    this.subCategories = partsOf(categories)
    this.products = [...productsOf(categories), ...productsOf(this.subCategories)]
  }

  search(query: string, selection: Selection = this.state): void {
    const isNarrowed = isNarrowedBy(selection)
    if (!query || (!trimmedInputIsGreaterThanOne(query) && !isNarrowed)) return this.clearFilters()

    const { selectedCategories, selectedSubCategories } = selection
    const foundParts = sectionsFor(query, this.subCategories).slice(0, maxSections)
    const foundCategories = sectionsFor(query, this.categories).toSorted(orderBy(({ name }) => name))
    const subCategories = [...foundParts, ...selectedSubCategories]
    const categories = [...foundCategories.slice(0, maxSections), ...this.#parentsOf(subCategories)]
    const products = (isNarrowed ? productsOfSelection(selection) : this.products).filter((item) =>
      itemNameOrDescriptionMatchInput(query, item),
    )
    // Whoever asks for a section by its name wants all of it.
    if (isNarrowed) products.push(...selectedByName(query, selection))
    else products.push(...productsOf(categories), ...productsOf(partsOf(categories)), ...productsOf(subCategories))
    this.emit(
      new MerchantDetailSearchState({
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
    const { selectedCategories, selectedSubCategories } = this.state
    const category = this.categories.find((category) => category.categoryId === categoryId)
    const subCategory = this.subCategories.find(({ id }) => id === subCategoryId)
    this.search(query, {
      selectedCategories: toggled(selectedCategories, category),
      selectedSubCategories: toggled(selectedSubCategories, subCategory),
    })
  }

  clearFilters(): void {
    this.emit(nothing)
  }

  #parentsOf(subCategories: readonly MerchatSubCategory[]): MerchantPairCategoryItems[] {
    return subCategories.map((part) => this.categories.find(({ subcategories }) => subcategories.includes(part))!)
  }
}

function isNarrowedBy({ selectedCategories, selectedSubCategories }: Selection): boolean {
  return selectedCategories.length + selectedSubCategories.length > 0
}

/** Of a category with picked sub-categories, the others don't count. */
function productsOfSelection({ selectedCategories, selectedSubCategories }: Selection): MerchantItemModel[] {
  const whole = selectedCategories.filter(
    ({ subcategories }) => !subcategories.some((part) => selectedSubCategories.includes(part)),
  )
  return [selectedCategories, partsOf(whole), selectedSubCategories].flatMap(productsOf)
}

function selectedByName(query: string, selection: Selection): MerchantItemModel[] {
  if (!trimmedInputIsGreaterThanOne(query)) return []
  const isNamed = ({ name }: Section) => wordsContainsQueryNoAccents(query, name)
  const categories = selection.selectedCategories.filter(isNamed).toSorted(orderBy(({ name }) => name))
  return [categories, partsOf(categories), selection.selectedSubCategories.filter(isNamed)].flatMap(productsOf)
}

/** Those whose name matches, or something in them. */
function sectionsFor<S extends Section>(query: string, sections: readonly S[]): S[] {
  if (!trimmedInputIsGreaterThanOne(query)) return []
  return sections.filter(
    ({ name, products }) =>
      wordsContainsQueryNoAccents(query, name) || anyItemNameOrDescriptionMatchInput(query, products),
  )
}

function toggled<T>(entries: readonly T[], entry: T | undefined): readonly T[] {
  if (!entry) return entries
  return entries.includes(entry) ? entries.filter((other) => other !== entry) : [...entries, entry]
}

/** Each entry once, where it first comes. */
function unique<T>(entries: readonly T[], idOf: (entry: T) => string): T[] {
  const seen = new Set<string>()
  return entries.filter((entry) => !seen.has(idOf(entry)) && seen.add(idOf(entry)))
}
