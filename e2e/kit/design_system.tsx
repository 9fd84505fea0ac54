import { useState } from 'react'
import { CheckRow } from '@/app/features/courier/presentation/widgets/details/check_row'
import { AppExpansionTile } from '@/zuvi_ds/elements/expansion_tile/app_expansion_tile'
import { AppStepper } from '@/zuvi_ds/elements/stepper/app_stepper'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import styles from '../kit.module.css'

const titles = ['Arma tu ruta', 'Detalles del envío', 'Confirma y paga']

export default function DesignSystem() {
  const [step, setStep] = useState(2)
  const [isScheduled, setIsScheduled] = useState(false)
  return (
    <div className={`${styles.column} ${styles.wide}`}>
      <AppStepper
        titles={titles}
        currentStep={step}
        completedSteps={[1, 2]}
        onTapStep={[setStep, setStep, setStep]}
        pendingTappable
      />
      <AppStepper titles={titles} currentStep={1} completedSteps={[1]} padding="8px" />
      <AppExpansionTile
        title="Hora de entrega"
        leading={<Icon icon={AppIcons.clock} size={26} color="var(--brand)" />}
        initiallyExpanded
      >
        <div style={{ padding: '10px 20px' }}>
          <CheckRow role="radio" isChecked={!isScheduled} onTap={() => setIsScheduled(false)}>
            Lo antes posible
          </CheckRow>
          <CheckRow role="radio" isChecked={isScheduled} onTap={() => setIsScheduled(true)}>
            Programada
          </CheckRow>
        </div>
      </AppExpansionTile>
      <AppExpansionTile
        title="Dirección de entrega"
        leading={<Icon icon={AppIcons.mapPin} size={26} color="var(--biz)" />}
        trailing={
          <button className="touch" aria-label="Editar">
            <Icon icon={AppIcons.pencil} size={18} />
          </button>
        }
      >
        <p style={{ padding: '0 20px 20px' }}>Calle Uruguay, PH Mirador del Mar, apto. 12B, Bella Vista</p>
      </AppExpansionTile>
    </div>
  )
}
