import { use, type ReactNode } from 'react'
import { TitleIdContext } from '@/app/core/routes/title_id'
import logo from '@/assets/images/pricesmart_logo.png'
import styles from './linking_step.module.css'

interface LinkingStepProps {
  title: string
  about: ReactNode
  children: ReactNode
}

/** What the forms of the linking have in common. */
export function LinkingStep({ title, about, children }: LinkingStepProps) {
  return (
    <div className={styles.step}>
      <PriceSmartLogo />
      <h1 id={use(TitleIdContext)} className={styles.title}>
        {title}
      </h1>
      <p className={styles.about}>{about}</p>
      {children}
    </div>
  )
}

export const PriceSmartLogo = () => <img className={styles.logo} src={logo} alt="PriceSmart" />
