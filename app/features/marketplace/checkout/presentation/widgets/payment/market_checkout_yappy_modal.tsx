import { use, type CSSProperties } from 'react'
import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { TitleIdContext } from '@/app/core/routes/title_id'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import { SharedHtml } from '@/app/shared/presentation/widgets/text/shared_html'
import { utilGetYappySettingMsg } from '@/app/utils/calls/util_settings_messages'
import yappyLogo from '@/assets/icons/yappy_logo.png'
import { OrderCreationCubit } from '../../cubit/order_creation_cubit'
import { OrderCreationStateLoading } from '../../cubit/order_creation_state'
import { SharedZUVICupertinoModal } from '../zuvi_cupertino_modal'
import styles from './market_checkout_yappy_modal.module.css'

interface MarketCheckoutYappyModalProps {
  color: string
  onPay: () => void
  onCancel: () => void
}

/** Says what comes with a payment with Yappy, before there is an order. */
export function MarketCheckoutYappyModal({ color, onPay, onCancel }: MarketCheckoutYappyModalProps) {
  const isLoading = useCubitState(OrderCreationCubit, (state) => state instanceof OrderCreationStateLoading)
  return (
    <div className={styles.modal} style={{ '--biz': color } as CSSProperties}>
      <SharedZUVICupertinoModal
        content={<YappyModalContent />}
        mainButton={
          <button className={styles.pay} aria-busy={isLoading} onClick={onPay}>
            {isLoading ? <Spinner color={color} /> : translate('debt_pay_success_cont')}
          </button>
        }
        cancelButton={
          <button className={styles.cancel} onClick={onCancel}>
            {translate('btn_cancel_name')}
          </button>
        }
      />
    </div>
  )
}

function YappyModalContent() {
  const { yappySettings } = useCubitState(GlobalSettingsCubit)
  const account = useCubitState(UserProfileCubit, ({ bankAccount }) => bankAccount?.accountNumber)
  const message = account
    ? utilGetYappySettingMsg('yappy_important_modal_with_bank', yappySettings, {
        keyReplace: '{account}',
        replace: `<b>${account}</b>`,
      })
    : utilGetYappySettingMsg('yappy_important_modal_without_bank', yappySettings)
  return (
    <div className={styles.content}>
      <img src={yappyLogo} height={50} alt="Yappy" />
      <h1 id={use(TitleIdContext)}>{utilGetYappySettingMsg('yappy_important_modal', yappySettings)}</h1>
      <div className={styles.message} data-is-long={message.length > 500}>
        <SharedHtml html={message} />
      </div>
    </div>
  )
}
