import { useState } from 'react'

/** The text of a field: what the customer types stands at once, and what then comes from outside takes its place. */
export function useFieldText(given: string): [text: string, setText: (text: string) => void] {
  const [text, setText] = useState(given)
  const [lastGiven, setLastGiven] = useState(given)
  if (given !== lastGiven) {
    setLastGiven(given)
    setText(given)
  }
  return [text, setText]
}
