/*
 * Wraps the content of a page in the shared header, the internet message and, if a step is given,
 * the stepper. The step drives both the header's title and the stepper, so the two cannot
 * disagree. While mounted, the frame also listens to the app lock, so pages within it need no
 * listener of their own for that.
 */
import type { ReactNode } from 'react'
import { useCubitListener } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { AppLockedCubit } from '@/app/features/app_lock/presentation/cubit/app_locked_cubit'
import { listenerLockAppCourier } from '@/app/features/app_lock/utils/app_lock_listeners'
import { SharedHeader } from '@/app/shared/presentation/widgets/header/shared_header'
import { SharedInternetMessageProvider } from '@/app/shared/presentation/widgets/internet/shared_internet_message_provider'
import { utilGetDynamicTexts } from '@/app/utils/calls/util_settings_messages'
import { AppStepper } from '@/zuvi_ds/elements/stepper/app_stepper'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { navigateHome, navigateHomeWithoutModal } from '../../utils/navigate_home'
import styles from './courier_page_frame.module.css'

interface CourierPageFrameProps {
  /** Of three. Without it the page shows no steps. */
  step?: 1 | 2 | 3
  /** Back to each of the steps before. */
  onTapStep?: readonly (() => void)[]
  /**
   * Drawn below the stepper, or at the top of the page area when there is no step.
   */
  children: ReactNode
}

/** What all pages of an errand have in common. The house leads out of it. */
export function CourierPageFrame({ step, onTapStep, children }: CourierPageFrameProps) {
  // The lock takes its own way home, `navigateHomeWithoutModal`, whereas the house in the header
  // calls `navigateHome`.
  useCubitListener(AppLockedCubit, (state) => void listenerLockAppCourier(state, navigateHomeWithoutModal))
  // Steps count from 1 but the array from 0, hence `titles[step - 1]` below: step 2 shows
  // `titles[1]`. All three titles are needed even so, because the stepper names every step.
  const titles = ([1, 2, 3] as const).map((step) => utilGetDynamicTexts(`courier_stepper_step_${step}_title`))
  return (
    <div className={styles.frame} data-biz="home">
      <SharedInternetMessageProvider>
        <SharedHeader
          title={
            <>
              {translate('what_you_want')}
              {step && <span className="heard">: {titles[step - 1]}</span>}
            </>
          }
          leadingIcon={AppIcons.house}
          onBack={() => void navigateHome()}
        >
          <div className={styles.page}>
            {step && (
              <AppStepper
                titles={titles}
                currentStep={step}
                completedSteps={[step]}
                onTapStep={onTapStep}
                padding="30px 18px 25px"
              />
            )}
            {children}
          </div>
        </SharedHeader>
      </SharedInternetMessageProvider>
    </div>
  )
}
