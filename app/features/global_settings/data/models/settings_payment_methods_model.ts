import { getEnumPaymentTypeFromJson } from '@/app/core/constanst/enum_payment_type'
import { model } from '@/app/core/model/model'
import { boolean } from '@/app/core/model/readers'

/** Whether customers may pay in this way. */
export class SettingsPaymentMethodsModel extends model({
  name: ['name', getEnumPaymentTypeFromJson],
  enabled: ['enabled', boolean],
}) {}
