import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { translate } from '@/app/core/localization/translate'
import { utilOrderErrorMessage } from '@/app/shared/presentation/widgets/dialogs/util_order_error_message'
import { utilShowFlushBar } from '@/app/shared/presentation/widgets/notices/util_show_flush_bar'
import { DisableWidget } from '@/app/shared/presentation/widgets/wrappers/disable_widget'
import { AppSwitch } from '@/zuvi_ds/elements/switch/app_switch'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import type { CardResponseModel } from '../../../data/models/card_response_model'
import { EnumCardType } from '../../../enums/enum_card_type'
import type { EnumOpenWalletFrom } from '../../../enums/enum_open_wallet_from'
import { cardPictures } from '../../../utils/card_pictures'
import { UtilInputFormatters } from '../../../utils/util_input_formatters'
import { UtilsCardsValidate } from '../../../utils/utils_cards_validate'
import { WalletCubit } from '../../cubit/wallet_cubit'
import { WalletFormCubit } from '../../cubit/wallet_form_cubit'
import styles from './wallet_card_form.module.css'
import { WalletFormLayout } from './wallet_form_layout'
import { WalletTextField } from './wallet_text_field'

interface WalletCardFormProps {
  from: EnumOpenWalletFrom
  /** The card to edit. Without it the form adds one. */
  card?: CardResponseModel
  onAdded?: (card: CardResponseModel) => void
  close: () => void
}

const asDefault = translate('wallet_use_as_default')

/** Adds a card to the vault, or changes one. */
export function WalletCardForm(props: WalletCardFormProps) {
  return (
    <CubitProvider type={WalletFormCubit} start={(form) => props.card && form.setInitialCard(props.card)}>
      <Form {...props} />
    </CubitProvider>
  )
}

function Form({ from, card, onAdded, close }: WalletCardFormProps) {
  const form = useCubit(WalletFormCubit)
  const state = useCubitState(WalletFormCubit)
  const wallet = useCubit(WalletCubit)
  const { status } = useCubitState(WalletCubit)
  const { paymentCard, errorName, errorCardNum, errorDate, errorCCV } = state
  const { name, number, expiry, cvv, isDefaultCard } = paymentCard
  const isFixed = card && !card.isCardExpired

  const save = async () => {
    if (card) await wallet.updateCustomerVault(state.request, card.id, isDefaultCard)
    else await wallet.createCustomerVault(state.request)
    const outcome = wallet.state
    if (outcome.status === 'not_saved') return utilOrderErrorMessage({ body: translate('erro_add_card') })
    if (outcome.status === 'unknown') return utilOrderErrorMessage({ body: translate('add_card_unknown') })
    if (outcome.status === 'refused') return utilOrderErrorMessage({ body: translate('card_form_error_body') })
    if (outcome.status === 'deleted') {
      close()
      return utilOrderErrorMessage({ body: translate('wallet_card_gone') })
    }
    if (outcome.status !== 'saved') return
    close()
    if (!outcome.card) return
    onAdded?.(outcome.card)
    void utilShowFlushBar(AppIcons.checkCircle, translate('wallet_card_added'), { iconColor: 'var(--success)' })
  }
  return (
    <WalletFormLayout
      from={from}
      submitText={translate(card ? 'save' : 'form_card_btn')}
      isEnabled={state.isButtonEnabled}
      isLoading={status === 'loading'}
      isDone={status === 'saved'}
      onSubmit={save}
    >
      <WalletTextField
        label={translate('name_in_card')}
        hintText={translate('name_card_input')}
        value={name}
        error={errorName}
        maxLength={70}
        autoComplete="cc-name"
        onChanged={(text) => form.change({ name: text })}
      />
      <DisableWidget isDisabled={card !== undefined} fade>
        <WalletTextField
          label={translate('num_card')}
          hintText="#### #### #### ####"
          value={card ? number : UtilInputFormatters.cardNumber(number)}
          error={errorCardNum}
          suffix={<CardIcon type={state.type} />}
          inputMode="numeric"
          autoComplete="cc-number"
          format={UtilInputFormatters.cardNumber}
          onChanged={(text) => form.change({ number: UtilsCardsValidate.getCleanedNumber(text) })}
        />
      </DisableWidget>
      <DisableWidget isDisabled={isFixed === true} fade>
        <div className={styles.pair}>
          <WalletTextField
            label={translate('expiration_date')}
            hintText={translate('hintext_year')}
            value={expiry}
            error={errorDate}
            showsErrorAtOnce={card !== undefined || expiry.length === 5}
            inputMode="numeric"
            autoComplete="cc-exp"
            format={UtilInputFormatters.expiryDate}
            onChanged={(text) => form.change({ expiry: text })}
          />
          <WalletTextField
            label="CVV"
            hintText="###"
            value={cvv}
            error={errorCCV}
            inputMode="numeric"
            autoComplete="cc-csc"
            format={(text) => UtilInputFormatters.digits(text, 3)}
            onChanged={(text) => form.change({ cvv: text })}
          />
        </div>
      </DisableWidget>
      {card && (
        <DisableWidget isDisabled={card.defaultCard} fade>
          <div className={styles.default}>
            {asDefault}
            <AppSwitch
              label={asDefault}
              value={isDefaultCard}
              activeColor="#16fbae"
              onChanged={(isOn) => form.change({ isDefaultCard: isOn })}
            />
          </div>
        </DisableWidget>
      )}
    </WalletFormLayout>
  )
}

/** The sign of a brand that the app knows. */
function CardIcon({ type }: { type: EnumCardType }) {
  if (type !== EnumCardType.master && type !== EnumCardType.visa) return null
  return <img src={cardPictures[type]} width={40} alt={type} />
}
