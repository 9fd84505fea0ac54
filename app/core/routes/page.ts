import { createContext, use, useSyncExternalStore } from 'react'
import { liesOverPages, type PageStack, type PopUntilOptions, type StackEntry } from './page_stack'
import type { OptionsFor } from './route'

/**
 * The page, sheet or dialog that a view belongs to, and its ways on. They lead somewhere only while the customer deals
 * with it, so what an answer or a timer does late changes nothing for who has gone on, gone back or opened something else.
 */
export class Page {
  constructor(
    private readonly stack: PageStack,
    private readonly entry: StackEntry,
  ) {}

  /** The customer deals with it, or will once a gate above it has gone. For what an answer would choose. */
  get isHere(): boolean {
    const { kind, isGate = false } = this.entry
    return kind === 'bar' || isGate || this.entry === this.stack.top
  }

  /** No other page lies over it. Its own sheets and dialogs may. */
  get isInSight(): boolean {
    const isPage = (entry: StackEntry) => entry.kind !== 'bar' && !liesOverPages(entry)
    return this.stack.state.findLast((entry) => entry === this.entry || isPage(entry)) === this.entry
  }

  /** Something else lies over it, and does not just pass like a bar. */
  get isCovered(): boolean {
    return this.entry.kind !== 'bar' && this.entry !== this.stack.uppermost
  }

  /** Calls back whenever that may have changed. */
  readonly listen = (listener: () => void): (() => void) => this.stack.listen(listener)

  /** Opens a page on top and gives the result that it is closed with, if any. */
  async push<Location extends string>(location: Location, ...options: OptionsFor<Location>): Promise<unknown> {
    return this.isHere ? this.stack.push(location, ...options) : undefined
  }

  /** Opens a page in place of this one. */
  replace<Location extends string>(location: Location, ...options: OptionsFor<Location>): void {
    if (this.isHere) void this.stack.replace(location, ...options)
  }

  /** Leads back to a page below. */
  popUntil(route: string, options?: PopUntilOptions): void {
    if (!this.isHere) return
    if (liesOverPages(this.entry)) this.close()
    this.stack.popUntil(route, options)
  }

  /** Closes it, wherever it lies by then, and gives its opener the result. The first page stays. */
  readonly close = (result?: unknown): void => {
    if (this.entry !== this.stack.top || this.stack.canPop) this.stack.remove(this.entry, result)
  }
}

export const PageContext = createContext<Page | undefined>(undefined)

export function usePage(): Page {
  const page = use(PageContext)
  if (!page) throw new Error('This view lies on no page')
  return page
}

/** Whether something else lies over this page. */
export function useIsCovered(): boolean {
  const page = usePage()
  return useSyncExternalStore(page.listen, () => page.isCovered)
}
