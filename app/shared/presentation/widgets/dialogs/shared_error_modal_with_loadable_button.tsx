import { useEffect, useState, type ReactNode } from 'react'
import { useCubit, useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { translate, type TextKey } from '@/app/core/localization/translate'
import { LoadingBtnCubit, type LoadingBtnState } from '../../cubit/loading_btn_cubit'
import { SharedAcceptBtn } from '../buttons/shared_accept_btn'
import { SharedSheetCustomDialog } from './shared_sheet_custom_dialog'

interface SharedErrorModalWithLoadableButtonProps {
  title: string
  body?: string
  /** In place of the body. */
  richBody?: ReactNode
  image: string
  btnName: string
  onPressed: () => void
  /** Busy whatever the shared button says. */
  isLoading?: boolean
  secondBtnKey?: TextKey
  onPressedSecondBtn?: () => void
  /** In place of the second button. */
  widgetSecondBtn?: ReactNode
}

/** The message card whose main button follows `LoadingBtnCubit`: busy, then done for good. */
export function SharedErrorModalWithLoadableButton({
  btnName,
  richBody,
  onPressed,
  isLoading = false,
  secondBtnKey,
  onPressedSecondBtn,
  widgetSecondBtn,
  ...card
}: SharedErrorModalWithLoadableButtonProps) {
  const loadingBtn = useCubit(LoadingBtnCubit)
  const [look, setLook] = useState<LoadingBtnState>('ready')
  useCubitListener(LoadingBtnCubit, (state) => {
    if (state !== 'ready') setLook(state)
  })
  // What the last card left behind is over.
  useEffect(() => loadingBtn.setInitial(), [loadingBtn])

  const isBusy = isLoading || look === 'busy'
  return (
    <SharedSheetCustomDialog
      {...card}
      color="var(--error)"
      bodyWidget={richBody}
      sharedAcceptBtn={
        <SharedAcceptBtn
          text={btnName}
          color="var(--error)"
          disabledColor="var(--error)"
          height={56}
          isEnabled={!isBusy && look === 'ready'}
          isLoading={isBusy}
          showCheck={look === 'done'}
          onTap={onPressed}
        />
      }
      secondBtnName={secondBtnKey && translate(secondBtnKey)}
      onPressedSecondBtn={onPressedSecondBtn}
      widgetSecondBtn={widgetSecondBtn}
    />
  )
}
