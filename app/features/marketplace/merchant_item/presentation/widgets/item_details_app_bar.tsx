import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { ItemDetailsPageFromEnum } from '../../enums/item_details_page_from_enum'
import styles from './item_details_app_bar.module.css'

export function ItemDetailsAppBar({ from }: { from: ItemDetailsPageFromEnum }) {
  return (
    <header className={styles.bar}>
      <button className="touch" aria-label={translate('back')} onClick={() => currentLocationListener(from)}>
        <Icon icon={AppIcons.arrowLeft} size={24} />
      </button>
      <h1 className="title">{translate('item_details')}</h1>
    </header>
  )
}

/** From a link, the way back leads over the merchant to home. */
function currentLocationListener(from: ItemDetailsPageFromEnum): void {
  if (from === ItemDetailsPageFromEnum.other) return ZuviRouter.popOnly()
  ZuviRouter.popUntil('/home')
  void ZuviRouter.router.push('/merchant_details')
}
