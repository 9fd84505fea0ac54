import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { translate } from '@/app/core/localization/translate'
import type { BusinessTypeModel } from '@/app/features/marketplace/merchants/data/models/business_type_model'

/** What screen readers call a home tab, whose own name only events read. */
export const tabNameOf = ({ id, name }: Pick<BusinessTypeModel, 'id' | 'name'>): string =>
  id === BusinessTypeConstanst.home ? translate('home_title') : name
