import type {
  ChargeDetailModel,
  ChargeModel,
  MetaForCharge,
} from '@/app/features/order/data/models/charge_detail_model'
import { orderBy } from '@/app/utils/lists/order_by'
import { explainCostInParts } from './explain_cost'
import { SharedFareWidget, type Fare } from './shared_fare_widget'
import styles from './v3_dynamic_charges.module.css'

/** The cost lines that the backend has chosen, each with rules of its own for what it shows. */
export function V3DynamicCharges({ charges }: { charges: readonly ChargeDetailModel[] }) {
  const lines = charges.toSorted(orderBy(({ order }) => order))
  return (
    <div>
      {lines.map((line, index) => (
        <ChargeLine key={index} line={line} place={placeOf(index, lines.length)} />
      ))}
    </div>
  )
}

type Place = keyof typeof looks

/** The total stands out, and stronger lines set the first and the last of the others apart. */
const looks = {
  first: { dividerColor: 'var(--line-strong)', spaceBelow: 8, spaceBelowDivider: 24, amountFontSize: 16 },
  middle: { spaceBelow: 4, amountFontSize: 16 },
  lastButOne: { dividerColor: 'var(--line-strong)', spaceBelow: 8, spaceBelowDivider: 16, amountFontSize: 16 },
  last: { showDivider: false, titleStyle: { fontSize: 18 }, amountFontSize: 24 },
} as const

function placeOf(index: number, count: number): Place {
  if (index === count - 1) return 'last'
  if (index === 0) return 'first'
  return index === count - 2 ? 'lastButOne' : 'middle'
}

function ChargeLine({ line, place }: { line: ChargeDetailModel; place: Place }) {
  const { title = '', total, charges, meta, originalAmount } = line
  const fare: Fare = {
    title,
    amount: total,
    showWhenZero: Boolean(meta?.showIfZero || (originalAmount && meta?.showIfZeroIfOriginalAmount)),
  }
  const color = isSecondaryTypeCost(meta) ? 'var(--ink-faint)' : undefined
  const showsCharges = shouldShowSubCarges(line)
  const explain = () => explainCostInParts(title, charges.map(partOf), fare)
  return (
    <>
      {showsCharges && (
        <div className={styles.charges}>
          {charges.map((charge, index) => (
            <SharedFareWidget
              key={index}
              {...partOf(charge)}
              color={charge.meta?.isDiscount ? undefined : (color ?? 'var(--ink)')}
              dividerColor="var(--line)"
            />
          ))}
        </div>
      )}
      <SharedFareWidget
        {...fare}
        {...looks[place]}
        color={showsCharges || place === 'last' ? 'var(--ink)' : color}
        originalAmount={meta?.showSubCharges ? undefined : originalAmount}
        showInfoIcon={shouldShowIcon(line)}
        onTap={shouldShowIcon(line) ? explain : undefined}
      />
    </>
  )
}

const partOf = ({ title = '', value, meta }: ChargeModel): Fare => ({
  title,
  amount: value,
  isDiscount: meta?.isDiscount,
  showWhenZero: meta?.showIfZero,
  color: isSecondaryTypeCost(meta) ? 'var(--ink-faint)' : undefined,
})

const shouldShowIcon = ({ meta, charges }: ChargeDetailModel): boolean =>
  meta !== undefined && charges.length >= meta.minChargesLength

const shouldShowSubCarges = ({ meta, charges }: ChargeDetailModel): boolean =>
  meta !== undefined && meta.showSubCharges && charges.length >= meta.showSubChargesMinLength

const isSecondaryTypeCost = (meta: MetaForCharge | undefined): boolean => meta?.categoryType === 'secondary'
