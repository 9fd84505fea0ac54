import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'

interface BackButtonProps {
  /** That of the arrow. */
  size: number
  /** Where it leads, if not simply back. */
  onTap?: () => void
}

/** The arrow at the head of a page. */
export function BackButton({ size, onTap }: BackButtonProps) {
  const { close } = usePage()
  return (
    <button type="button" className="touch" aria-label={translate('back')} onClick={() => (onTap ?? close)()}>
      <Icon icon={AppIcons.arrowLeft} size={size} />
    </button>
  )
}
