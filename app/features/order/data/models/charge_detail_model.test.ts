/*
 * Checks which cost lines and charges are kept for customers, by reader, amount and the `meta`
 * flags, and what becomes of unreadable input.
 */
import { expect, test } from 'vitest'
import { fromDynamicToListOfChargeDetailModel, fromDynamicToListOfChargeModel } from './charge_detail_model'

/**
 * Shown as it stands, so each row below changes just what it is about.
 */
const line = { title: 'Envío', total: 2, can_access: ['customer'] }

test.for([
  ['for customers', {}, true],
  ['for all, told in one text', { can_access: '*' }, true],
  ['for couriers', { can_access: ['driver'] }, false],
  ['for nobody', { can_access: undefined }, false],
  ['of nothing', { total: '0.0' }, false],
  ['of nothing, to be shown all the same', { total: 0, meta: { show_if_zero: true } }, true],
  ['brought to nothing', { total: 0, original_amount: 5, meta: { show_if_zero_if_original_amount: true } }, true],
  ['always of nothing', { total: 0, original_amount: 0, meta: { show_if_zero_if_original_amount: true } }, false],
  ['that cannot be read', { title: 7 }, false],
] as const)('a cost line %s', ([, changes, isShown]) => {
  // The unchanged line follows the changed one, which proves that a line left out does not take
  // the rest of the list with it.
  const titles = fromDynamicToListOfChargeDetailModel([{ ...line, ...changes }, line])?.map(({ title }) => title)
  expect(titles).toEqual(isShown ? ['Envío', 'Envío'] : ['Envío'])
})

test('charges of nothing and hidden ones are left out', () => {
  // "Peaje" is a bare text instead of an object and is dropped as unreadable.
  const charges = [
    { title: 'Base', value: 3 },
    { title: 'Lluvia', value: '0.0' },
    { title: 'Propina', value: 0, meta: { show_if_zero: true } },
    { title: 'Interno', value: 3, meta: { visible: false } },
    'Peaje',
  ]
  expect(fromDynamicToListOfChargeModel(charges).map(({ title }) => title)).toEqual(['Base', 'Propina'])
  expect(fromDynamicToListOfChargeModel({})).toEqual([])
  // Unlike charges, cost lines tell a missing list from an empty one.
  expect(fromDynamicToListOfChargeDetailModel({})).toBeUndefined()
})
