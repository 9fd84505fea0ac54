import { useState } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { device } from '@/app/core/device/device'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { URLShortenerCubit } from '../cubit/url_shortener_cubit'
import styles from './shared_share_widget.module.css'

interface SharedShareWidgetProps {
  color: string
  /** The link to share. */
  url: string
  /** The text to share around the link's short form. */
  buildMessage: (shortUrl: string) => string
  /** The diameter. */
  size: number
}

/** Offers a link to the other apps of the phone. */
export function SharedShareWidget(props: SharedShareWidgetProps) {
  return (
    <CubitProvider type={URLShortenerCubit}>
      <ShareButton {...props} />
    </CubitProvider>
  )
}

function ShareButton({ color, url, buildMessage, size }: SharedShareWidgetProps) {
  const shortener = useCubit(URLShortenerCubit)
  const page = usePage()
  const [isLoading, setIsLoading] = useState(false)
  const share = async () => {
    setIsLoading(true)
    await shortener.getURLShortened(url)
    const { shortUrl } = shortener.state
    if (page.isHere && shortUrl !== undefined) await device.sharing.share(buildMessage(shortUrl))
    else if (page.isHere) utilOrderErrorMessage()
    setIsLoading(false)
  }
  return (
    <button
      className={`filled ${styles.button}`}
      style={{ width: size, height: size }}
      aria-label={translate('share')}
      onClick={() => void (isLoading || share())}
    >
      {isLoading ? (
        <Spinner size={size - (2 * size) / 3.75} stroke={1.5} color={color} />
      ) : (
        <Icon icon={AppIcons.share} size={20} color={color} />
      )}
    </button>
  )
}
