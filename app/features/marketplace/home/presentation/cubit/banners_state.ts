import type { Banners } from '@/app/features/marketplace/merchants/data/models/banners'

export class BannersStateInitial {}
export class BannersStateLoaded {
  /** At least one, in their order. */
  constructor(readonly banners: readonly Banners[]) {}
}
export class BannersStateError {}

export type BannersState = BannersStateInitial | BannersStateLoaded | BannersStateError
