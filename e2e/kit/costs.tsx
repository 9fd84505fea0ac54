import { useState } from 'react'
import { injector } from '@/app/core/DI/service_locator'
import { AppSettingsModel } from '@/app/features/global_settings/data/models/app_settings_model'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { fromDynamicToListOfChargeDetailModel } from '@/app/features/order/data/models/charge_detail_model'
import { getWarningByMerchant } from '@/app/shared/presentation/widgets/costs/amount_warnings'
import { OrderTotalDiscount } from '@/app/shared/presentation/widgets/costs/order_total_discount'
import { SharedFareWidget, SharedTotalWidget } from '@/app/shared/presentation/widgets/costs/shared_fare_widget'
import { V3DynamicCharges } from '@/app/shared/presentation/widgets/costs/v3_dynamic_charges'
import styles from '../kit.module.css'

const can_access = '*'
const charges = fromDynamicToListOfChargeDetailModel([
  { can_access, order: 9, title: 'Total', total: 27.86 },
  { can_access, order: 1, title: 'Subtotal', total: 22.4, original_amount: 25.5 },
  {
    can_access,
    order: 2,
    title: 'Costo de envío',
    total: 1.75,
    meta: { min_charges_length: 1 },
    charges: [
      { title: 'Tarifa base', value: 2.75 },
      { title: 'Descuento', value: 1, meta: { is_discount: true } },
    ],
  },
  {
    can_access,
    order: 3,
    title: 'Otros cargos',
    total: 1.95,
    meta: { category_type: 'secondary', show_sub_charges: true, show_sub_charges_min_length: 2 },
    charges: [
      { title: 'Empaque', value: 0.95 },
      { title: 'Servicio', value: 1 },
    ],
  },
  { can_access, order: 4, title: 'Impuestos', total: 1.76 },
])!

const businessType = '60083dca46a6e1d29a55f6ac'
const warning = { show: true, position: 'top icon down' }

export default function Costs() {
  useState(() =>
    Object.assign(injector.get(GlobalSettingsCubit).state, {
      appSettings: AppSettingsModel.fromJson({
        warning_messages: { marketplace_detail: { total_variable_message: { restaurant: warning } } },
      }),
    }),
  )
  return (
    <div className={styles.column}>
      <V3DynamicCharges charges={charges} />
      <OrderTotalDiscount color="#0066CC" totalDiscount={3.1} textKey="market_order_in_progress_total_discount" />
      <div>
        {getWarningByMerchant({ merchantId: businessType })}
        <SharedFareWidget title="Subtotal" amount={19} />
        <SharedFareWidget title="Ajuste" amount={-2.25} showInfoIcon onTap={() => {}} />
        <SharedFareWidget
          title="Tarifa por tiempo adicional"
          titleFirstLine="Tarifa por tiempo"
          titleSecondLine="adicional"
          amount="1.25"
        />
        <SharedFareWidget title="Propina" amount={2} greyTitle />
        {getWarningByMerchant({ merchantId: businessType, position: 'icon', total: 20 })}
        <SharedTotalWidget title="Total" total={20} />
      </div>
    </div>
  )
}
