import { useState } from 'react'
import { SharedAcceptBtn, type SharedAcceptBtnProps } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'

interface SharedAcceptBtnLoadingProps extends Omit<SharedAcceptBtnProps, 'onTap' | 'isEnabled' | 'isLoading'> {
  onTap: () => Promise<void>
}

/** The main button, busy for as long as what it does takes. */
export function SharedAcceptBtnLoading({ onTap, color, ...looks }: SharedAcceptBtnLoadingProps) {
  const [isLoading, setIsLoading] = useState(false)
  const run = async () => {
    setIsLoading(true)
    await onTap().finally(() => setIsLoading(false))
  }
  return (
    <SharedAcceptBtn
      {...looks}
      color={color}
      disabledColor={color}
      isEnabled={!isLoading}
      isLoading={isLoading}
      onTap={() => void run()}
    />
  )
}
