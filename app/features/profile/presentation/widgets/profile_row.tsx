import styles from './profile_row.module.css'

interface ProfileRowProps {
  image: string
  /** Some pictures fill their place more than others. */
  imageWidth?: number
  text: string
  onTap: () => void
}

export function ProfileRow({ image, imageWidth = 28, text, onTap }: ProfileRowProps) {
  return (
    <button className={styles.row} onClick={onTap}>
      <span className={styles.sign}>
        <img src={image} width={imageWidth} alt="" />
      </span>
      {text}
    </button>
  )
}
