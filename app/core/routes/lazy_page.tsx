import { isValidElement, lazy, useState, type ComponentType, type ReactNode } from 'react'
import { wait } from '@/app/utils/time/wait'

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>
type LazyPage<Props> = ComponentType<Props> & Page
interface Page {
  isNext: boolean
  isLoaded: () => boolean
  load: () => Promise<void>
}

const pages: Page[] = []

interface LazyPageOptions {
  /** Customers come here straight from home, so its code comes first. */
  isNext?: boolean
}

/** A page, or a heavy part of one, whose code comes when it is first opened, or before that by `load` or `loadPages`. */
export function lazyPage<Props extends object>(
  load: Load<Props>,
  { isNext = false }: LazyPageOptions = {},
): LazyPage<Props> {
  let Loaded: ComponentType<Props> | undefined
  const Late = lazy(load)

  function LazyPage(props: Props) {
    // A page that is there already is drawn at once; a lazy one would leave the screen blank for a moment.
    const [Page] = useState(() => Loaded ?? Late)
    return <Page {...props} />
  }
  LazyPage.isNext = isNext
  LazyPage.isLoaded = () => Loaded !== undefined
  LazyPage.load = async () => {
    Loaded = (await load()).default
  }
  pages.push(LazyPage)
  return LazyPage
}

/** The lazy page that this draws, maybe within a frame, while its code is still missing. */
export function missingPageOf(content: ReactNode): Page | undefined {
  if (!isValidElement<{ children?: ReactNode }>(content)) return undefined
  const type: unknown = content.type
  const page = pages.find((page) => page === type)
  return page ? (page.isLoaded() ? undefined : page) : missingPageOf(content.props.children)
}

/** Long enough for the pictures in sight. A page that is opened earlier brings its own code. */
const restMs = 1500

/** Brings the code of all pages in, one after the other and in idle moments, so that opening one waits for nothing. */
export async function loadPages(): Promise<void> {
  await wait(restMs)
  for (const page of pages.toSorted((a, b) => Number(b.isNext) - Number(a.isNext))) {
    await new Promise((resolve) => requestIdleCallback(resolve))
    await page.load().catch(() => {})
  }
}
