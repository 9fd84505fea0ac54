/** A page of the web that shows inside the app. */
export interface WebView {
  /** Shows the page in an element, until the returned function is called. */
  showIn(element: HTMLElement): () => void
  /** Something else of the app lies over the page now, or no longer. Phones draw the page above all that. */
  setCovered(isCovered: boolean): void
  /** Runs a script of the app in the page, which has to be loaded. */
  runScript(script: string): void
}

export interface WebViewOptions {
  /** What a screen reader calls it. */
  title: string
  /** Hears of every address that the page opens; of the first, which the app has opened, only the app knows. */
  onNavigation?: (url: string) => void
  onPageFinished?: () => void
  /** The page can't be loaded. */
  onPageFailed?: () => void
}

export interface WebViews {
  open(url: string, options: WebViewOptions): WebView
  /** Clears the cookies of all pages, which may keep the customer signed in there. */
  forgetCustomer(): void
}

export class BrowserWebViews implements WebViews {
  /** The one that was opened last. */
  current: BrowserWebView | undefined

  open(url: string, options: WebViewOptions): WebView {
    this.current = new BrowserWebView(url, options)
    return this.current
  }

  /** Browsers keep the cookies of other hosts to themselves. */
  forgetCustomer(): void {}
}

type WatchedWindow = Window & { navigation: EventTarget }
type NavigateEvent = Event & { destination: { url: string } }

class BrowserWebView implements WebView {
  readonly #frame = document.createElement('iframe')
  readonly #opened: string

  constructor(
    url: string,
    private readonly options: WebViewOptions,
  ) {
    this.#opened = new URL(url, location.href).href
    this.#frame.title = options.title
    this.#frame.allow = 'autoplay; fullscreen'
    // The page may do everything but take the place of the app.
    this.#frame.sandbox.value = 'allow-scripts allow-same-origin allow-forms allow-popups allow-modals'
    // Some addresses are scripts, which would run as a part of the app.
    if (/^https?:/.test(this.#opened)) this.#frame.src = url
    this.#frame.addEventListener('load', () => {
      this.#watch(this.#frame.contentWindow as WatchedWindow)
      options.onPageFinished?.()
    })
    // To the app, the browser's own error page looks like any page of another host.
    if (options.onPageFailed) fetch(url, { method: 'HEAD', mode: 'no-cors' }).catch(options.onPageFailed)
  }

  showIn(element: HTMLElement): () => void {
    element.append(this.#frame)
    return () => this.#frame.remove()
  }

  setCovered(): void {}

  /** Browsers keep the pages of other hosts to themselves. */
  runScript(script: string): void {
    const page = this.#frame.contentDocument
    const element = page?.createElement('script')
    if (!element) return
    element.textContent = script
    page?.head.append(element)
  }

  /** Says that the page opens an address. A test does so for pages of others, which browsers keep to themselves. */
  navigate(url: string): void {
    if (url !== this.#opened) this.options.onNavigation?.(url)
  }

  #watch(page: WatchedWindow): void {
    try {
      page.navigation.addEventListener('navigate', (event) => this.navigate((event as NavigateEvent).destination.url))
    } catch {
      // The page is of another host.
    }
  }
}
