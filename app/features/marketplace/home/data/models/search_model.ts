import { model } from '@/app/core/model/model'
import { listOf } from '@/app/core/model/readers'
import { BusinessTypeModel } from './business_type_model'
import { CategoryModel } from './category_model'

/** What a search can be narrowed down to. */
export class SearchModel extends model({
  businessTypes: ['business_types', listOf(BusinessTypeModel)],
  categories: ['categories', listOf(CategoryModel)],
}) {}
