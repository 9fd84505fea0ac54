import { createContext } from 'react'

/** The id under which a dialog or sheet looks for its title, so that a screen reader can say it. */
export const TitleIdContext = createContext<string | undefined>(undefined)
