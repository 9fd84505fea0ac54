/** A piece of a text. */
export interface SharedTextModel {
  readonly text: string
  readonly isBold: boolean
}
