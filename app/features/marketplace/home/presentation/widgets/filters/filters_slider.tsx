import type { CSSProperties } from 'react'
import { translate } from '@/app/core/localization/translate'
import styles from './filters_slider.module.css'

const max = 30

interface FiltersSliderProps {
  value: number
  onChanged: (value: number) => void
}

export function FiltersSlider({ value, onChanged }: FiltersSliderProps) {
  return (
    <input
      className={styles.slider}
      style={{ '--filled': `${(value / max) * 100}%` } as CSSProperties}
      type="range"
      aria-label={translate('distance')}
      max={max}
      step="any"
      value={value}
      onChange={({ target }) => onChanged(target.valueAsNumber)}
    />
  )
}
