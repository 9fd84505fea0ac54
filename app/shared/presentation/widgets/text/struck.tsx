import type { ReactNode } from 'react'

interface StruckProps {
  /** What the line through the text tells the eye. */
  meaning: string
  className?: string
  children: ReactNode
}

/** A text that no longer holds. */
export const Struck = ({ meaning, className, children }: StruckProps) => (
  <s className={className}>
    <span className="heard">{meaning} </span>
    {children}
  </s>
)
