import styles from './shared_title_input_sheet.module.css'

/** Names the field below it in a sheet. */
export function SharedTitleInputSheet({ title }: { title: string }) {
  return <p className={styles.title}>{title}</p>
}
