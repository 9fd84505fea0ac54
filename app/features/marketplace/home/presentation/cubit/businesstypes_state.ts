import type { BusinessTypeModel } from '../../data/models/business_type_model'

export class BusinesstypesStateInitial {}
export class BusinesstypesStateLoading {}
export class BusinesstypesStateLoaded {
  constructor(readonly businessTypes: readonly BusinessTypeModel[]) {}
}

export type BusinesstypesState = BusinesstypesStateInitial | BusinesstypesStateLoading | BusinesstypesStateLoaded
