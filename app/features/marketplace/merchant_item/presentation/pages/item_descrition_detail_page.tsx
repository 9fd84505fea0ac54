import { translate } from '@/app/core/localization/translate'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import { PageHeader } from '@/app/shared/presentation/widgets/page_header/page_header'
import styles from './item_descrition_detail_page.module.css'

/** All that a merchant has to say about an item. */
export default function ItemDescritionDetailPage({ description }: { description: string }) {
  return (
    <SharedInternetMessageProvider>
      <PageHeader title={translate('merchant_details_item_description')} />
      <p className={styles.text}>{description}</p>
    </SharedInternetMessageProvider>
  )
}
