import type { ReactNode } from 'react'
import { translate } from '@/app/core/localization/translate'
import image from '@/assets/images/explanation.png'
import { showMessageCard } from '../dialogs/show_message_card'
import styles from './explain_cost.module.css'
import { SharedFareWidget, type Fare } from './shared_fare_widget'

/** Explains what costs depend on. */
export function explainCost(title: string, explanation: ReactNode, customBarrierColor?: string): void {
  const card = { title, bodyWidget: explanation, image, imageWidth: 90, imageHeight: 90, btnName: 'OK' }
  void showMessageCard(card, { customBarrierColor })
}

/** Shows what a cost line is made of. It hides the page, so that two lists of costs never mix. */
export function explainCostInParts(title: string, parts: readonly Fare[], total: Omit<Fare, 'title'>): void {
  const list = (
    <div className={styles.parts}>
      {parts.map((part, index) => (
        <SharedFareWidget
          key={index}
          {...part}
          titleStyle={{ fontWeight: 400 }}
          boldAmount={false}
          spaceBelow={20}
          spaceBelowDivider={15}
        />
      ))}
      <SharedFareWidget {...total} title={translate('market_checkout_total')} showDivider={false} />
    </div>
  )
  explainCost(title, list, 'var(--night)')
}
