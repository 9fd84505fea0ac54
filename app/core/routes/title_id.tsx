import { createContext, use } from 'react'
import { translate } from '@/app/core/localization/translate'

/** The id under which a dialog or sheet looks for its title, so that a screen reader can say it. */
export const TitleIdContext = createContext<string | undefined>(undefined)

/** The title of what covers the screen while something works. The eye needs none. */
export const LoadingTitle = () => (
  <span id={use(TitleIdContext)} hidden>
    {translate('loading')}
  </span>
)
