import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'

/** The sign of a place: a small grey picture, or a pin. */
export function SharedIconLocation({ imagePath }: { imagePath?: string }) {
  if (imagePath) return <TintedImage src={imagePath} color="var(--ink-soft)" width={15} height={15} />
  return <Icon icon={AppIcons.mapPin} size={20} color="var(--ink-soft)" />
}
