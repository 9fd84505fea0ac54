import { createContext, use, type ReactNode } from 'react'

/** The id under which a dialog or sheet looks for its title, so that a screen reader can say it. */
export const TitleIdContext = createContext<string | undefined>(undefined)

/** The title of a dialog that the eye knows without one. */
export const HiddenTitle = ({ children }: { children: ReactNode }) => (
  <span id={use(TitleIdContext)} hidden>
    {children}
  </span>
)
