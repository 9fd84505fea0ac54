import { preferences } from '@/app/core/preferences/preferences'
import { EnumApisVersion } from '@/app/utils/calls/util_api_version'

/** Whether the customer may have their company pay. The newer backend knows no companies. */
export function canBePaidByCorporate(apisVersion: EnumApisVersion): boolean {
  return preferences.isCorporate && preferences.isMarketCorporate && apisVersion === EnumApisVersion.v2
}

/** Whether they have chosen so. */
export function isPaidByCorporate(apisVersion: EnumApisVersion): boolean {
  return preferences.marketSelectCorporate && canBePaidByCorporate(apisVersion)
}
