import { registerPlugin, type PluginListenerHandle } from '@capacitor/core'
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
    return {
      showIn: (element) => {
        this.#open.set(id, options)
        const opened = plugin.open({ id, url: new URL(url, location.href).href, ...placeOf(element, false) })
        opened.catch(() => options.onPageFailed?.())
        const end = follow(
          element,
          (place) =>
            void opened.then(
              () => plugin.move({ id, ...place }),
              () => {},
            ),
        )
        return () => {
          end()
          this.#open.delete(id)
          void opened.then(
            () => plugin.close({ id }),
            () => {},
          )
        }
      },
      runScript: (script) => void plugin.run({ id, script }),
    }
  }
}

/** Pages slide into sight, and only their end tells where they stay. */
const whole = 0.99
const watchesWhatCovers = { threshold: [0, whole], trackVisibility: true, delay: 100 } as IntersectionObserverInit

/** The phone draws its pages above all that the app draws, so they go while anything lies over their place. */
function follow(element: HTMLElement, move: (place: Place) => void): () => void {
  let isVisible = false
  const tell = () => move(placeOf(element, isVisible))
  const size = new ResizeObserver(tell)
  const sight = new IntersectionObserver((changes) => {
    const last = changes.at(-1) as IntersectionObserverEntry & { isVisible: boolean }
    isVisible = last.isVisible && last.intersectionRatio >= whole
    tell()
  }, watchesWhatCovers)
  size.observe(element)
  sight.observe(element)
  return () => {
    size.disconnect()
    sight.disconnect()
  }
}

function placeOf(element: HTMLElement, isVisible: boolean): Place {
  const { x, y, width, height } = element.getBoundingClientRect()
  return { x, y, width, height, isVisible }
}
