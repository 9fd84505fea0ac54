import type { CSSProperties } from 'react'
import styles from './filters_slider.module.css'

const max = 30

interface FiltersSliderProps {
  label: string
  value: number
  onChanged: (value: number) => void
}

export function FiltersSlider({ label, value, onChanged }: FiltersSliderProps) {
  return (
    <input
      className={styles.slider}
      style={{ '--filled': `${(value / max) * 100}%` } as CSSProperties}
      type="range"
      aria-label={label}
      max={max}
      step="any"
      value={value}
      onChange={({ target }) => onChanged(target.valueAsNumber)}
    />
  )
}
