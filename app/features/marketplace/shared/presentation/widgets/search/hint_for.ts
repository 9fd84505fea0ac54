import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { translate } from '@/app/core/localization/translate'

/** What the search fields of home and of the search page ask. */
export function hintFor(businessTypeId: string | undefined): string {
  const name = BusinessTypeConstanst.getBusinessTypeNameFromId(businessTypeId, { fromSearchBar: true }).toLowerCase()
  return name === 'home' ? translate('location_header_search_hint_text') : translate('search_in', { name })
}
