import { useState, type ReactNode } from 'react'
import { translate } from '@/app/core/localization/translate'
import { useReconnected } from '@/app/utils/hooks/use_reconnected'
import { wait } from '@/app/utils/time/wait'
import { Spinner } from '../spinner/spinner'
import { MessagePanel } from './message_panel'

interface FailurePanelProps {
  message?: ReactNode
  color?: string
  /** Without a moment for the network to recover. */
  isImmediate?: boolean
  /** A new attempt is under way. */
  isLoading?: boolean
  onRetry: () => void
}

/** Stands in the place of what could not be loaded. It is loaded anew at a tap, and by itself once the phone is online. */
export function FailurePanel({
  message = translate('trouble_loading'),
  color = 'var(--biz)',
  isImmediate = false,
  isLoading = false,
  onRetry,
}: FailurePanelProps) {
  const [isWaiting, setIsWaiting] = useState(false)
  useReconnected(onRetry)
  const retry = async () => {
    if (!isImmediate) {
      setIsWaiting(true)
      await wait(2000)
      setIsWaiting(false)
    }
    onRetry()
  }
  const spinner = (
    <span style={{ padding: '9.5px' }}>
      <Spinner size={25} stroke={2} color={color} />
    </span>
  )
  return isLoading || isWaiting ? (
    <MessagePanel isFailure message={message} wayOut={spinner} />
  ) : (
    <MessagePanel
      isFailure
      message={message}
      color={color}
      wayOut={translate('refresh')}
      onWayOut={() => void retry()}
    />
  )
}
