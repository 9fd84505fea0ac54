import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { MetadataApiVersion, UtilApiVersion, type EnumApisVersion } from '@/app/utils/calls/util_api_version'

/** What a catalogue needs to know of the cart. */
export interface Cart {
  readonly restored: Promise<void>
  readonly merchant?: { readonly id?: string }
  readonly cartItems: readonly unknown[]
  readonly apisVersion: EnumApisVersion
}

/**
 * The merchant in the generation of the backend that its catalogue is to be read from. A cart is ordered from one, so
 * what may join it must come from the same.
 */
export async function merchantForCart(merchant: MerchantModel, cart: Cart): Promise<MerchantModel> {
  await cart.restored
  const { id, settings } = merchant
  const isItsCart = cart.merchant?.id === undefined || cart.merchant.id === id
  const apiVersion = cart.cartItems.length > 0 && isItsCart ? cart.apisVersion : UtilApiVersion.versionOf(settings)
  return merchant.copyWith({ settings: settings?.copyWith({ metadata: new MetadataApiVersion({ apiVersion }) }) })
}
