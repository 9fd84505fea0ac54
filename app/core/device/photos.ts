/** The phone's camera and gallery. Whatever the customer has forbidden throws. */
export interface Photos {
  /** A new photo, or none if the customer turns back. */
  take(): Promise<File | undefined>
  /** Photos of the gallery, in the order in which they were chosen. */
  choose(most: number): Promise<readonly File[]>
  /** Adds a photo to the gallery. */
  save(photo: Blob, name: string): Promise<void>
}

/** Asks for files, and gives photos to the downloads. */
export class BrowserPhotos implements Photos {
  /** The names of those that were saved. */
  readonly saved: string[] = []
  #isForbidden = false

  /** Tests and the developer tools say what the customer has allowed. */
  play({ isForbidden }: { isForbidden: boolean }): void {
    this.#isForbidden = isForbidden
  }

  async take(): Promise<File | undefined> {
    const [photo] = await this.#askForFiles({ isNew: true })
    return photo
  }

  async choose(most: number): Promise<readonly File[]> {
    const photos = await this.#askForFiles({ isSeveral: most > 1 })
    return photos.slice(0, most)
  }

  async save(photo: Blob, name: string): Promise<void> {
    this.#check()
    const link = document.createElement('a')
    link.href = URL.createObjectURL(photo)
    link.download = name
    link.click()
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
    this.saved.push(name)
  }

  #askForFiles({ isNew = false, isSeveral = false }): Promise<readonly File[]> {
    this.#check()
    return new Promise((resolve) => {
      const input = document.createElement('input')
      input.type = 'file'
      input.accept = 'image/*'
      input.multiple = isSeveral
      if (isNew) input.capture = 'environment'
      input.addEventListener('change', () => resolve([...(input.files ?? [])]))
      input.addEventListener('cancel', () => resolve([]))
      input.click()
    })
  }

  #check(): void {
    if (this.#isForbidden) throw new Error('The customer has forbidden it')
  }
}
