/** The ways out of the app, to web pages, telephone numbers and other apps, and the links that lead into it. */
export interface Links {
  /** Gives whether something opened it. */
  open(url: string): Promise<boolean>
  /** Calls back for each link that leads into the app. Those that nobody listened to yet come first. */
  onLink(listener: (link: string) => void): () => void
}

export class BrowserLinks implements Links {
  /** What the browser hands on. A test adds the schemes of the apps that it wants installed. */
  readonly schemes = new Set(['http:', 'https:', 'tel:', 'mailto:'])
  readonly opened: string[] = []
  #waiting: string[] = []
  #listener: ((link: string) => void) | undefined

  /** The page's own address plays the link that starts the app: `/?path=/merchant/detail/7`, on the web host. */
  constructor(webHost: string) {
    const path = new URLSearchParams(globalThis.location?.search).get('path')
    if (path) this.receive(URL.canParse(path) ? path : webHost + path)
  }

  async open(url: string): Promise<boolean> {
    if (!URL.canParse(url) || !this.schemes.has(new URL(url).protocol)) return false
    this.opened.push(url)
    window.open(url, '_blank', 'noopener')
    return true
  }

  onLink(listener: (link: string) => void): () => void {
    this.#listener = listener
    this.#waiting.splice(0).forEach(listener)
    return () => {
      if (this.#listener === listener) this.#listener = undefined
    }
  }

  /** A link is opened outside the app, as the phone tells it. */
  receive(link: string): void {
    if (this.#listener) this.#listener(link)
    else this.#waiting.push(link)
  }
}
