import type { ReactNode } from 'react'
import styles from './icon_list_item.module.css'

interface IconListItemProps {
  label: string
  /** What it is, in one bold text. */
  text?: string
  /** In place of the text. */
  children?: ReactNode
}

/** A titled part of an order's details. */
export function IconListItem({ label, text, children = <b className={styles.text}>{text}</b> }: IconListItemProps) {
  return (
    <section className={styles.item}>
      <h3 className="two">{label}</h3>
      {children}
    </section>
  )
}
