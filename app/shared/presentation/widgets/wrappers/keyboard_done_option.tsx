import { useSyncExternalStore, type ReactNode } from 'react'
import { device } from '@/app/core/device/device'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import styles from './keyboard_done_option.module.css'

interface KeyboardDoneOptionProps {
  textColor: string
  barColor?: string
  children: ReactNode
}

/** Lays a bar with an "OK" on the keyboard while it is open. */
export function KeyboardDoneOption({ textColor, barColor = '#f6f6fb', children }: KeyboardDoneOptionProps) {
  const isOpen = useSyncExternalStore(device.keyboard.listen, () => device.keyboard.state > 1)
  return (
    <>
      {children}
      {isOpen && (
        <div className={styles.bar} style={{ backgroundColor: barColor }}>
          {/* The field keeps the focus until the tap is through: without it the keyboard goes, and the bar from under the finger. */}
          <button
            className={styles.button}
            style={{ color: textColor }}
            onPointerDown={(event) => event.preventDefault()}
            onMouseDown={(event) => event.preventDefault()}
            onClick={closeKeyboard}
          >
            OK
          </button>
        </div>
      )}
    </>
  )
}
