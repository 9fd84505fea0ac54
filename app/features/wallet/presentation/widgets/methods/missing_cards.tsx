import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { FailurePanel } from '@/app/shared/presentation/widgets/panels/failure_panel'
import { CardListCubit } from '../../cubit/card_list_cubit'
import { SharedLoadingCards } from './shared_loading_cards'
import { WalletWarningMessage } from './wallet_warning_message'

interface MissingCardsProps {
  color: string
  onAddCard: () => void
}

/** Stands in the place of a list of cards, and says why there is none. */
export function MissingCards({ color, onAddCard }: MissingCardsProps) {
  const cardList = useCubit(CardListCubit)
  const { status } = useCubitState(CardListCubit)
  if (status === 'loading') return <SharedLoadingCards />
  if (status === 'failed')
    return <FailurePanel isImmediate color={color} onRetry={() => void cardList.getAllCardsKeepingSelected()} />
  return <WalletWarningMessage color={color} onAddCard={onAddCard} />
}
