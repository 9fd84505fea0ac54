import { useState } from 'react'
import { useCubit } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { askYesOrNo } from '@/app/shared/presentation/widgets/dialogs/shared_alert_dialog'
import { showMessageCard } from '@/app/shared/presentation/widgets/dialogs/show_message_card'
import { untilTold } from '@/app/shared/presentation/widgets/overlay/until_told'
import { Slidable } from '@/app/shared/presentation/widgets/slidable/slidable'
import { DeleteAction, EditAction } from '@/app/shared/presentation/widgets/slidable/slidable_actions'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import { sayAloud } from '@/app/utils/phone/say_aloud'
import questionRed from '@/assets/icons/question-red.png'
import warningError from '@/assets/icons/warning-error-m.png'
import exclamationAdd from '@/assets/images/exclamation_add.png'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { CardResponseModel } from '../../../data/models/card_response_model'
import { EnumOpenWalletFrom } from '../../../enums/enum_open_wallet_from'
import { EnumWalletBottomSheetAction } from '../../../enums/enum_wallet_bottom_sheet_action'
import { cardPictures } from '../../../utils/card_pictures'
import { WalletCubit } from '../../cubit/wallet_cubit'
import { walletFormBottomSheet } from '../forms/wallet_form_bottom_sheet'
import { explainWhyItStays } from './explain_why_it_stays'
import styles from './wallet_card_widget.module.css'
import { WalletContent } from './wallet_content'

/** A card that can be edited and deleted behind its face. */
export function WalletCardWidget({ card }: { card: CardResponseModel }) {
  const wallet = useCubit(WalletCubit)
  const [isGoing, setIsGoing] = useState(false)

  const edit = () => walletFormBottomSheet(EnumOpenWalletFrom.wallet, EnumWalletBottomSheetAction.edit, { card })
  const remove = async () => {
    if (card.defaultCard) return void tellOfDefaultCard()
    if (!(await askYesOrNo(questionRed, translate('delete_wallet_alert')))) return
    setIsGoing(true)
    await untilTold(async () => {
      await wallet.deleteVault(card)
      if (wallet.state.status === 'deleted') sayAloud(translate('wallet_card_deleted'))
      else explainWhyItStays(wallet.state)
    })
    setIsGoing(false)
  }
  const actions = (
    <>
      <EditAction of={card.shortName} onTap={edit} />
      <DeleteAction of={card.shortName} onTap={remove} />
    </>
  )
  return (
    <div className={styles.card}>
      <Slidable isRounded actions={actions}>
        <WalletContent
          picture={
            <span className={styles.picture}>
              <img src={cardPictures[card.type]} width={42} alt={card.creditCardBrand} />
              {card.isCardExpired && <img src={warningError} width={20} alt={translate('expired')} />}
            </span>
          }
          title={card.name}
          subtitle={card.shortName}
          borderColor={card.defaultCard && !card.isCardExpired ? '#16fbae' : undefined}
          isDefault={card.defaultCard}
          isExpired={card.isCardExpired}
          trailing={isGoing ? <Spinner /> : <Icon icon={AppIcons.arrowLeft} size={20} />}
        />
      </Slidable>
    </div>
  )
}

const tellOfDefaultCard = () =>
  showMessageCard({
    image: exclamationAdd,
    title: translate('wallet_not_default_title'),
    body: translate('wallet_not_default_text'),
    btnName: translate('ok'),
  })
