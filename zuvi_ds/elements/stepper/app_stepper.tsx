import { Fragment } from 'react'
import { AppZoomIn } from '../animated/app_zoom'
import styles from './app_stepper.module.css'

const steps = [1, 2, 3]

interface AppStepperProps {
  /** That of the current step. */
  title: string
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
  title,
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
        {steps.map((step) => {
          const isDone = step < currentStep || completedSteps.includes(step)
          return (
            <Fragment key={step}>
              {step > 1 && <span className={styles.line} data-gone={step <= currentStep} />}
              {step === currentStep ? (
                <span className={styles.step} role="img" aria-current="step" aria-label={`${step}`}>
                  <AppZoomIn>
                    <span className={styles.current} />
                  </AppZoomIn>
                </span>
              ) : (
                <button
                  className={styles.step}
                  aria-label={`${step}`}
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
        {title}
      </h2>
    </div>
  )
}
