import type { CSSProperties } from 'react'
import styles from './loading_linear_bar.module.css'

export interface LoadingLinearBarProps {
  /** The stage that the order is in, from 1. */
  currentStep: number
  totalSteps: number
  /** Whether the present stage still runs. */
  isRunning?: boolean
  color?: string
}

/** A bar with a part for each stage of an order. */
export function LoadingLinearBar({
  currentStep,
  totalSteps,
  isRunning = false,
  color = 'var(--success)',
}: LoadingLinearBarProps) {
  const stages = Array.from({ length: totalSteps }, (_, index) => {
    if (index + 1 === currentStep && isRunning) return 'running'
    return index < currentStep ? 'reached' : 'ahead'
  })
  return (
    <div className={styles.bar} style={{ '--reached': color } as CSSProperties}>
      {stages.map((stage, index) => (
        <i key={index} data-is={stage} />
      ))}
    </div>
  )
}
