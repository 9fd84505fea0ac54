import type { MerchantItemModel } from '@/app/features/marketplace/merchant_item/data/models/merchant_item_model'
import type { DayModelEnum, ItemCatalog } from '@/app/features/marketplace/merchants/data/models/item_catalog'
import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { minuteOfDay } from './util_merchant_timing'
import { weekDayOf } from './week_days_abbreviation'

/** The next slot that has not begun. Of a later day it is the first listed. */
export function utilGetNextCatalog(catalog?: ItemCatalog): DayModelEnum | undefined {
  const now = new Date()
  for (let days = 0; days < 7; days++) {
    const day = weekDayOf(new Date(now.getFullYear(), now.getMonth(), now.getDate() + days))
    const next = catalog?.schedule.find((slot) => slot.day === day && (days > 0 || minuteOfDay(now) < slot.startTime))
    if (next) return next
  }
  return undefined
}

/** The item that a merchant was found with. It is on sale when the merchant's catalogue is. */
export function itemFoundWith(merchant: MerchantModel): MerchantItemModel | undefined {
  const { merchantItemModel: item, nextAvalibleCatalog, catalogs } = merchant
  return nextAvalibleCatalog ? item?.copyWith({ isCatalogInSchedule: false, catalogSchedule: catalogs }) : item
}

/** Tells when merchants whose catalogue is not on sale now will offer it again. */
export function utilGetMerchantsWithNextCatlogsAvailable(merchants: readonly MerchantModel[]): MerchantModel[] {
  return merchants.map((merchant) => {
    const next = merchant.isInTimeCatalog === false ? utilGetNextCatalog(merchant.catalogs) : undefined
    return next ? merchant.copyWith({ nextAvalibleCatalog: next }) : merchant
  })
}
