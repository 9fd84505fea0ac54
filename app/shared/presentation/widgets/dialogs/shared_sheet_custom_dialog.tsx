import type { ReactNode } from 'react'
import question from '@/assets/icons/question.png'
import { SharedAcceptBtn } from '../buttons/shared_accept_btn'
import { MessageCard } from './message_card'
import { SecondButton } from './second_button'
import styles from './shared_sheet_custom_dialog.module.css'

export interface SharedSheetCustomDialogProps {
  title: string
  body?: string
  /** In place of the body. */
  bodyWidget?: ReactNode
  image?: string
  imageWidth?: number
  imageHeight?: number
  /** In place of the image. */
  imageWidget?: ReactNode
  btnName?: string
  onPressed?: () => void
  /** In place of the main button. */
  sharedAcceptBtn?: ReactNode
  /** The second button takes both its name and its action. */
  secondBtnName?: string
  onPressedSecondBtn?: () => void
  secondBtnFontWeight?: number
  /** In place of the second button. */
  widgetSecondBtn?: ReactNode
  /** That of the buttons. */
  color?: string
  height?: number
  titleFontSize?: number
  btnFontSize?: number
  spaceAfterTitle?: number
}

/** The app's message card. It does not close itself: its actions do. */
export function SharedSheetCustomDialog({
  body,
  bodyWidget = body,
  image = question,
  imageWidth = 100,
  imageHeight = 100,
  imageWidget = <img src={image} width={imageWidth} height={imageHeight} alt="" />,
  btnName = '',
  btnFontSize,
  onPressed,
  color = 'var(--notice)',
  sharedAcceptBtn = <SharedAcceptBtn text={btnName} color={color} fontSize={btnFontSize} onTap={onPressed} />,
  secondBtnName,
  onPressedSecondBtn,
  secondBtnFontWeight,
  widgetSecondBtn = secondBtnName && onPressedSecondBtn && (
    <SecondButton text={secondBtnName} color={color} fontWeight={secondBtnFontWeight} onTap={onPressedSecondBtn} />
  ),
  ...card
}: SharedSheetCustomDialogProps) {
  return (
    <MessageCard {...card} picture={imageWidget} body={bodyWidget}>
      {sharedAcceptBtn}
      <div className={styles.end}>{widgetSecondBtn}</div>
    </MessageCard>
  )
}
