import { Fragment } from 'react'
import { AppZoomIn } from '../animated/app_zoom'
import styles from './app_stepper.module.css'

interface AppStepperProps {
  /** That of each step. The current one's is in sight. */
  titles: readonly string[]
  currentStep: number
  completedSteps: readonly number[]
  /** One for each step, in their order. */
  onTapStep?: readonly ((step: number) => void)[]
  /** Whether steps after the current one can be tapped before they are done. */
  pendingTappable?: boolean
  padding?: string
}

/** The three steps of an errand and where the customer is among them. */
export function AppStepper({
  titles,
  currentStep,
  completedSteps,
  onTapStep = [],
  pendingTappable = false,
  padding = '22px 26px 17px',
}: AppStepperProps) {
  const align = ({ 1: 'start', 3: 'end' } as const)[currentStep] ?? 'center'
  return (
    <div style={{ padding }}>
      <div className={styles.steps}>
        {titles.map((title, index) => {
          const step = index + 1
          const isDone = step < currentStep || completedSteps.includes(step)
          return (
            <Fragment key={step}>
              {step > 1 && <span className={styles.line} data-gone={step <= currentStep} />}
              {step === currentStep ? (
                <span className={styles.step} role="img" aria-current="step" aria-label={title}>
                  <AppZoomIn>
                    <span className={styles.current} />
                  </AppZoomIn>
                </span>
              ) : (
                <button
                  className={styles.step}
                  aria-label={title}
                  data-done={isDone}
                  disabled={!isDone && !pendingTappable}
                  onClick={() => onTapStep[step - 1]?.(step)}
                />
              )}
            </Fragment>
          )
        })}
      </div>
      <h2 className={styles.title} style={{ textAlign: align }}>
        {titles[currentStep - 1]}
      </h2>
    </div>
  )
}
