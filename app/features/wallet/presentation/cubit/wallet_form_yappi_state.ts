import { translate } from '@/app/core/localization/translate'
import { record } from '@/app/core/model/value'
import type { BankAccounts } from '@/app/features/profile/data/models/customer_user_model'
import { CardYappiRequestModel } from '../../data/models/card_yappi_request_model'
import { UtilsCardsValidate } from '../../utils/utils_cards_validate'

interface Form {
  accountName: string
  /** The name that stood there at first. It is good, whatever it holds. */
  givenName: string
  accountNumber: string
  /** Savings rather than checking. */
  isSavingAccount: boolean
  /** The account that is being edited. */
  saved?: BankAccounts
}

export class WalletFormYappiState extends record<Form>() {
  get errorName(): string | undefined {
    const isGiven = this.accountName.trim() !== '' && this.accountName === this.givenName
    return isGiven ? undefined : UtilsCardsValidate.validateCardName(this.accountName)
  }
  get errorCardNum(): string | undefined {
    return UtilsCardsValidate.validateCardNumBG(this.accountNumber)
  }

  get isButtonEnabled(): boolean {
    const { accountName, accountNumber, accountType } = this.request
    const hasChanged =
      accountName !== this.saved?.accountName ||
      accountNumber !== this.saved.accountNumber ||
      accountType !== this.saved.accountType
    return !this.errorName && !this.errorCardNum && hasChanged
  }

  get request(): CardYappiRequestModel {
    return new CardYappiRequestModel({
      accountName: this.accountName.trim(),
      accountNumber: this.accountNumber,
      accountType: translate(this.isSavingAccount ? 'saving_account' : 'corriente_account'),
    })
  }
}
