import { Suspense } from 'react'
import { lazyPage } from '@/app/core/routes/lazy_page'
import { useSignedIn } from '@/app/utils/hooks/use_signed_in'
import { homeStands } from '@/app/utils/time/home_stands'
import { LoadingOrders } from './loading_orders'

const OrderInProgressList = lazyPage(async () => {
  await homeStands
  return import('./order_in_progress_list')
})

/** Place for the orders of a customer who is signed in. They come when home stands. */
export function HomeOrders() {
  const isSignedIn = useSignedIn()
  return (
    isSignedIn && (
      <Suspense fallback={<LoadingOrders />}>
        <OrderInProgressList />
      </Suspense>
    )
  )
}
