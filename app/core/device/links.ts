/** What lies outside the app: web pages, telephone numbers, other apps. */
export interface Links {
  canOpen(url: string): Promise<boolean>
  /** Gives whether something opened it. */
  open(url: string): Promise<boolean>
}

export class BrowserLinks implements Links {
  /** What the browser hands on. A test adds the schemes of the apps that it wants installed. */
  readonly schemes = new Set(['http:', 'https:', 'tel:', 'mailto:'])
  readonly opened: string[] = []

  async canOpen(url: string): Promise<boolean> {
    return URL.canParse(url) && this.schemes.has(new URL(url).protocol)
  }

  async open(url: string): Promise<boolean> {
    if (!(await this.canOpen(url))) return false
    this.opened.push(url)
    window.open(url, '_blank', 'noopener')
    return true
  }
}
