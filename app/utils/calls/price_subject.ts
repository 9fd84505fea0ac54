/** Who pays later than this is asked to look at the price again. */
const longestMs = 10 * 60_000

/** What a price was last asked for. It counts for nothing else, and not for ever. */
export class PriceSubject {
  #asked?: { subject: string; at: number }

  ask(subject: string): void {
    this.#asked = { subject, at: Date.now() }
  }

  isStill(subject: string): boolean {
    return this.#asked?.subject === subject && Date.now() < this.#asked.at + longestMs
  }
}
