import { useState, type ReactNode } from 'react'
import { wait } from '@/app/utils/time/wait'

interface MultiStatesButtonWidgetProps {
  idle: ReactNode
  loading: ReactNode
  done: ReactNode
  action: () => Promise<void>
  /** Runs when the outcome of the action has been seen. */
  completion: () => Promise<void>
}

/** A button that shows what becomes of its tap. It takes one at a time. */
export function MultiStatesButtonWidget({ action, completion, ...looks }: MultiStatesButtonWidgetProps) {
  const [phase, setPhase] = useState<'idle' | 'loading' | 'done'>('idle')
  const run = async () => {
    if (phase !== 'idle') return
    try {
      setPhase('loading')
      await action()
      setPhase('done')
      await wait(100)
      await completion()
    } finally {
      setPhase('idle')
    }
  }
  return <div onClick={() => void run()}>{looks[phase]}</div>
}
