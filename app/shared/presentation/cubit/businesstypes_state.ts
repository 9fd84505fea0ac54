import type { BusinessTypeModel } from '@/app/features/marketplace/merchants/data/models/business_type_model'

export class BusinesstypesStateInitial {}
export class BusinesstypesStateLoading {}
export class BusinesstypesStateLoaded {
  constructor(readonly businessTypes: readonly BusinessTypeModel[]) {}
}

export type BusinesstypesState = BusinesstypesStateInitial | BusinesstypesStateLoading | BusinesstypesStateLoaded
