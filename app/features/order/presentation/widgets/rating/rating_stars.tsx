import { translate } from '@/app/core/localization/translate'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import star from '@/assets/images/fill.png'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import styles from './rating_stars.module.css'

/** What each number of stars means. */
export const namesOfStars = [
  translate('rating_name_appalling'),
  translate('rating_name_bad'),
  translate('rating_name_regular'),
  translate('rating_name_good'),
  translate('rating_name_cool'),
]

interface RatingStarsProps {
  stars: number
  color: string
  /** Without it they are only drawn. */
  onChanged?: (stars: number) => void
}

/** Five stars to choose from. The first one also takes the choice back. */
export function RatingStars({ stars, color, onChanged }: RatingStarsProps) {
  const choose = (chosen: number) => {
    closeKeyboard()
    onChanged?.(chosen === 1 && stars === 1 ? 0 : chosen)
  }
  return (
    <div inert={!onChanged}>
      <p className={styles.name}>{namesOfStars[stars - 1]}</p>
      <div className={styles.stars}>
        {namesOfStars.map((name, index) => (
          <button key={name} aria-label={name} aria-pressed={index + 1 === stars} onClick={() => choose(index + 1)}>
            <TintedImage src={star} color={index < stars ? color : 'var(--ink-gone)'} width={60} height={60} />
          </button>
        ))}
      </div>
    </div>
  )
}
