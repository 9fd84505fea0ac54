import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { CartCubit } from '@/app/features/marketplace/cart/presentation/cubit/cart_cubit'
import type { CustomerUserModel } from '@/app/features/profile/data/models/customer_user_model'
import { CardListCubit } from '@/app/features/wallet/presentation/cubit/card_list_cubit'
import { canCompanyPayOrder } from '@/app/features/wallet/utils/paid_by_company'
import { utilGetZuviCashAndDebt } from '@/app/features/wallet/utils/util_get_zuvi_cash_and_debt'
import { SharedTabsSwitchButtons, TabSelected } from '@/app/shared/presentation/widgets/tabs/shared_tabs_switch_buttons'
import { AppExpansionTile } from '@/zuvi_ds/elements/expansion_tile/app_expansion_tile'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { MarketcheckoutfareCubit } from '../../cubit/marketcheckoutfare_cubit'
import { useIsPaidByCompany } from '../../cubit/use_is_paid_by_company'
import styles from './market_checkout_account.module.css'

/** Who orders, and whether they or their company pay. */
export function MarketCheckoutAccount({ user }: { user: CustomerUserModel }) {
  const { apisVersion } = useCubitState(CartCubit)
  // The backend says with every fare whom the company lets order.
  const canCompanyPay = useCubitState(MarketcheckoutfareCubit, () => canCompanyPayOrder(apisVersion))
  return (
    <AppExpansionTile
      title={translate('account_and_privacy')}
      leading={<Icon icon={AppIcons.userCircle} size={26} color="var(--biz)" />}
      initiallyExpanded
    >
      <div className={styles.account}>
        <p>{translate('market_checkout_log_as', { username: `${user.firstName} ${user.lastName}` })}</p>
        {canCompanyPay ? (
          <MarketCheckoutCoporateWidget />
        ) : (
          <div className={styles.personal}>{translate('expansion_personal')}</div>
        )}
      </div>
    </AppExpansionTile>
  )
}

function MarketCheckoutCoporateWidget() {
  const { apisVersion } = useCubitState(CartCubit)
  const cardList = useCubit(CardListCubit)
  const fare = useCubit(MarketcheckoutfareCubit)
  const isCorporate = useIsPaidByCompany()
  const change = (toCorporate: boolean) => {
    if (toCorporate === isCorporate) return
    cardList.initDefaultCard()
    void fare.changeCorporate(toCorporate)
    if (!toCorporate) utilGetZuviCashAndDebt(apisVersion)
  }
  return (
    <SharedTabsSwitchButtons
      leftLabel={translate('expansion_personal')}
      rightLabel={translate('expansion_corporate')}
      onTapLeft={() => change(false)}
      onTapRight={() => change(true)}
      selected={isCorporate ? TabSelected.right : TabSelected.left}
      selectedColor="var(--biz)"
    />
  )
}
