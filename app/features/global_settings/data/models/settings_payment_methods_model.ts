import { model } from '@/app/core/model/model'
import { boolean } from '@/app/core/model/readers'
import { getEnumPaymentTypeFromJson } from '@/app/core/constanst/enum_payment_type'

/** Whether customers may pay in this way. */
export class SettingsPaymentMethodsModel extends model({
  name: ['name', getEnumPaymentTypeFromJson],
  enabled: ['enabled', boolean],
}) {}
