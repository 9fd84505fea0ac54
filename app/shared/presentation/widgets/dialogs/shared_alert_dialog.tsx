import { use, type ReactNode } from 'react'
import { translate } from '@/app/core/localization/translate'
import type { Close } from '@/app/core/routes/page_stack'
import { TitleIdContext } from '@/app/core/routes/title_id'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import { ClosesOnBack } from '../overlay/util_show_overlay_dialog'
import styles from './shared_alert_dialog.module.css'

interface AlertDialogProps {
  /** The question. */
  text: string
  image: string
  imageHeight?: number
  /** What to know before answering. */
  note?: ReactNode
  okText: string
  onOk: () => void
  secondText?: string
  onSecond?: () => void
  /** In place of the second button. */
  child?: ReactNode
  topPadding?: number
  spaceBetweenImageAndContent?: number
  contentPadding?: number
  /** 22, on small phones 20, if not given. */
  titleFontSize?: number
}

/** Asks a question in the middle of the screen. The system back closes it, too; a tap beside does not. */
export function sharedAlertDialog(build: (close: Close) => AlertDialogProps): Promise<void> {
  return utilShowAlertDialog((close) => (
    <ClosesOnBack close={close}>
      <AlertDialog {...build(close)} />
    </ClosesOnBack>
  ))
}

/** Asks the same, and gives whether the answer was yes. */
export async function askYesOrNo(image: string, text: string): Promise<boolean> {
  let isYes = false
  await sharedAlertDialog((close) => ({
    image,
    text,
    okText: translate('no'),
    onOk: close,
    secondText: translate('yes'),
    onSecond: () => {
      isYes = true
      close()
    },
  }))
  return isYes
}

function AlertDialog({
  text,
  image,
  imageHeight = 90,
  note,
  okText,
  onOk,
  secondText,
  onSecond,
  child = <DialogButton text={secondText} onTap={onSecond} />,
  topPadding = 30,
  spaceBetweenImageAndContent = 10,
  contentPadding = 0,
  titleFontSize,
}: AlertDialogProps) {
  return (
    <div className={styles.dialog} style={{ paddingTop: topPadding }}>
      <img src={image} height={imageHeight} alt="" />
      <div style={{ marginTop: spaceBetweenImageAndContent, paddingInline: 25 + contentPadding }}>
        <h1 id={use(TitleIdContext)} className={styles.question} style={{ fontSize: titleFontSize }}>
          {text}
        </h1>
      </div>
      {note}
      <div className={styles.buttons}>
        <DialogButton text={okText} onTap={onOk} />
        {child}
      </div>
    </div>
  )
}

function DialogButton({ text, onTap }: { text?: string; onTap?: () => void }) {
  return (
    <button className={styles.button} onClick={onTap}>
      {text}
    </button>
  )
}
