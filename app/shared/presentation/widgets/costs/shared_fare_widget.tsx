import type { CSSProperties } from 'react'
import { translate } from '@/app/core/localization/translate'
import { fromDynamicToDouble } from '@/app/core/model/readers'
import { money } from '@/app/utils/text/money'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon, type IconGlyph } from '@/zuvi_ds/icons/icon'
import { Struck } from '../text/struck'
import styles from './shared_fare_widget.module.css'

/** What a cost line says. */
export interface Fare {
  title: string
  /** A number or the text of one. Without either, or when it is zero, there is no line. */
  amount: number | string | undefined
  showWhenZero?: boolean
  isDiscount?: boolean
  color?: string
}

interface SharedFareWidgetProps extends Fare {
  /** On narrow screens the title takes these two lines, if both are given. */
  titleFirstLine?: string
  titleSecondLine?: string
  /** What it was before, struck through. */
  originalAmount?: number
  showInfoIcon?: boolean
  /** Another sign behind the title. */
  icon?: IconGlyph
  /** Answers a tap on the title. */
  onTap?: () => void
  greyTitle?: boolean
  boldAmount?: boolean
  showDivider?: boolean
  spaceBelow?: number
  spaceBelowDivider?: number
  dividerColor?: string
  titleStyle?: CSSProperties
  amountFontSize?: number
}

/** One line of what an order costs. */
export function SharedFareWidget({
  title,
  titleFirstLine,
  titleSecondLine,
  amount,
  showWhenZero = false,
  isDiscount = false,
  originalAmount,
  showInfoIcon = false,
  icon = showInfoIcon ? AppIcons.info : undefined,
  onTap,
  greyTitle = false,
  boldAmount = true,
  showDivider = true,
  spaceBelow = 2,
  spaceBelowDivider = 5,
  color,
  dividerColor,
  titleStyle,
  amountFontSize = 18,
}: SharedFareWidgetProps) {
  const value = Number((fromDynamicToDouble(amount) ?? 0).toFixed(2))
  if (!value && !showWhenZero) return null

  const hasTwoLines = Boolean(titleFirstLine && titleSecondLine)
  const name = (
    <>
      {hasTwoLines && (
        <span className={styles.narrow}>
          {titleFirstLine}
          <br />
          {titleSecondLine}
        </span>
      )}
      <span className={hasTwoLines ? styles.wide : undefined}>{title}</span>
      {icon && <Icon icon={icon} size={20} color="#ffd789" />}
    </>
  )
  const nameStyle = { color: color ?? (greyTitle ? 'var(--ink-faint)' : undefined), ...titleStyle }
  return (
    <div
      className={styles.fare}
      data-divided={showDivider}
      style={{
        paddingBottom: spaceBelow,
        marginBottom: showDivider ? spaceBelowDivider : 0,
        borderColor: dividerColor,
      }}
    >
      {onTap ? (
        <button className={styles.title} style={nameStyle} onClick={onTap}>
          {name}
        </button>
      ) : (
        <span className={styles.title} style={nameStyle}>
          {name}
        </span>
      )}
      {Boolean(originalAmount) && (
        <Struck meaning={translate('price_before')} className={styles.original}>
          {money(originalAmount!)}
        </Struck>
      )}
      <span className={styles.amount} style={{ color, fontSize: amountFontSize, fontWeight: boldAmount ? 700 : 400 }}>
        {value < 0 ? `-$\u00a0${shortest(-value)}` : money(isDiscount ? -value : value)}
      </span>
    </div>
  )
}

/** "1.5", "2.0" */
const shortest = (amount: number) => (Number.isInteger(amount) ? amount.toFixed(1) : `${amount}`)

interface SharedTotalWidgetProps {
  title: string
  total: number
  /** Explains the total, which gets a sign that says so. */
  onTap?: () => void
}

/** What all lines come to. */
export function SharedTotalWidget({ title, total, onTap }: SharedTotalWidgetProps) {
  const Row = onTap ? 'button' : 'div'
  return (
    <Row className={styles.total} onClick={onTap}>
      {title}
      {onTap && <Icon icon={AppIcons.info} size={20} color="#ffd789" />}
      <b>{money(total)}</b>
    </Row>
  )
}
