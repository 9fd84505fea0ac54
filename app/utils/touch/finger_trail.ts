/** How long the way counts that the finger has last gone, in ms. */
const memoryMs = 100

/** The way of a finger, which tells how fast it is. */
export class FingerTrail {
  #points: readonly { distance: number; time: number }[] = []

  /** How far the finger has come in all. */
  get distance(): number {
    return this.#points.at(-1)?.distance ?? 0
  }

  add(distance: number, time: number): void {
    this.#points = [...this.#since(time), { distance, time }]
  }

  /** In px/ms. A finger that has come to rest has none. */
  speedAt(time: number): number {
    const [first] = this.#since(time)
    return first ? (this.distance - first.distance) / Math.max(1, time - first.time) : 0
  }

  #since(time: number) {
    return this.#points.filter((point) => time - point.time < memoryMs)
  }
}
