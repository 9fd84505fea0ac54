import { translate, type TextKey } from '@/app/core/localization/translate'
import { explainCost } from './explain_cost'
import { SharedFareWidget, type Fare } from './shared_fare_widget'

interface Charge {
  title: TextKey
  /** Says what it is for, under a title of its own or the same. */
  explanation?: readonly [title: TextKey, text: TextKey]
  /** The second of two lines, on narrow screens. */
  secondLine?: TextKey
}

const charges = {
  base: { title: 'step3_base_fare' },
  return: { title: 'step3_return_fare' },
  distance: { title: 'step3_distance_fare' },
  delivery: { title: 'step3_delivery_fare' },
  time: {
    title: 'order_cost_time_fare',
    explanation: ['order_cost_time_fare', 'order_cost_time_fare_body'],
    secondLine: 'order_cost_additional_time',
  },
  waitTime: {
    title: 'order_cost_wait_time_fare',
    explanation: ['order_cost_wait_time_fare', 'order_cost_wait_time_fare_body'],
    secondLine: 'order_cost_additional_wait_time',
  },
  taxes: { title: 'step3_taxes_fare', explanation: ['step3_taxes_title', 'step3_taxes_text'] },
} satisfies Record<string, Charge>

interface CourierChargeProps extends Pick<Fare, 'amount'> {
  kind: keyof typeof charges
}

/** A line of what an errand costs. */
export function CourierCharge({ kind, amount }: CourierChargeProps) {
  const { title, explanation, secondLine }: Charge = charges[kind]
  const [about, text] = explanation ?? []
  return (
    <SharedFareWidget
      title={translate(title)}
      titleFirstLine={secondLine && translate('order_cost_time_of')}
      titleSecondLine={secondLine && translate(secondLine)}
      amount={amount}
      showInfoIcon={explanation !== undefined}
      onTap={about && text && (() => explainCost(translate(about), translate(text)))}
    />
  )
}
