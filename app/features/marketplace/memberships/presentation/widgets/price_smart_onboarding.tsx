import type { ComponentType } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import type { Failures } from '@/app/core/error/failures'
import { usePage } from '@/app/core/routes/page'
import { showZuviBottomSheet } from '@/app/shared/presentation/widgets/sheets/zuvi_bottom_sheet'
import { KeyboardDoneOption } from '@/app/shared/presentation/widgets/wrappers/keyboard_done_option'
import type { MembershipModel } from '../../data/models/memberships_list_model'
import { linkMembership } from '../../utils/link_membership'
import { utilMembershipCreationErrorHandler } from '../../utils/util_membership_creation_error_handler'
import { MembershipCreationCubit } from '../cubit/membership_creation_cubit'
import type { LinkingStep } from '../cubit/membership_creation_state'
import styles from './price_smart_onboarding.module.css'
import { CodeStep } from './steps/code_step'
import { ContactStep } from './steps/contact_step'
import { NumberStep } from './steps/number_step'
import { BoughtStep, DoneStep } from './steps/success_steps'
import { WelcomeStep } from './steps/welcome_step'

/** Where a customer who links a membership comes from and goes on to. */
interface Onboarding {
  provider: MembershipModel | undefined
  isFromProfile: boolean
  /** Opens what the membership was wanted for. */
  onContinue: () => void
}

/** What each step of it can do. */
export interface StepProps {
  isFromProfile: boolean
  close: () => void
  /** Closes the sheet, and goes on. */
  proceed: () => void
  /** Waits for what the step has asked, and says why it has failed if it has. */
  follow: (outcome: Promise<Failures | undefined>) => void
  /** Links the membership with the code that was typed. */
  link: () => void
}

/** Links a membership, or leads to buying one. */
export function priceSmartOnboarding({ provider, isFromProfile, onContinue }: Onboarding): void {
  showZuviBottomSheet<'proceed'>(
    (close) => (
      <CubitProvider type={MembershipCreationCubit} start={(cubit) => (cubit.provider = provider)}>
        <KeyboardDoneOption textColor="var(--success)" barColor="white">
          <Steps isFromProfile={isFromProfile} close={() => close()} proceed={() => close('proceed')} />
        </KeyboardDoneOption>
      </CubitProvider>
    ),
    { showHeader: false, opacity: 0.9, resizeToAvoidBottomInset: true, inCLose: (end) => end && onContinue() },
  )
}

const steps: Record<LinkingStep, ComponentType<StepProps>> = {
  welcome: WelcomeStep,
  bought: BoughtStep,
  number: NumberStep,
  contact: ContactStep,
  code: CodeStep,
  done: DoneStep,
}

function Steps(props: Omit<StepProps, 'follow' | 'link'>) {
  const page = usePage()
  const cubit = useCubit(MembershipCreationCubit)
  const step = useCubitState(MembershipCreationCubit, (state) => state.step)
  const follow = async (outcome: Promise<Failures | undefined>) => {
    const failure = await outcome
    if (failure && page.isHere) utilMembershipCreationErrorHandler(failure, cubit, props)
  }
  const Step = steps[step]
  return (
    <div key={step} className={styles.step} data-biz="home">
      <Step
        {...props}
        follow={(outcome) => void follow(outcome)}
        link={() => void linkMembership(cubit, page, props)}
      />
    </div>
  )
}
