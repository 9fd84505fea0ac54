/*
 * Shows who pays for the errand and lets the customer hide their phone number.
 * ShippingAccountSuccess reads the payer through VehicletypeCubit, writes a new choice to the
 * preferences and then tells its parent through onChanged; it holds no copy of the choice itself.
 * SessionAccount draws the same tile from an answer fixed by its caller, with no way to change it.
 */
import { useState, type ReactNode } from 'react'
import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { preferences } from '@/app/core/preferences/preferences'
import { UserProfileCubit } from '@/app/features/profile/presentation/cubit/user_profile_cubit'
import { canCompanyPayErrand, isErrandPaidByCompany } from '@/app/features/wallet/utils/paid_by_company'
import { SharedTabsSwitchButtons, TabSelected } from '@/app/shared/presentation/widgets/tabs/shared_tabs_switch_buttons'
import { AppExpansionTile } from '@/zuvi_ds/elements/expansion_tile/app_expansion_tile'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import { VehicletypeCubit } from '../../cubit/vehicletype_cubit'
import { CheckRow } from './check_row'
import styles from './shipping_account_success.module.css'

/** Whether the customer or their company pays, and what the courier learns of the customer. */
export function ShippingAccountSuccess({ onChanged }: { onChanged: () => void }) {
  // Who can pay is known anew with every fare.
  const canCompanyPay = useCubitState(VehicletypeCubit, canCompanyPayErrand)
  // The selected tab follows this value, not the tap. It also decides whether the phone box is
  // shown, which is left out when the company pays.
  const isCorporate = useCubitState(VehicletypeCubit, isErrandPaidByCompany)
  // A tap on the tab that is already selected writes nothing and does not call onChanged.
  // Otherwise the preference is stored first, so that whatever onChanged sets off finds the new
  // payer; if storing fails, onChanged does not run.
  const change = async (toCorporate: boolean) => {
    if (toCorporate === isCorporate) return
    await preferences.set({ selectCorporate: toCorporate })
    onChanged()
  }
  return (
    <AccountTile>
      {canCompanyPay ? (
        <SharedTabsSwitchButtons
          leftLabel={translate('expansion_personal')}
          rightLabel={translate('expansion_corporate')}
          onTapLeft={() => void change(false)}
          onTapRight={() => void change(true)}
          selected={isCorporate ? TabSelected.right : TabSelected.left}
          selectedColor="var(--brand)"
        />
      ) : (
        <AccountKind isCorporate={false} />
      )}
      {!isCorporate && <HidePhone />}
    </AccountTile>
  )
}

/** The same once more, when it can no longer be changed. */
export function SessionAccount({ isCorporate }: { isCorporate: boolean }) {
  // The profile may not be there yet. React draws nothing for an undefined name, so the line then
  // holds just its translated beginning.
  const { user } = useCubitState(UserProfileCubit)
  return (
    <AccountTile padding="10px 24px 0">
      <p className={`one ${styles.name}`}>
        {translate('step3_session')} {user?.firstName} {user?.lastName}
      </p>
      <AccountKind isCorporate={isCorporate} />
    </AccountTile>
  )
}

const AccountTile = ({ children, padding = '10px 20px 0' }: { children: ReactNode; padding?: string }) => (
  <AppExpansionTile
    title={translate('account_and_privacy')}
    leading={<Icon icon={AppIcons.userCircle} size={26} color="var(--brand)" />}
    padding={padding}
    initiallyExpanded
  >
    <div className={styles.account}>{children}</div>
  </AppExpansionTile>
)

const AccountKind = ({ isCorporate }: { isCorporate: boolean }) => (
  <div className={styles.kind}>{translate(isCorporate ? 'expansion_corporate' : 'expansion_personal')}</div>
)

function HidePhone() {
  // The preference is read as the starting value only. Since the box is removed while the company
  // pays, it reads the preference afresh when the customer switches back to paying personally.
  const [isHidden, setIsHidden] = useState(preferences.hidePhone)
  // The box turns at once and the storing is not waited for. Both use the isHidden of the same
  // render, so what is shown and what is stored agree.
  const change = () => {
    setIsHidden(!isHidden)
    void preferences.set({ hidePhone: !isHidden })
  }
  return (
    <CheckRow role="checkbox" isChecked={isHidden} onTap={change}>
      {translate('expansion_hide_phone')}
    </CheckRow>
  )
}
