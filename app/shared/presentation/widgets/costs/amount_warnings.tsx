import type { CSSProperties, ReactNode } from 'react'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import type { General } from '@/app/features/global_settings/data/models/app_settings_model'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { NoteBox } from '../notices/note_box'
import { explainCost } from './explain_cost'
import { SharedTotalWidget } from './shared_fare_widget'

interface AmountWarning {
  /** Whether it stands on the page of an order, not in a checkout. */
  isDetail?: boolean
  /** Whether the order is from a merchant, not a courier's. */
  isMarket?: boolean
  /** The merchant's kind of business. */
  merchantId?: string
  /** Over the costs, below them, or as a sign beside the total, which then comes with it. */
  position?: 'top' | 'down' | 'icon'
  total?: number
  padding?: CSSProperties['padding']
}

/** That the total may still change, where the backend's configuration wants it said; else nothing. */
export function getWarningByMerchant({
  isDetail = true,
  isMarket = true,
  merchantId,
  position = 'top',
  total = 0,
  padding = '5px 0 15px',
}: AmountWarning): ReactNode {
  const item = isMarket ? warningOfMerchants(isDetail, merchantId) : warningOfCouriers(isDetail)
  if (!item?.show || !item.position?.includes(position)) return null
  const message = item.message ?? translate('order_total_may_vary')
  return (
    <div style={{ padding }}>
      {position === 'icon' ? (
        <SharedTotalWidget
          title={translate('step3_total')}
          total={total}
          onTap={() => explainCost(translate('step3_total'), message)}
        />
      ) : (
        <NoteBox size="small">{message}</NoteBox>
      )}
    </div>
  )
}

const warnings = () => injector.get(GlobalSettingsCubit).state.appSettings?.warningMessages

const entries = new Map<string | undefined, 'restaurant' | 'market' | 'shopping' | 'servicesPay'>([
  [BusinessTypeConstanst.restaurants, 'restaurant'],
  [BusinessTypeConstanst.supermarkets, 'market'],
  [BusinessTypeConstanst.shopping, 'shopping'],
  [BusinessTypeConstanst.payments, 'servicesPay'],
])

function warningOfMerchants(isDetail: boolean, businessType: string | undefined): General | undefined {
  const { marketplace, marketplaceDetail } = warnings() ?? {}
  const messages = (isDetail ? marketplaceDetail : marketplace)?.totalVariableMessage
  const entry = entries.get(businessType)
  return messages?.show === false || !entry ? undefined : messages?.[entry]
}

/** The switch of the checkout's warning also holds for the order's page. */
function warningOfCouriers(isDetail: boolean): General | undefined {
  const { courier, courierDetail } = warnings() ?? {}
  const ofCheckout = courier?.totalVariableMessage
  const messages = isDetail ? courierDetail?.totalVariableMessage : ofCheckout
  return messages?.show === false || ofCheckout?.show === false ? undefined : messages?.general
}
