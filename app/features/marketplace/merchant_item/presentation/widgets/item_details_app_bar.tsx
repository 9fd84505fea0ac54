import { translate } from '@/app/core/localization/translate'
import { ZuviRouter } from '@/app/core/routes/router'
import { TitleBar } from '@/app/features/marketplace/shared/presentation/widgets/header/title_bar'
import { ItemDetailsPageFromEnum } from '../../enums/item_details_page_from_enum'

export function ItemDetailsAppBar({ from }: { from: ItemDetailsPageFromEnum }) {
  return <TitleBar title={translate('item_details')} height={70} onBack={() => currentLocationListener(from)} />
}

/** From a link, the way back leads over the merchant to home. */
function currentLocationListener(from: ItemDetailsPageFromEnum): void {
  if (from === ItemDetailsPageFromEnum.other) return ZuviRouter.popOnly()
  ZuviRouter.popUntil('/home')
  void ZuviRouter.router.push('/merchant_details')
}
