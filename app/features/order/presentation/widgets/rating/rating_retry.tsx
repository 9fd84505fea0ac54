import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import type { OrderModel } from '../../../data/models/order_model'
import { RatingCubit } from '../../cubit/rating_cubit'
import styles from './rating_retry.module.css'
import { RatingStars } from './rating_stars'

/** The question can't be asked yet. */
export function RatingRetry({ order, color }: { order: OrderModel; color: string }) {
  const rating = useCubit(RatingCubit)
  const isLoading = useCubitState(RatingCubit, ({ step }) => step === 'loading')
  return (
    <div className={styles.retry}>
      <p>{translate('rating_not_available')}</p>
      <button
        className="way_out"
        style={{ color }}
        disabled={isLoading}
        onClick={() => void rating.getDataRatingAndGetFeedback(order)}
      >
        {isLoading ? <Spinner size={20} stroke={3.5} color={color} /> : translate('rating_refresh')}
      </button>
      <RatingStars stars={0} color={color} />
    </div>
  )
}
