import { useEffect, useRef, type ComponentProps } from 'react'
import { usePage } from '@/app/core/routes/page'
import { SharedMerchantCategory } from '@/app/features/marketplace/shared/presentation/widgets/merchants/shared_merchant_category'
import { takeNoHastyTaps } from '@/app/utils/touch/take_no_hasty_taps'

/** A category of a home tab. Once selected, it comes into sight. */
export function HomeMerchantCategory(props: Omit<ComponentProps<typeof SharedMerchantCategory>, 'ref'>) {
  const { isSelected } = props
  const page = usePage()
  const chip = useRef<HTMLButtonElement>(null)
  useEffect(() => {
    // Under another page it would have to be laid out to be measured.
    if (!isSelected || !page.isInSight) return
    const { left } = chip.current!.getBoundingClientRect()
    const isInSight = left >= -40 && left <= 0.73 * innerWidth
    if (isInSight) return
    chip.current!.scrollIntoView({ behavior: 'smooth', block: 'nearest', inline: 'start' })
    takeNoHastyTaps(chip.current!.parentElement!)
  }, [isSelected, page])
  return <SharedMerchantCategory ref={chip} {...props} />
}
