export interface Sharing {
  /** Offers a text to the other apps and resolves when the customer has chosen one, or none. */
  share(text: string): Promise<void>
}

/** Copies the text where the browser has nothing to share with. */
export class BrowserSharing implements Sharing {
  readonly shared: string[] = []

  async share(text: string): Promise<void> {
    this.shared.push(text)
    try {
      await (navigator.share ? navigator.share({ text }) : navigator.clipboard.writeText(text))
    } catch {
      // The customer has thought better of it.
    }
  }
}
