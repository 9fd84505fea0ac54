import styles from './shared_tabs_switch_buttons.module.css'

export enum TabSelected {
  left = 'TabSelected.left',
  right = 'TabSelected.right',
}

interface SharedTabsSwitchButtonsProps {
  leftLabel: string
  rightLabel: string
  onTapLeft: () => void
  onTapRight: () => void
  selected: TabSelected
  selectedColor: string
}

/** Switches between two views. */
export function SharedTabsSwitchButtons({
  leftLabel,
  rightLabel,
  onTapLeft,
  onTapRight,
  selected,
  selectedColor,
}: SharedTabsSwitchButtonsProps) {
  const tabs = [
    { tab: TabSelected.left, label: leftLabel, onTap: onTapLeft },
    { tab: TabSelected.right, label: rightLabel, onTap: onTapRight },
  ]
  return (
    <div className={styles.switch}>
      {tabs.map(({ tab, label, onTap }) => (
        <button
          key={tab}
          className="one"
          aria-pressed={tab === selected}
          style={{ backgroundColor: tab === selected ? selectedColor : undefined }}
          onClick={onTap}
        >
          {label}
        </button>
      ))}
    </div>
  )
}
