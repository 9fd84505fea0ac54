import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { LottieAnimation } from '@/zuvi_ds/animations/lottie_animation'
import styles from './market_order_preparing_animation.module.css'

const { getColorFromBusinessId, restaurants, supermarkets } = BusinessTypeConstanst
const animations = new Map<string, () => Promise<{ default: object }>>([
  [getColorFromBusinessId(restaurants), () => import('@/assets/lottie/lottie_restaurant.json')],
  [getColorFromBusinessId(supermarkets), () => import('@/assets/lottie/lottie_supermarker.json')],
])
const ofShops = () => import('@/assets/lottie/lottie_shopping.json')

/** The merchant at work. The colour is that of the business. */
export function MarketOrderPreparingAnimation({ color }: { color: string }) {
  return (
    <div className={styles.place}>
      <LottieAnimation key={color} load={animations.get(color) ?? ofShops} height="100%" />
    </div>
  )
}
