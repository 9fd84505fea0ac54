import styles from './tinted_image.module.css'

interface TintedImageProps {
  src: string
  color: string
  width: number
  height: number
  /** What a screen reader says; a picture without it only decorates. */
  label?: string
}

/** A one-colour picture, painted in another colour. */
export function TintedImage({ src, color, width, height, label }: TintedImageProps) {
  const maskImage = `url("${src}")`
  return (
    <span
      className={styles.image}
      role={label ? 'img' : undefined}
      aria-label={label}
      style={{ width, height, backgroundColor: color, WebkitMaskImage: maskImage, maskImage }}
    />
  )
}
