import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import { translate } from '@/app/core/localization/translate'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import { utilShowFlushBar } from '@/app/shared/presentation/widgets/notices/util_show_flush_bar'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { EnumCardType } from '../../../enums/enum_card_type'
import { EnumOpenWalletFrom } from '../../../enums/enum_open_wallet_from'
import { cardPictures } from '../../../utils/card_pictures'
import { UtilInputFormatters } from '../../../utils/util_input_formatters'
import { UtilsCardsValidate } from '../../../utils/utils_cards_validate'
import { WalletFormYappiCubit } from '../../cubit/wallet_form_yappi_cubit'
import { WalletYappiCubit } from '../../cubit/wallet_yappi_cubit'
import styles from './wallet_card_yappi_form.module.css'
import { WalletFormLayout } from './wallet_form_layout'
import { WalletTextField } from './wallet_text_field'

/** Links the bank account of the customer's Yappy wallet, or changes it. */
export function WalletCardYappiForm({ isEditing, close }: { isEditing: boolean; close: () => void }) {
  const { user, bankAccount } = useCubitState(UserProfileCubit)
  const ownName = user ? `${user.firstName} ${user.lastName}` : ''
  const start = (form: WalletFormYappiCubit) => form.setInitialCard(ownName, isEditing ? bankAccount : undefined)
  return (
    <CubitProvider type={WalletFormYappiCubit} start={start}>
      <Form close={close} />
    </CubitProvider>
  )
}

function Form({ close }: { close: () => void }) {
  const form = useCubit(WalletFormYappiCubit)
  const state = useCubitState(WalletFormYappiCubit)
  const yappi = useCubit(WalletYappiCubit)
  const progress = useCubitState(WalletYappiCubit)
  const userProfile = useCubit(UserProfileCubit)
  const hasConnection = useCubitState(InternetCubit, (internet) => internet.hasConnection)
  const { accountName, accountNumber, isSavingAccount, saved } = state

  const save = async () => {
    if (saved) await yappi.updateCustomerVault(state.request, saved.id)
    else await yappi.createCustomerVault(state.request)
    if (yappi.state === 'failed' || yappi.state === 'refused') {
      const body = translate(yappi.state === 'refused' ? 'card_form_error_body_yappi' : 'erro_add_card')
      return utilOrderErrorMessage({ body, btnName: translate('keep_intent') })
    }
    close()
    if (yappi.state === 'loaded') void userProfile.userCheck()
    if (yappi.state === 'duplicated')
      void utilShowFlushBar(AppIcons.warning, translate('card_form_error_yappi_registered'), { padding: 8 })
  }
  return (
    <WalletFormLayout
      from={EnumOpenWalletFrom.yappi}
      submitText={translate(saved ? 'save' : 'debt_pay_success_cont')}
      isEnabled={state.isButtonEnabled && hasConnection}
      isLoading={progress === 'loading'}
      isDone={progress === 'loaded'}
      onSubmit={save}
    >
      <WalletTextField
        label={translate('yappi_card_name_user')}
        hintText={translate('yappi_card_placeholder')}
        value={accountName}
        error={state.errorName}
        maxLength={70}
        autoComplete="name"
        onChanged={(text) => form.change({ accountName: text })}
      />
      <WalletTextField
        label={translate('yappi_card_number_account')}
        hintText={translate('yappi_card_number_placeholder')}
        value={accountNumber}
        error={state.errorCardNum}
        maxLength={20}
        inputMode="numeric"
        format={(text) => UtilInputFormatters.digits(text, 20)}
        suffix={
          UtilsCardsValidate.isBankAccountOfYappy(accountNumber) && (
            <img src={cardPictures[EnumCardType.bg]} width={40} alt="Banco General" />
          )
        }
        onChanged={(text) => form.change({ accountNumber: text })}
      />
      <fieldset className={styles.kinds}>
        <legend>{translate('yappi_card_account_type')}</legend>
        {[true, false].map((isSaving) => (
          <label key={`${isSaving}`}>
            <input
              type="radio"
              name="account-type"
              checked={isSavingAccount === isSaving}
              onChange={() => form.change({ isSavingAccount: isSaving })}
            />
            {translate(isSaving ? 'yappi_card_savings_account' : 'yappi_card_corriente_account')}
          </label>
        ))}
      </fieldset>
    </WalletFormLayout>
  )
}
