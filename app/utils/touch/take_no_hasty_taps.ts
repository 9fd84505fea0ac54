/** As long as a finger may still be on its way to where something was, in ms. */
const aimMs = 600

/** For what sets an area moving: what has only just come under the finger takes none of its next hasty taps. */
export function takeNoHastyTaps({ dataset }: HTMLElement): void {
  const start = `${performance.now()}`
  dataset['takesNoTaps'] = start
  setTimeout(() => {
    // Unless it has moved again.
    if (dataset['takesNoTaps'] === start) delete dataset['takesNoTaps']
  }, aimMs)
}
