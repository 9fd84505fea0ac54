import type { FeatureModel } from '@/app/features/marketplace/merchants/data/models/feature_model'

/** Nothing has been loaded yet, or it is being loaded. */
export class FeatureStateInitial {}
export class FeatureStateError {}
export class FeatureStateLoaded {
  constructor(readonly sections: readonly FeatureModel[]) {}
}

export type FeatureState = FeatureStateInitial | FeatureStateError | FeatureStateLoaded
