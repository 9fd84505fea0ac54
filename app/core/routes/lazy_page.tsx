import { lazy, useState, type ComponentType } from 'react'

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>

const loads: (() => Promise<unknown>)[] = []

/** A page whose code loads when it is first opened, or before that by `loadPages`. */
export function lazyPage<Props extends object>(load: Load<Props>): ComponentType<Props> {
  let Loaded: ComponentType<Props> | undefined
  const Late = lazy(load)
  loads.push(async () => (Loaded = (await load()).default))

  return function LazyPage(props: Props) {
    // A page that is there already is drawn at once; a lazy one would leave the screen blank for a moment.
    const [Page] = useState(() => Loaded ?? Late)
    return <Page {...props} />
  }
}

/** Brings the code of all pages in, one after the other, so that opening one waits for nothing. */
export async function loadPages(): Promise<void> {
  for (const load of loads) await load().catch(() => {})
}
