import { CapacitorCookies, registerPlugin, type PluginListenerHandle } from '@capacitor/core'
import type { WebView, WebViewOptions, WebViews } from '../web_views'

interface Place {
  x: number
  y: number
  width: number
  height: number
  isVisible: boolean
}

type PageEvent = 'navigation' | 'finished' | 'failed'

/** Our own, in `WebPagesPlugin.java`. */
interface WebPagesPlugin {
  open(options: { id: string; url: string } & Place): Promise<void>
  move(options: { id: string } & Place): Promise<void>
  run(options: { id: string; script: string }): Promise<void>
  close(options: { id: string }): Promise<void>
  addListener(event: PageEvent, listener: (event: { id: string; url: string }) => void): Promise<PluginListenerHandle>
}

const plugin = registerPlugin<WebPagesPlugin>('WebPages')

export class AndroidWebViews implements WebViews {
  readonly #open = new Map<string, WebViewOptions>()

  constructor() {
    void plugin.addListener('navigation', ({ id, url }) => this.#open.get(id)?.onNavigation?.(url))
    void plugin.addListener('finished', ({ id }) => this.#open.get(id)?.onPageFinished?.())
    void plugin.addListener('failed', ({ id }) => this.#open.get(id)?.onPageFailed?.())
  }

  open(url: string, options: WebViewOptions): WebView {
    const id = crypto.randomUUID()
    let isCovered = false
    let tell = () => {}
    return {
      showIn: (element) => {
        this.#open.set(id, options)
        const opened = plugin.open({ id, url: new URL(url, location.href).href, ...placeOf(element, false) })
        opened.catch(() => options.onPageFailed?.())
        const follower = follow(element, (isInSight) => {
          const place = placeOf(element, isInSight && !isCovered)
          void opened.then(
            () => plugin.move({ id, ...place }),
            () => {},
          )
        })
        tell = follower.tell
        return () => {
          follower.end()
          this.#open.delete(id)
          void opened.then(
            () => plugin.close({ id }),
            () => {},
          )
        }
      },
      setCovered: (value) => {
        isCovered = value
        tell()
      },
      runScript: (script) => void plugin.run({ id, script }),
    }
  }

  /** What else pages have stored stays, since the app's own storage lies with it. */
  forgetCustomer(): void {
    void CapacitorCookies.clearAllCookies()
  }
}

/** Pages slide into sight, and only their end tells where they stay. */
const whole = 0.99

/** Tells whenever an element may have another place or size, and whether it is in sight. */
function follow(element: HTMLElement, move: (isInSight: boolean) => void) {
  let isInSight = false
  const tell = () => move(isInSight)
  const size = new ResizeObserver(tell)
  const sight = new IntersectionObserver(
    (changes) => {
      isInSight = changes.at(-1)!.intersectionRatio >= whole
      tell()
    },
    { threshold: [0, whole] },
  )
  size.observe(element)
  sight.observe(element)
  const end = () => {
    size.disconnect()
    sight.disconnect()
  }
  return { tell, end }
}

function placeOf(element: HTMLElement, isVisible: boolean): Place {
  const { x, y, width, height } = element.getBoundingClientRect()
  return { x, y, width, height, isVisible }
}
