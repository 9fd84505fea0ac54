import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import styles from './shared_initial_info.module.css'

interface SharedInitialInfoProps {
  title: string
  text?: string
  color: string
  spaceAbove?: number
  image?: string
}

/** Says why a list is empty. */
export function SharedInitialInfo({ title, text, color, spaceAbove, image }: SharedInitialInfoProps) {
  return (
    <div role="status" className={styles.info} style={{ paddingTop: spaceAbove }}>
      {image ? (
        <TintedImage src={image} color={color} width={57} height={61} />
      ) : (
        <Icon icon={AppIcons.mapPin} size={20} color={color} />
      )}
      <h2>{title}</h2>
      {text && <p>{text}</p>}
    </div>
  )
}
