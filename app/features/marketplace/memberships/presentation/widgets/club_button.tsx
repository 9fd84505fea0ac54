import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import { closeKeyboard } from '@/app/utils/touch/close_keyboard'
import styles from './club_button.module.css'

interface ClubButtonProps {
  text: string
  /** One filled button a page; the others are lines or plain text. */
  look?: 'filled' | 'line' | 'plain'
  isEnabled?: boolean
  isLoading?: boolean
  onTap: () => void
}

/** The buttons of everything about memberships. */
export function ClubButton({ text, look = 'filled', isEnabled = true, isLoading = false, onTap }: ClubButtonProps) {
  const tap = () => {
    closeKeyboard()
    onTap()
  }
  return (
    <button
      className={`${look === 'plain' ? '' : 'pill'} ${styles.button}`}
      data-look={look}
      disabled={!isEnabled}
      aria-busy={isLoading}
      aria-label={text}
      onClick={() => isLoading || tap()}
    >
      {isLoading ? <Spinner size={22} stroke={3} color="currentColor" /> : text}
    </button>
  )
}
