import { usePage } from '@/app/core/routes/page'
import { SharedHeaderWhite } from '@/app/shared/presentation/widgets/header/shared_header'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import styles from './order_route_details_page.module.css'

/** All that the courier does at one door. */
export default function OrderRouteDetailsPage({
  title,
  subTitle,
  bodyText,
}: Record<'title' | 'subTitle' | 'bodyText', string>) {
  const { close } = usePage()
  return (
    <SharedInternetMessageProvider>
      <SharedHeaderWhite title={title} showBackArrow onBack={() => close()}>
        <article className={styles.door}>
          <h2>{subTitle}</h2>
          <p>{bodyText}</p>
        </article>
      </SharedHeaderWhite>
    </SharedInternetMessageProvider>
  )
}
