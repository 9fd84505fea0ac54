import { model } from '@/app/core/model/model'
import { readableOf } from '@/app/core/model/readers'
import { BusinessTypeModel } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import { CategoryModel } from '@/app/features/marketplace/merchants/data/models/category_model'

/** What a search can be narrowed down to. */
export class SearchModel extends model({
  businessTypes: ['business_types', readableOf(BusinessTypeModel)],
  categories: ['categories', readableOf(CategoryModel)],
}) {}
