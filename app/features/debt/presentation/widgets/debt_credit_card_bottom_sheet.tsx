import { useState } from 'react'
import { injector } from '@/app/core/DI/service_locator'
import { translate } from '@/app/core/localization/translate'
import type { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'
import { CardListCubit } from '@/app/features/wallet/presentation/cubit/card_list_cubit'
import { SharedWalletCards } from '@/app/features/wallet/presentation/widgets/methods/shared_wallet_cards'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { showZuviBottomSheet } from '@/app/shared/presentation/widgets/sheets/zuvi_bottom_sheet'
import { utilGetSettingsMessage } from '@/app/utils/calls/util_settings_messages'
import exclamationError from '@/assets/images/exclamation_error.png'
import styles from './debt_credit_card_bottom_sheet.module.css'
import { DebtWarningWidget } from './debt_warning_widget'

interface DebtCreditCardOptions {
  title?: string
  /** Why another card is needed. */
  content?: string
  onPay: (card: CardResponseModel) => void
}

/** Lets the customer choose the card that pays a debt. */
export function showDebtCreditCardBottomSheet({ onPay, ...texts }: DebtCreditCardOptions): void {
  const title = translate('wallet_title')
  void injector.get(CardListCubit).getAllCardsKeepingSelected()
  showZuviBottomSheet(
    (close) => (
      <CreditCardSelector
        {...texts}
        onPay={(card) => {
          close()
          onPay(card)
        }}
      />
    ),
    { title },
  )
}

function CreditCardSelector({
  title = utilGetSettingsMessage('order_debt_change_method_title'),
  content,
  onPay,
}: DebtCreditCardOptions) {
  const [selected, setSelected] = useState<CardResponseModel>()
  const canPay = selected !== undefined && !selected.isCardExpired
  return (
    <div className={styles.sheet}>
      <div className={styles.choice}>
        {content && <img src={exclamationError} width={100} alt="" />}
        <h2 data-is-failure={content !== undefined}>{title}</h2>
        {content && <p>{content}</p>}
        <DebtWarningWidget isCaution>{utilGetSettingsMessage('debt_default_card_warning')}</DebtWarningWidget>
        <SharedWalletCards isCardSelected={({ id }) => id === selected?.id} onSelectCard={setSelected} />
      </div>
      <footer className={styles.foot}>
        <SharedAcceptBtn
          text={translate('step3_btn_pay')}
          isEnabled={canPay}
          color="#6a9eb8"
          textColor={canPay ? undefined : '#6a9eb8'}
          height={56}
          onTap={() => selected && onPay(selected)}
        />
      </footer>
    </div>
  )
}
