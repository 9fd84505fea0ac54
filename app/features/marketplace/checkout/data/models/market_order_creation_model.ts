import type { EnumPaymentType } from '@/app/core/constanst/enum_payment_type'
import { record } from '@/app/core/model/value'
import type { CartItem } from '@/app/features/marketplace/cart/data/models/cart_item'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import type { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'
import type { MarketFareModel } from './market_fare_model'

/** What an order is made of. */
export class MarketOrderCreationModel extends record<{
  merchant: MerchantModel
  marketFare: MarketFareModel
  cartItems: readonly CartItem[]
  merchantNotes: string
  driverNotes: string
  paymentType: EnumPaymentType
  /** The one to charge. Yappy needs none. */
  card?: CardResponseModel
  /** Create it even though it looks like another that is in progress. */
  forceUpdate?: boolean
}>() {}
