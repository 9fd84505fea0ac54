import { lazyPage } from '@/app/core/routes/lazy_page'
import type { PageArguments, Route } from '@/app/core/routes/route'
import type { CartItem } from '@/app/features/marketplace/cart/data/models/cart_item'
import { ItemDetailsPageFromEnum } from './enums/item_details_page_from_enum'

const ItemDetailsPage = lazyPage(() => import('./presentation/pages/item_details_page'))
const ItemDescritionDetailPage = lazyPage(() => import('./presentation/pages/item_descrition_detail_page'))

declare module '@/app/core/routes/route' {
  interface PageExtras {
    /** With the line of the cart that is edited. */
    '/item_details': { enum: ItemDetailsPageFromEnum; item?: CartItem } | undefined
    '/item_details/description': { description: string }
  }
}

export const pages: readonly Route[] = [
  {
    path: '/item_details',
    build: ({ extra }: PageArguments<'/item_details'>) => (
      <ItemDetailsPage from={extra?.enum ?? ItemDetailsPageFromEnum.other} line={extra?.item} />
    ),
    children: [
      {
        path: 'description',
        build: ({ extra }: PageArguments<'/item_details/description'>) => (
          <ItemDescritionDetailPage description={extra.description} />
        ),
      },
    ],
  },
]
