import { expect, test } from 'vitest'
import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import {
  buildCartForMarketplaceFareAndOrderCreation,
  EnumApisVersion,
  MetadataApiVersion,
  UtilApiVersion,
} from './util_api_version'

test('only what says so belongs to version 3 of the backend', () => {
  const versionOf = (json: object) => UtilApiVersion.versionOf({ metadata: MetadataApiVersion.fromJson(json) })
  expect(versionOf({ api_version: 'v3' })).toBe(EnumApisVersion.v3)
  for (const json of [{ api_version: 'V3' }, { api_version: 3 }, {}]) expect(versionOf(json)).toBe(EnumApisVersion.v2)
  expect(UtilApiVersion.endpointsOf(undefined).getMerchantUrl).toBe(AppEndpoints.getMerchant)
})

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
  expect(build(false, EnumApisVersion.v2, lines)).toStrictEqual([{ item_id: null, quantity: 2, customizations }])
  expect(build(true, EnumApisVersion.v3, lines)).toStrictEqual([
    { item_id: 'own', quantity: 2, customizations, notes: '' },
  ])
})
