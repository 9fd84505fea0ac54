import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import { getWarningByMerchant } from '@/app/shared/presentation/widgets/costs/amount_warnings'
import { explainCost } from '@/app/shared/presentation/widgets/costs/explain_cost'
import { OrderTotalDiscount } from '@/app/shared/presentation/widgets/costs/order_total_discount'
import { SharedFareWidget, SharedTotalWidget } from '@/app/shared/presentation/widgets/costs/shared_fare_widget'
import { V3DynamicCharges } from '@/app/shared/presentation/widgets/costs/v3_dynamic_charges'
import { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import { utilGetDynamicTexts } from '@/app/utils/calls/util_settings_messages'
import { sumOf } from '@/app/utils/text/money'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { MarketFareModel } from '../../../data/models/market_fare_model'
import styles from './market_checkout_costs_fare.module.css'

interface MarketCheckoutCostsFareProps {
  fare: MarketFareModel
  /** The order is to go elsewhere than when the page opened, which changes what bringing it costs. */
  isPlaceNew: boolean
}

/** What the order costs, line by line. */
export function MarketCheckoutCostsFare({ fare, isPlaceNew }: MarketCheckoutCostsFareProps) {
  const { merchant, color, apisVersion } = useCubitState(CartCubit)
  const warningAt = (position: 'top' | 'icon' | 'down') =>
    merchant?.settings?.driverOrderAdjustment
      ? getWarningByMerchant({ isDetail: false, merchantId: merchant.businessType, position, total: fare.total })
      : null
  return (
    <>
      {apisVersion === EnumApisVersion.v3 ? (
        <>
          <h2 className={styles.title}>
            <Icon icon={AppIcons.receipt} size={32} color={color} />
            {utilGetDynamicTexts('market_checkout_breakdown')}
          </h2>
          {warningAt('top')}
          <V3DynamicCharges charges={fare.charges ?? []} />
          <OrderTotalDiscount
            color={color}
            totalDiscount={fare.totalDiscount ?? 0}
            textKey="market_checkout_total_discount"
          />
        </>
      ) : (
        <>
          {warningAt('top')}
          <Costs fare={fare} isPlaceNew={isPlaceNew} />
          {warningAt('icon') ?? <SharedTotalWidget title={translate('market_checkout_total')} total={fare.total} />}
        </>
      )}
      {warningAt('down')}
    </>
  )
}

function Costs({ fare, isPlaceNew }: MarketCheckoutCostsFareProps) {
  const { packingCharges, servicesCharges } = fare
  const lines = [
    { title: translate('market_checkout_sub_total'), amount: fare.subtotal },
    {
      title: translate('market_checkout_delivery_cost'),
      amount: fare.deliveryCharges,
      icon: isPlaceNew ? AppIcons.mapPin : undefined,
    },
    {
      title: translate('market_checkout_other_charges'),
      amount: sumOf([packingCharges, servicesCharges]),
      explanation: translate('market_checkout_other_charges_text'),
    },
    {
      title: translate('market_checkout_taxes'),
      amount: fare.taxes,
      explanation: translate('market_checkout_taxes_text'),
    },
  ]
  return lines.map(({ title, amount, explanation, icon }) => (
    <SharedFareWidget
      key={title}
      title={title}
      amount={amount}
      showWhenZero
      showInfoIcon={explanation !== undefined}
      icon={icon}
      onTap={explanation ? () => explainCost(title, explanation) : undefined}
    />
  ))
}
