import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { businessTypes } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import {
  BusinesstypesStateInitial,
  BusinesstypesStateLoaded,
  BusinesstypesStateLoading,
  type BusinesstypesState,
} from './businesstypes_state'

/** The business types that the home page shows. */
export class BusinesstypesCubit extends Cubit<BusinesstypesState> {
  constructor() {
    super(new BusinesstypesStateInitial())
  }

  getBusinessTypes(): void {
    this.emit(new BusinesstypesStateLoading())
    this.emit(new BusinesstypesStateLoaded(businessTypes))
  }

  getNameBussines(id: string): string {
    return businessTypes.find((type) => type.id === id)?.name ?? ''
  }
}

injector.registerFactory(BusinesstypesCubit, () => new BusinesstypesCubit())
