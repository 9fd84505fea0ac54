import { useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import { CancelOrderCubit } from '../../cubit/cancel_order_cubit'
import styles from './shared_cancel_order_dialog_yes_button.module.css'

/** The "yes" of the question whether to cancel. It turns while the order is being cancelled. */
export function SharedCancelOrderDialogYesButton({ onPressed }: { onPressed: () => void }) {
  const isWorking = useCubitState(CancelOrderCubit, (state) => state.isWorking)
  const name = translate('item_details_clear_cart_yes')
  return (
    <button className={styles.yes} aria-label={name} aria-busy={isWorking} disabled={isWorking} onClick={onPressed}>
      {isWorking ? <Spinner size={27} stroke={4} color="var(--brand-line)" /> : name}
    </button>
  )
}
