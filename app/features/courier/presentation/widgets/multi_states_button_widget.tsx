import { useState } from 'react'
import { SharedAcceptBtn, type SharedAcceptBtnProps } from '@/app/shared/presentation/widgets/buttons/shared_accept_btn'
import { wait } from '@/app/utils/time/wait'

interface MultiStatesButtonWidgetProps<T> extends Omit<SharedAcceptBtnProps, 'onTap' | 'isLoading' | 'showCheck'> {
  /** Gives nothing if it has failed. */
  action: () => Promise<T | undefined>
  /** Runs when the outcome of the action has been seen. */
  completion: (outcome: T | undefined) => void
}

/** A button that shows what becomes of its tap. It takes one at a time. */
export function MultiStatesButtonWidget<T>({ action, completion, ...look }: MultiStatesButtonWidgetProps<T>) {
  const [phase, setPhase] = useState<'idle' | 'loading' | 'done'>('idle')
  const run = async () => {
    if (phase !== 'idle') return
    try {
      setPhase('loading')
      const outcome = await action()
      if (outcome !== undefined) {
        setPhase('done')
        await wait(100)
      }
      completion(outcome)
    } finally {
      setPhase('idle')
    }
  }
  return (
    <SharedAcceptBtn {...look} isLoading={phase === 'loading'} showCheck={phase === 'done'} onTap={() => void run()} />
  )
}
