import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import type { EnumCancelDebtFrom } from '@/app/features/debt/enums/enum_cancel_debt_from'
import { DisableWidget } from '@/app/shared/presentation/widgets/wrappers/disable_widget'
import cardWarning from '@/assets/icons/card_warning.png'
import { AppExpansionTile } from '@/zuvi_ds/elements/expansion_tile/app_expansion_tile'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { EnumOpenWalletFrom } from '../../../enums/enum_open_wallet_from'
import { EnumPaymentMethodsToShow } from '../../../enums/enum_payment_methods_to_show'
import { CardListCubit } from '../../cubit/card_list_cubit'
import { WalletListOfPaymentMethods } from './wallet_list_of_payment_methods'

export interface WalletArguments {
  /** That of what is chosen. */
  color: string
  openWalletFrom: EnumOpenWalletFrom
  /** Where customers come back to when they have paid what they owe. */
  cancelDebtFrom: EnumCancelDebtFrom
  paymentMethodsToShow: EnumPaymentMethodsToShow
}

/** The section of a page in which customers choose how they pay; `CardListCubit` knows what they have chosen. */
export function Wallet({ isDisabled, ...methods }: WalletArguments & { isDisabled: boolean }) {
  const isOffered = methods.paymentMethodsToShow !== EnumPaymentMethodsToShow.none
  const hasCards = useCubitState(
    CardListCubit,
    ({ status, cards = [] }) => status === 'loading' || (status === 'loaded' && cards.length > 0),
  )
  const sign =
    isOffered && hasCards ? (
      <Icon icon={AppIcons.creditCard} size={33} color={methods.color} />
    ) : (
      <img src={cardWarning} width={35} height={35} alt="" />
    )
  return (
    <DisableWidget isDisabled={isDisabled} fade>
      <AppExpansionTile title={translate('wallet_title')} leading={sign} initiallyExpanded>
        {isOffered && <WalletListOfPaymentMethods {...methods} />}
      </AppExpansionTile>
    </DisableWidget>
  )
}
