/** As long as a finger may still be on its way to where something was, in ms. */
export const aimMs = 600

/** For a tap that sets an area moving: what has only just come under the finger takes none of its next hasty taps. */
export function takeNoHastyTaps({ dataset }: HTMLElement): void {
  dataset['takesNoTaps'] = 'true'
  setTimeout(() => delete dataset['takesNoTaps'], aimMs)
}
