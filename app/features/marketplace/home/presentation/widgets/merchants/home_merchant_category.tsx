import { useEffect, useRef } from 'react'
import type { BusinessTypeModel } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import type { CategoryModel } from '@/app/features/marketplace/merchants/data/models/category_model'
import { SharedMerchantCategory } from '@/app/features/marketplace/shared/presentation/widgets/merchants/shared_merchant_category'

interface HomeMerchantCategoryProps {
  label: string
  /** Without it, the chip stands for all of them. */
  category?: CategoryModel
  businessType: BusinessTypeModel
  isSelected: boolean
  onTap: () => void
}

/** A category of a home tab. Once selected, it comes into sight. */
export function HomeMerchantCategory({ label, category, businessType, isSelected, onTap }: HomeMerchantCategoryProps) {
  const chip = useRef<HTMLButtonElement>(null)
  useEffect(() => {
    if (!isSelected) return
    const { left } = chip.current!.getBoundingClientRect()
    const isInSight = left >= -40 && left <= 0.73 * innerWidth
    if (!isInSight) chip.current!.scrollIntoView({ behavior: 'smooth', block: 'nearest', inline: 'start' })
  }, [isSelected])
  return (
    <SharedMerchantCategory
      ref={chip}
      label={label}
      businessTypeId={businessType.id}
      mnemonic={category && (category.mnemonico ?? '')}
      color={businessType.color ?? ''}
      isSelected={isSelected}
      onTap={onTap}
    />
  )
}
