/**
 * Calls back once an element has been laid out: in the next frame, or if another page or tab hides it, when that has gone.
 * Whoever measures or scrolls it sooner has Chromium lay out what is hidden, after which it may leave out what opens next.
 * Gives what calls that off.
 */
export function onceLaidOut<Part extends Element>(element: Part, act: (element: Part) => void): () => void {
  const observer = new ResizeObserver(() => {
    observer.disconnect()
    act(element)
  })
  observer.observe(element)
  return () => observer.disconnect()
}
