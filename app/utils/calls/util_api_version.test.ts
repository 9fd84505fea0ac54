import { expect, test } from 'vitest'
import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { EnumApisVersion, MetadataApiVersion, UtilApiVersion } from './util_api_version'

test('only what says so belongs to version 3 of the backend', () => {
  const versionOf = (json: object) => UtilApiVersion.versionOf({ metadata: MetadataApiVersion.fromJson(json) })
  expect(versionOf({ api_version: 'v3' })).toBe(EnumApisVersion.v3)
  for (const json of [{ api_version: 'V3' }, { api_version: 3 }, {}]) expect(versionOf(json)).toBe(EnumApisVersion.v2)
  expect(UtilApiVersion.endpointsOf(undefined).getMerchantUrl).toBe(AppEndpoints.getMerchant)
})
