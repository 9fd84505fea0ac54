import { expect, test } from 'vitest'
import { MerchantPairCategoryItems } from '../../data/models/merchant_pair_category_items'
import { MerchantDetailSearchCubit } from './merchant_detail_search_cubit'

const item = (name: string, description = '') => ({
  _id: name,
  corporate_id: 'c',
  parent_item: name,
  price: 1,
  enabled: true,
  name,
  description,
})
const part = (name: string, ...products: object[]) => ({ _id: name, name, corporate: 'c', parent_id: 'p', products })
const category = (name: string, products: object[], ...subcategories: object[]) =>
  MerchantPairCategoryItems.fromJson({ _id: name, name, products, subcategories })

const lime = item('LIMÓN')
const catalogue = [
  category('Frutas', [lime, item('Piña')], part('Cítricos', lime, item('Naranja'))),
  category('Bebidas', [item('Limonada', 'Con menta'), item('Agua')], part('Jugos', item('Jugo de piña'))),
  category('Dulces', [item('Pie', 'De limón'), item('Flan')]),
]
const namesOf = (entries: readonly { name: string }[]) => entries.map(({ name }) => name).join(', ')

function result({ state }: MerchantDetailSearchCubit) {
  const { products, categories, subCategories } = state
  return [namesOf(products), namesOf(categories), namesOf(subCategories)]
}

test('a word finds items by name and description, then all that lies beside them', () => {
  const cubit = new MerchantDetailSearchCubit(catalogue)
  cubit.search(' Limon ')
  expect(result(cubit)).toEqual([
    'LIMÓN, Limonada, Pie, Agua, Flan, Piña, Jugo de piña, Naranja',
    'Bebidas, Dulces, Frutas',
    'Cítricos',
  ])
  for (const [typed, query] of [
    ['l', ''],
    ['tornillo', 'tornillo'],
  ] as const) {
    cubit.search(typed)
    expect([cubit.state.query, ...result(cubit)]).toEqual([query, '', '', ''])
  }
})

test('picked categories narrow the search until the field is emptied', () => {
  const cubit = new MerchantDetailSearchCubit(catalogue)
  cubit.addFilter('l', { categoryId: 'Frutas' })
  expect(result(cubit)).toEqual(['LIMÓN', 'Frutas', ''])
  cubit.addFilter('n', { subCategoryId: 'Jugos' })
  expect(result(cubit)).toEqual(['LIMÓN, Piña, Naranja, Jugo de piña', 'Bebidas, Frutas', 'Jugos'])
  cubit.addFilter('Flan', { subCategoryId: 'Jugos' })
  expect(result(cubit)).toEqual(['', 'Dulces, Frutas', ''])
  cubit.search('')
  cubit.search('flan')
  expect(result(cubit)).toEqual(['Flan, Pie', 'Dulces', ''])
})

test('no more than five categories are offered, the first by name', () => {
  const cubit = new MerchantDetailSearchCubit(
    ['f', 'e', 'd', 'c', 'b', 'a'].map((name) => category(`${name} pan`, [item(name)])),
  )
  cubit.search('pan')
  expect(result(cubit)).toEqual(['a, b, c, d, e', 'a pan, b pan, c pan, d pan, e pan', ''])
})
