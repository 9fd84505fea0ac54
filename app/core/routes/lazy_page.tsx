import { lazy, useState, type ComponentType } from 'react'

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>
type LazyPage<Props> = ComponentType<Props> & { load: () => Promise<void> }

const pages: Pick<LazyPage<never>, 'load'>[] = []

/** A page, or a heavy part of one, whose code comes when it is first opened, or before that by `load` or `loadPages`. */
export function lazyPage<Props extends object>(load: Load<Props>): LazyPage<Props> {
  let Loaded: ComponentType<Props> | undefined
  const Late = lazy(load)

  function LazyPage(props: Props) {
    // A page that is there already is drawn at once; a lazy one would leave the screen blank for a moment.
    const [Page] = useState(() => Loaded ?? Late)
    return <Page {...props} />
  }
  LazyPage.load = async () => {
    Loaded = (await load()).default
  }
  pages.push(LazyPage)
  return LazyPage
}

/** Brings the code of all pages in, one after the other and in idle moments, so that opening one waits for nothing. */
export async function loadPages(): Promise<void> {
  // The latest belong to what is open now.
  for (const page of pages.toReversed()) {
    await new Promise((resolve) => requestIdleCallback(resolve))
    await page.load().catch(() => {})
  }
}
