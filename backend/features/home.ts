import { idOf } from '../random.ts'
import type { Request, Routes } from '../routes.ts'

const restaurants = '60083dca46a6e1d29a55f6ac'
const categoryNames = ['Hamburguesas', 'Pizza', 'Sushi', 'Comida panameña', 'Pollo', 'Postres', 'Saludable', 'Café']

export const home: Routes = {
  'GET /customer/merchant/v2/api/mobile/businessCategories': ({ where }: Request<never, { business_type: string }>) =>
    where.business_type === restaurants
      ? categoryNames.map((name) => ({ _id: idOf(`category ${name}`), business_type: restaurants, name }))
      : [],
}
