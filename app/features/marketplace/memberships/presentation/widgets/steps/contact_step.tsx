import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { translate } from '@/app/core/localization/translate'
import { MembershipCreationCubit } from '../../cubit/membership_creation_cubit'
import { ClubButton } from '../club_button'
import type { StepProps } from '../price_smart_onboarding'
import styles from './contact_step.module.css'
import { LinkingStep } from './linking_step'
import { PricesmartSupportMessage } from './pricesmart_support_message'

/** Asks where the code should go. */
export function ContactStep({ close, follow }: StepProps) {
  const cubit = useCubit(MembershipCreationCubit)
  const { userInfo, method, isWorking } = useCubitState(MembershipCreationCubit)
  const ways = [
    ['EMAIL', userInfo?.email],
    ['SMS', userInfo?.phone],
  ] as const
  return (
    <LinkingStep title={translate('pricesmart_step3_title')} about={translate('pricesmart_step3_body')}>
      <div role="radiogroup" aria-labelledby="code-ways">
        <h2 id="code-ways" className={styles.ask}>
          {translate('pricesmart_step3_label')}
        </h2>
        {ways.map(
          ([way, address]) =>
            address !== undefined && (
              <button
                key={way}
                className={styles.way}
                role="radio"
                aria-checked={method === way}
                disabled={isWorking}
                onClick={() => cubit.onMethodChange(way)}
              >
                <span className="one">{address}</span>
              </button>
            ),
        )}
      </div>
      <PricesmartSupportMessage />
      <div>
        <ClubButton
          text={translate('pricesmart_step3_primary_button')}
          isEnabled={method !== undefined}
          isLoading={isWorking}
          onTap={() => method && follow(cubit.sendOtp(method))}
        />
        <ClubButton look="plain" text={translate('btn_cancel_name')} onTap={close} />
      </div>
    </LinkingStep>
  )
}
