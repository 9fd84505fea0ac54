import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage, type Page } from '@/app/core/routes/page'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { EnumOpenWalletFrom } from '@/app/features/wallet/enums/enum_open_wallet_from'
import { EnumWalletBottomSheetAction } from '@/app/features/wallet/enums/enum_wallet_bottom_sheet_action'
import { walletFormBottomSheet } from '@/app/features/wallet/presentation/widgets/forms/wallet_form_bottom_sheet'
import { BtnYappyAssociate } from '@/app/shared/presentation/widgets/dialogs/btn_yappy_associate'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import { NoteBox } from '@/app/shared/presentation/widgets/notices/note_box'
import { SharedHtml } from '@/app/shared/presentation/widgets/text/shared_html'
import type { MessageKey } from '@/app/utils/calls/util_get_default_msg_key'
import { utilGetYappySettingMsg } from '@/app/utils/calls/util_settings_messages'
import { utilOpenWhatsappChat } from '@/app/utils/support/util_open_whatsapp_chat'
import { getMessageYappyOrder } from '@/app/utils/support/util_whatsapp_messages'
import type { MarketOrderModel } from '../../../data/models/market_order_model'
import { numberOfOrder } from '../../../utils/number_of_order'
import { isWorkingDaysOrderMarketplace } from '../../../utils/util_working_hours'

/** Where the money of a cancelled order goes, and, once it should be there, a way to ask for it. */
export function YappyWarningMarket({ order }: { order: MarketOrderModel }) {
  const { yappySettings } = useCubitState(GlobalSettingsCubit)
  const userProfile = useCubit(UserProfileCubit)
  const page = usePage()
  const account = useCubitState(UserProfileCubit, ({ bankAccount }) => bankAccount?.accountNumber)
  const textOf = (key: MessageKey) => utilGetYappySettingMsg(key, yappySettings)
  if (isWorkingDaysOrderMarketplace(order.timetable)) {
    return (
      <YappyWarningOrder
        buttonText={textOf('yappy_refund_button')}
        message={textOf('yappy_refund_message')}
        onTap={() => void utilOpenWhatsappChat(getMessageYappyOrder(numberOfOrder(order) ?? order.id))}
      />
    )
  }
  if (account) {
    const bold = { keyReplace: '{account}', replace: `<b>${account}</b>` }
    return (
      <NoteBox>
        <p>
          <SharedHtml html={utilGetYappySettingMsg('yappy_refund_account_cancelled', yappySettings, bold)} />
        </p>
      </NoteBox>
    )
  }
  return (
    <YappyWarningOrder
      buttonText={textOf('yappy_associate_account_button')}
      message={textOf('yappy_associate_account_message')}
      onTap={() => void addAccount(userProfile, page)}
    />
  )
}

/** The customer may have one since: then the notice says so, and there is nothing to add. */
async function addAccount(userProfile: UserProfileCubit, page: Page): Promise<void> {
  if (userProfile.state.status === 'loading') return
  await userProfile.userCheck()
  if (!page.isHere) return
  if (userProfile.state.status !== 'loaded') {
    utilOrderErrorMessage({ body: translate('trouble_loading') })
  } else if (!userProfile.bankAccount) {
    walletFormBottomSheet(EnumOpenWalletFrom.yappi, EnumWalletBottomSheetAction.create)
  }
}

interface YappyWarningOrderProps {
  message: string
  buttonText: string
  onTap: () => void
}

function YappyWarningOrder({ message, buttonText, onTap }: YappyWarningOrderProps) {
  return (
    <NoteBox onTap={onTap}>
      <span className="grow">{message}</span>
      {buttonText && <BtnYappyAssociate text={buttonText} />}
    </NoteBox>
  )
}
