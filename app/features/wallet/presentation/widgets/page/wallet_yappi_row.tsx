import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import type { BankAccounts } from '@/app/features/profile/data/models/customer_user_model'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { BtnYappyAssociate } from '@/app/shared/presentation/widgets/dialogs/btn_yappy_associate'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import warning from '@/assets/icons/warning-outline.png'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { TintedImage } from '@/zuvi_ds/images/tinted_image'
import { EnumCardType } from '../../../enums/enum_card_type'
import { EnumOpenWalletFrom } from '../../../enums/enum_open_wallet_from'
import { EnumWalletBottomSheetAction } from '../../../enums/enum_wallet_bottom_sheet_action'
import { cardPictures } from '../../../utils/card_pictures'
import { maskedNumber } from '../../../utils/masked_number'
import { walletFormBottomSheet } from '../forms/wallet_form_bottom_sheet'
import { WalletPaymentMethodCard } from '../methods/wallet_payment_method_card'
import { WalletContent } from './wallet_content'
import styles from './wallet_yappi_row.module.css'

/** The bank account of the customer's Yappy wallet, or the offer to link one. */
export function WalletYappiRow() {
  const page = usePage()
  const userProfile = useCubit(UserProfileCubit)
  const { status, user, bankAccount } = useCubitState(UserProfileCubit)
  const isLoading = status === 'loading'

  /** The form begins with what the backend knows now. */
  const openForm = async () => {
    if (isLoading) return
    await userProfile.userCheck()
    if (userProfile.state.status !== 'loaded' || !page.isHere) return
    const { create, edit } = EnumWalletBottomSheetAction
    walletFormBottomSheet(EnumOpenWalletFrom.yappi, userProfile.bankAccount ? edit : create)
  }
  // There may be one.
  if (!user) return null
  return bankAccount ? (
    <WalletCardYappiWidget account={bankAccount} isLoading={isLoading} onTap={() => void openForm()} />
  ) : (
    <WalletYappiCard onTap={() => void openForm()} />
  )
}

interface WalletCardYappiWidgetProps {
  account: BankAccounts
  isLoading: boolean
  onTap: () => void
}

function WalletCardYappiWidget({ account, isLoading, onTap }: WalletCardYappiWidgetProps) {
  return (
    <WalletContent
      picture={<img src={cardPictures[EnumCardType.bg]} width={42} alt="Banco General" />}
      title={translate('wallet_bank_account')}
      subtitle={maskedNumber(account.accountNumber)}
      borderColor="var(--notice)"
      trailing={isLoading ? <Spinner /> : <Icon icon={AppIcons.arrowRight} size={20} />}
      onTap={onTap}
    />
  )
}

function WalletYappiCard({ onTap }: { onTap: () => void }) {
  return (
    <WalletPaymentMethodCard onClick={onTap}>
      <TintedImage src={warning} color="var(--notice)" width={28} height={28} />
      <span className={styles.offer}>
        {translate('wallet_associate_account')}
        <br />
        {translate('wallet_associate_account_yappy')}
      </span>
      <BtnYappyAssociate text={translate('wallet_associate_button')} />
    </WalletPaymentMethodCard>
  )
}
