import { SharedOptimizedImage } from '@/app/shared/presentation/widgets/images/shared_optimized_image'
import styles from './shared_item_thumbnail.module.css'

interface SharedItemThumbnailProps {
  url: string | undefined
  /** That of the badge. */
  color: string
  /** How many lie in the cart. */
  quantity: number
}

/** An item's picture, such as the rows of catalogues and carts show it. These draw only what is near the screen. */
export function SharedItemThumbnail({ url, color, quantity }: SharedItemThumbnailProps) {
  return (
    <span className={styles.thumbnail}>
      {url && (
        <SharedOptimizedImage
          url={url}
          width={100}
          height={100}
          fit="contain"
          loading="eager"
          circularProgressColor={color}
        />
      )}
      {quantity > 0 && (
        <span className={styles.count} style={{ backgroundColor: color }}>
          {quantity}x
        </span>
      )}
    </span>
  )
}
