import { createContext, use } from 'react'
import type { Close } from './page_stack'

export const ClosePageContext = createContext<Close<unknown>>(() => {})

/** Closes the page that this view belongs to, wherever it lies by then, and gives its opener the result. */
export const useClosePage = <T = void>(): Close<T> => use(ClosePageContext) as Close<T>
