import type { ReactNode } from 'react'
import { translate } from '@/app/core/localization/translate'
import { utilShowAlertDialog } from '@/app/utils/navigation/util_show_alert_dialog'
import explanation from '@/assets/images/explanation.png'
import { SharedSheetCustomDialog } from '../dialogs/shared_sheet_custom_dialog'
import styles from './explain_cost.module.css'
import { SharedFareWidget, type Fare } from './shared_fare_widget'

/** Explains a cost line in a sentence. */
export function explainCost(title: string, sentence: string): void {
  showExplanation(title, sentence)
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
  showExplanation(title, list, 'var(--night)')
}

function showExplanation(title: string, body: ReactNode, customBarrierColor?: string): void {
  void utilShowAlertDialog(
    (close) => (
      <SharedSheetCustomDialog
        title={title}
        bodyWidget={body}
        image={explanation}
        imageWidth={90}
        imageHeight={90}
        btnName="OK"
        onPressed={close}
      />
    ),
    { customBarrierColor },
  )
}
