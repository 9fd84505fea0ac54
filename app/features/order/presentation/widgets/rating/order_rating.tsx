import { useEffect, useRef } from 'react'
import { useCubit, useCubitListener, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { useResumed } from '@/app/utils/hooks/use_resumed'
import type { OrderModel } from '../../../data/models/order_model'
import { getStarFromLoadingBar } from '../../../utils/rating_pictures'
import { OrderCubit } from '../../cubit/order_cubit'
import { OrderRatedCubit } from '../../cubit/order_rated_cubit'
import { RatingCubit } from '../../cubit/rating_cubit'
import styles from './order_rating.module.css'
import { rateOrderSheet } from './rating_sheet'
import { namesOfStars } from './rating_stars'

/** The picture beside the title of a delivered order: it shows the rating, or asks for it. */
export function OrderRating({ order }: { order: OrderModel }) {
  return (
    <CubitProvider type={RatingCubit} start={(rating) => rating.getDataRatingAndGetFeedback(order)}>
      <RatingPicture order={order} />
    </CubitProvider>
  )
}

function RatingPicture({ order }: { order: OrderModel }) {
  const rating = useCubit(RatingCubit)
  const { step, feedback } = useCubitState(RatingCubit)
  const openOrder = useCubit(OrderCubit)
  const page = usePage()
  // What has been chosen in an open sheet would be lost.
  useResumed(() => void (page.isHere && rating.getDataRatingAndGetFeedback(order)))
  // Its own sheet can send nothing without it, and it goes when the session ends.
  const closeSheet = useRef(() => {})
  useEffect(() => () => closeSheet.current(), [])
  useCubitListener(OrderRatedCubit, (id) => {
    if (id !== order.id) return
    // The tip is among the payments now.
    void openOrder.getOrder({ executeLoading: false })
    if (!rating.state.feedback) void rating.getDataRatingAndGetFeedback(order)
  })

  const stars = feedback?.rating ?? 0
  const picture = (
    <img
      key={stars}
      src={getStarFromLoadingBar(order, stars)}
      width={stars ? 40 : 70}
      alt={stars ? `${translate('rating_given')} ${namesOfStars[stars - 1]}` : translate('rating_order')}
    />
  )
  if (stars) return <span className={styles.rating}>{picture}</span>
  return (
    <button
      className={styles.rating}
      // Until it is known whether the order was rated, it can't be.
      disabled={step === 'loading'}
      onClick={() => (closeSheet.current = rateOrderSheet(order, rating))}
    >
      {picture}
    </button>
  )
}
