import type { ReactNode } from 'react'

interface DisableWidgetProps {
  isDisabled: boolean
  /** Also draws what is disabled at `opacity`. */
  fade?: boolean
  opacity?: number
  children: ReactNode
}

/** Keeps fingers, the keyboard and screen readers away from what it holds. */
export function DisableWidget({ isDisabled, fade = false, opacity = 0.25, children }: DisableWidgetProps) {
  return (
    // Taps must not reach what lies around it, either.
    <div onClick={(event) => isDisabled && event.stopPropagation()}>
      <div inert={isDisabled} style={{ opacity: isDisabled && fade ? opacity : undefined }}>
        {children}
      </div>
    </div>
  )
}
