/** A moment that is written, as it was read, in the phone's own time, without a zone. */
export class LocalDateTime extends Date {
  override toJSON(): string {
    const shifted = this.getTime() - this.getTimezoneOffset() * 60_000
    return new Date(shifted).toISOString().slice(0, -1)
  }
}
