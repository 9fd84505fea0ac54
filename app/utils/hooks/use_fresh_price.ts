import { usePage } from '@/app/core/routes/page'
import { useResumed } from './use_resumed'
import { useSignedIn } from './use_signed_in'

interface Price {
  /** Whether it can still be paid. */
  readonly isUpToDate: boolean
}

/** Asks for a price again when the customer returns to it after a while. */
export function useFreshPrice(price: Price, ask: () => Promise<void>): void {
  const page = usePage()
  const isSignedIn = useSignedIn()
  useResumed(() => {
    if (isSignedIn && page.isHere && !price.isUpToDate) void ask()
  })
}
