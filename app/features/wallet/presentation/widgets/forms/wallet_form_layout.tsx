import type { ReactNode } from 'react'
import { SharedAcceptBtn } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import { untilTold } from '@/app/shared/presentation/widgets/overlay/until_told'
import { KeyboardDoneOption } from '@/app/shared/presentation/widgets/wrappers/keyboard_done_option'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import { EnumOpenWalletFrom } from '../../../enums/enum_open_wallet_from'
import styles from './wallet_form_layout.module.css'

interface WalletFormLayoutProps {
  from: EnumOpenWalletFrom
  submitText: string
  isEnabled: boolean
  isLoading: boolean
  isDone: boolean
  onSubmit: () => Promise<void>
  children: ReactNode
}

const colors = {
  [EnumOpenWalletFrom.wallet]: '#6a9eb8',
  [EnumOpenWalletFrom.marketplace]: '#6a9eb8',
  [EnumOpenWalletFrom.courier]: 'var(--brand)',
  [EnumOpenWalletFrom.yappi]: 'var(--brand-deep)',
}

/** The fields of a payment method, and the button that saves it. */
export function WalletFormLayout({ from, submitText, isLoading, isDone, onSubmit, ...form }: WalletFormLayoutProps) {
  const { isEnabled, children } = form
  const submit = () => {
    if (!isEnabled || isLoading) return
    closeKeyboard()
    void untilTold(onSubmit)
  }
  return (
    <SharedInternetMessageProvider>
      <KeyboardDoneOption textColor="#6a9eb8">
        <form
          className={styles.form}
          onSubmit={(event) => {
            event.preventDefault()
            submit()
          }}
        >
          {children}
          <div className={styles.submit}>
            <SharedAcceptBtn
              text={submitText}
              color={colors[from]}
              textColor={isEnabled ? undefined : colors[from]}
              isEnabled={isEnabled}
              isLoading={isLoading}
              showCheck={isDone}
            />
          </div>
        </form>
      </KeyboardDoneOption>
    </SharedInternetMessageProvider>
  )
}
