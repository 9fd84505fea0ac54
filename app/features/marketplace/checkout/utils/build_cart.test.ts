/*
 * Checks with strict equality what one cart line becomes for each backend version, so that a key
 * too many fails the test as surely as a wrong value.
 */
import { expect, test } from 'vitest'
import { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import { buildCartForMarketplaceFareAndOrderCreation } from './build_cart'

test('the cart names items and options as the version that it is sent to knows them', () => {
  const lines = [
    {
      description: '',
      quantity: 2,
      merchantItem: { id: 'own' },
      selectecAttachments: [
        { attachmentId: 'size', selectedItems: [{ id: 'big' }] },
        { attachmentId: 'sauce', selectedItems: [] },
      ],
    },
  ]
  const customizations = [
    { customization_id: 'size', options: [{ option_id: 'big' }] },
    { customization_id: 'sauce', options: [] },
  ]
  const build = buildCartForMarketplaceFareAndOrderCreation
  // The line has no parentItem, so v2 gets null and not the item's own id. Without notes the key
  // must be missing altogether.
  expect(build(false, EnumApisVersion.v2, lines)).toStrictEqual([{ item_id: null, quantity: 2, customizations }])
  expect(build(true, EnumApisVersion.v3, lines)).toStrictEqual([
    { item_id: 'own', quantity: 2, customizations, notes: '' },
  ])
})
