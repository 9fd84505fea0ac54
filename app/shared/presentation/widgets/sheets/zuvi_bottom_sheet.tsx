import { use, type ReactNode } from 'react'
import { translate } from '@/app/core/localization/translate'
import type { Close } from '@/app/core/routes/page_stack'
import { ZuviRouter } from '@/app/core/routes/router'
import { TitleIdContext } from '@/app/core/routes/title_id'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from './zuvi_bottom_sheet.module.css'

/** The part of the screen's height that a sheet takes; a dynamic one is as high as its content. */
export enum BottomSheetSize {
  dynamic = 0,
  large = 0.92,
}

interface BottomSheetOptions<T> {
  bottomSheetSize?: BottomSheetSize
  /** Called with the result once the sheet has closed, in whatever way. */
  inCLose?: (result: T | undefined) => void
  /** Whether customers can pull it down, tap beside it or go back; its close button works either way. */
  isDismissible?: boolean
  /** Whether all that can be tapped in it is easily undone: it can be touched sooner. */
  isHarmless?: boolean
  /** Tells whether it is open, in the entries of the router. */
  name?: string
  /** What the close button does in place of closing the sheet. */
  onPop?: () => void
  /** That of the night behind the sheet. */
  opacity?: number
  /** Keeps the content above the keyboard. */
  resizeToAvoidBottomInset?: boolean
  showHeader?: boolean
  title?: string
}

/** Opens content in the app's sheet and gives what closes it. */
export function showZuviBottomSheet<T = void>(
  content: (close: Close<T>) => ReactNode,
  { inCLose, isDismissible = true, isHarmless, name, opacity = 1, ...looks }: BottomSheetOptions<T> = {},
): Close<T> {
  let closeSheet: Close<T> = () => {}
  const barrierColor = `rgb(20 20 43 / ${opacity})`
  const closed = ZuviRouter.router.show<T>(
    (close) => {
      closeSheet = close
      return (
        <ZuviBottomSheet {...looks} showHandle={isDismissible} onClose={() => close()}>
          {content(close)}
        </ZuviBottomSheet>
      )
    },
    { kind: 'sheet', name, isDismissible, isHarmless, barrierColor },
  )
  void closed.then(inCLose)
  return closeSheet
}

interface ZuviBottomSheetProps extends Omit<
  BottomSheetOptions<never>,
  'inCLose' | 'isDismissible' | 'isHarmless' | 'name' | 'opacity'
> {
  showHandle: boolean
  onClose: () => void
  children: ReactNode
}

function ZuviBottomSheet({
  bottomSheetSize = BottomSheetSize.large,
  resizeToAvoidBottomInset = false,
  showHandle,
  showHeader = true,
  title,
  onClose,
  onPop = onClose,
  children,
}: ZuviBottomSheetProps) {
  const titleId = use(TitleIdContext)
  return (
    <div
      className={styles.sheet}
      style={{ height: bottomSheetSize ? `${bottomSheetSize * 100}dvh` : undefined }}
      data-above-keyboard={resizeToAvoidBottomInset}
    >
      {showHandle && <div className={styles.handle} />}
      {showHeader && (
        <header className={styles.header}>
          {title && (
            <h1 id={titleId} className={styles.title}>
              {title}
            </h1>
          )}
          <button className={`touch ${styles.close}`} aria-label={translate('close')} onClick={onPop}>
            <Icon icon={AppIcons.close} size={28} />
          </button>
        </header>
      )}
      <div className={styles.body}>{children}</div>
    </div>
  )
}
