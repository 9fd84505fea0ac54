import styles from './divider_widget.module.css'

/** The thin line between the rows of the account's pages. */
export function DividerWidget() {
  return <hr className={styles.divider} />
}
