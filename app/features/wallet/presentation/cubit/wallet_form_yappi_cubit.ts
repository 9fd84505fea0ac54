import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import type { BankAccounts } from '@/app/features/profile/data/models/customer_user_model'
import { WalletFormYappiState } from './wallet_form_yappi_state'

/** The form of the bank account that a Yappy wallet draws on. */
export class WalletFormYappiCubit extends Cubit<WalletFormYappiState> {
  constructor() {
    super(new WalletFormYappiState({ accountName: '', givenName: '', accountNumber: '', isSavingAccount: true }))
  }

  /** Begins with the linked account, if there is one, or else with the customer's own name. */
  setInitialCard(ownName: string, saved?: BankAccounts): void {
    const { accountName = ownName, accountNumber = '', accountType = translate('saving_account') } = saved ?? {}
    const isSavingAccount = accountType === translate('saving_account')
    this.change({ accountName, givenName: accountName, accountNumber, isSavingAccount, saved })
  }

  /** Takes over what the customer has written or chosen. */
  change(fields: Partial<WalletFormYappiState>): void {
    this.emit(this.state.copyWith(fields))
  }
}

injector.registerFactory(WalletFormYappiCubit, () => new WalletFormYappiCubit())
