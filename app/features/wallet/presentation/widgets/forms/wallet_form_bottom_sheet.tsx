import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import { showZuviBottomSheet } from '@/app/shared/presentation/widgets/sheets/zuvi_bottom_sheet'
import type { CardResponseModel } from '../../../data/models/card_response_model'
import { EnumOpenWalletFrom } from '../../../enums/enum_open_wallet_from'
import { EnumWalletBottomSheetAction } from '../../../enums/enum_wallet_bottom_sheet_action'
import { WalletCubit } from '../../cubit/wallet_cubit'
import { WalletYappiCubit } from '../../cubit/wallet_yappi_cubit'
import { WalletCardForm } from './wallet_card_form'
import { WalletCardYappiForm } from './wallet_card_yappi_form'

interface WalletFormOptions {
  /** The card to edit. */
  card?: CardResponseModel
  /** Hears of a new card once it can be chosen. */
  onAdded?: (card: CardResponseModel) => void
}

/** Opens the sheet in which a card, or the bank account of the customer's Yappy wallet, is added or edited. */
export function walletFormBottomSheet(
  from: EnumOpenWalletFrom,
  action: EnumWalletBottomSheetAction,
  { card, onAdded }: WalletFormOptions = {},
): void {
  const isEditing = action === EnumWalletBottomSheetAction.edit
  if (from === EnumOpenWalletFrom.yappi) {
    injector.get(WalletYappiCubit).emitInitial()
    const title = translate(isEditing ? 'edit_payment_yappi_card' : 'add_payment_yappi_card')
    return void showZuviBottomSheet((close) => <WalletCardYappiForm isEditing={isEditing} close={close} />, {
      title,
      resizeToAvoidBottomInset: true,
    })
  }
  injector.get(WalletCubit).emitInitial()
  showZuviBottomSheet((close) => <WalletCardForm from={from} card={card} onAdded={onAdded} close={close} />, {
    title: translate(isEditing ? 'edit_payment' : 'add_payment'),
    resizeToAvoidBottomInset: true,
  })
}
