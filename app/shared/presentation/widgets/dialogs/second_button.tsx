import styles from './second_button.module.css'

interface SecondButtonProps {
  text: string
  color: string
  fontWeight?: number
  onTap: () => void
}

/** The other way out of a message card, below its main button. */
export function SecondButton({ text, color, fontWeight = 400, onTap }: SecondButtonProps) {
  return (
    <button className={styles.button} style={{ color, fontWeight }} onClick={onTap}>
      {text}
    </button>
  )
}
