import styles from './notice_text.module.css'

/** What a notice says, beside its icon. */
export function NoticeText({ title, body }: { title: string; body?: string }) {
  return (
    <span className={styles.text}>
      {title}
      {body && <span className={styles.body}>{body}</span>}
    </span>
  )
}
