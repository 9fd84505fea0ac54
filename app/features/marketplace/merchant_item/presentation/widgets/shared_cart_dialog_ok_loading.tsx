import { useState } from 'react'
import { useCubit, useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { LoadingBtnCubit } from '@/app/shared/presentation/cubit/loading_btn_cubit'
import { SharedErrorModalWithLoadableButton } from '@/app/shared/presentation/widgets/dialogs/shared_error_modal_with_loadable_button'
import { wait } from '@/app/utils/time/wait'
import error from '@/assets/images/exclamation_error.png'

interface SharedCartDialogOkLoadingProps {
  /** The one whose cart would be lost. */
  merchantName: string
  close: () => void
  onReplace: () => void
}

/** Asks before the cart of another merchant is given up. */
export function SharedCartDialogOkLoading({ merchantName, close, onReplace }: SharedCartDialogOkLoadingProps) {
  const loadingBtn = useCubit(LoadingBtnCubit)
  const [isAccepted, setIsAccepted] = useState(false)
  const executeOnPressed = async () => {
    await wait(300)
    // The page below can only be left once nothing lies on it.
    close()
    onReplace()
  }
  useCubitListener(LoadingBtnCubit, (state) => {
    if (isAccepted && state === 'done') void executeOnPressed()
  })
  const accept = () => {
    setIsAccepted(true)
    void loadingBtn.executeLoading()
  }
  return (
    <SharedErrorModalWithLoadableButton
      image={error}
      title={translate('item_details_already_hace_a_cart')}
      richBody={
        <>
          {translate('item_details_replace_cart')} <b>{merchantName}</b>
          {translate('item_details_replace_cart_pt2')}
        </>
      }
      btnName={translate('item_details_clear_cart_button')}
      onPressed={accept}
      secondBtnKey={isAccepted ? 'route_delete_point_cancel' : 'item_details_clear_cart_cancel_button'}
      onPressedSecondBtn={() => !isAccepted && close()}
    />
  )
}
