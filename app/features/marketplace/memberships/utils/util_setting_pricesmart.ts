import { injector } from '@/app/core/DI/service_locator'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import type { MessagePricesmart } from '../data/models/pricesmart_settings_model'

/** What the backend words for members of the club. */
export function utilSettingPricemast(key: string): MessagePricesmart | undefined {
  const { pricesmartSettings } = injector.get(GlobalSettingsCubit).state
  return pricesmartSettings?.messages?.find((message) => message.key === key)
}
