import { useEffect, useRef, type ComponentProps } from 'react'
import { SharedMerchantCategory } from '@/app/features/marketplace/shared/presentation/widgets/merchants/shared_merchant_category'
import { onceLaidOut } from '@/app/utils/touch/once_laid_out'
import { takeNoHastyTaps } from '@/app/utils/touch/take_no_hasty_taps'

/** A category of a home tab. Once selected, it comes into sight. */
export function HomeMerchantCategory(props: Omit<ComponentProps<typeof SharedMerchantCategory>, 'ref'>) {
  const { isSelected } = props
  const chip = useRef<HTMLButtonElement>(null)
  useEffect(() => {
    if (!isSelected) return
    return onceLaidOut(chip.current!, (chip) => {
      const { left } = chip.getBoundingClientRect()
      const isInSight = left >= -40 && left <= 0.73 * innerWidth
      if (isInSight) return
      chip.scrollIntoView({ behavior: 'smooth', block: 'nearest', inline: 'start' })
      takeNoHastyTaps(chip.parentElement!)
    })
  }, [isSelected])
  return <SharedMerchantCategory ref={chip} {...props} />
}
