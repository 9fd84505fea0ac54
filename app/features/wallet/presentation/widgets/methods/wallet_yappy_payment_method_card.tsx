import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { WalletCheckIcon } from '@/app/shared/presentation/widgets/buttons/wallet_check_icon'
import payWithYappy from '@/assets/icons/pay_with_yappy.png'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { EnumPaymentMethodsToShow } from '../../../enums/enum_payment_methods_to_show'
import { CardListCubit } from '../../cubit/card_list_cubit'
import styles from './wallet_yappy_payment_method_card.module.css'
import { YappyHelp } from './yappy_help'

interface WalletYappyPaymentMethodCardProps {
  color: string
  isSelected: boolean
  paymentMethodsToShow: EnumPaymentMethodsToShow
}

const { creditGlobalYappyDisabled, creditDebtYappyDisabled, creditMerchantScheduleYappyDisabled } =
  EnumPaymentMethodsToShow

/** Yappy among the payment methods, or why it can't be chosen now. */
export function WalletYappyPaymentMethodCard({
  color,
  isSelected,
  paymentMethodsToShow,
}: WalletYappyPaymentMethodCardProps) {
  const cardList = useCubit(CardListCubit)
  const reason = reasons[paymentMethodsToShow]
  const isOffered = !reason && paymentMethodsToShow !== creditGlobalYappyDisabled
  if (paymentMethodsToShow === creditGlobalYappyDisabled) return null
  return (
    <div className={styles.card}>
      <button
        role="radio"
        aria-checked={isSelected && isOffered}
        className={styles.method}
        disabled={!isOffered}
        onClick={() => cardList.selectYappy()}
      >
        <img src={payWithYappy} width={200} height={48} alt="Yappy" />
        <WalletCheckIcon color={color} isSelected={isSelected && isOffered} />
      </button>
      {reason && (
        <p className={styles.reason}>
          <Icon icon={AppIcons.alert} size={20} />
          {reason}
        </p>
      )}
      {isSelected && isOffered && <YappyHelp />}
    </div>
  )
}

const reasons: Partial<Record<EnumPaymentMethodsToShow, string>> = {
  [creditDebtYappyDisabled]: translate('yappy_debt_empty_state'),
  [creditMerchantScheduleYappyDisabled]: translate('yappy_not_available_empty_state'),
}
