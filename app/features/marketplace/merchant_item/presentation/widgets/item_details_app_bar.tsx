import { translate } from '@/app/core/localization/translate'
import { TitleBar } from '@/app/features/marketplace/shared/presentation/widgets/header/title_bar'
import { ItemDetailsPageFromEnum } from '../../enums/item_details_page_from_enum'
import { currentLocationListener } from '../../utils/current_location_listener'
import styles from './item_details_app_bar.module.css'

/** Stays in sight: only its arrow leads back. */
export function ItemDetailsAppBar({ from }: { from: ItemDetailsPageFromEnum }) {
  const isFromLink = from === ItemDetailsPageFromEnum.deeplink
  return (
    <div className={styles.bar}>
      <TitleBar
        title={translate('item_details')}
        height={70}
        onBack={isFromLink ? currentLocationListener : undefined}
      />
    </div>
  )
}
