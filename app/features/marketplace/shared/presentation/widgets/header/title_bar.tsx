import { BackButton } from './back_button'
import styles from './title_bar.module.css'

interface TitleBarProps {
  title: string
  height: number
  /** Where the arrow leads, if not simply back. */
  onBack?: () => void
}

/** The title of a page that is all about one thing. It scrolls away with the page. */
export function TitleBar({ title, height, onBack }: TitleBarProps) {
  return (
    <header className={styles.bar} style={{ height }}>
      <BackButton size={24} onTap={onBack} />
      <h1 className="title">{title}</h1>
    </header>
  )
}
