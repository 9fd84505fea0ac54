import { useEffect, useRef, useState } from 'react'
import { translate } from '@/app/core/localization/translate'
import { usePage } from '@/app/core/routes/page'
import { AppIcons } from '@/zuvi_ds/icons/app_icons'
import { Icon } from '@/zuvi_ds/icons/icon'
import type { MerchantItemModel } from '../../data/models/merchant_item_model'
import styles from './item_details_item_description.module.css'

/** The beginning of the description, and where it goes on, a way to the rest. */
export function ItemDetailsItemDescription({ item }: { item: MerchantItemModel }) {
  const page = usePage()
  const description = item.description.trim()
  const text = useRef<HTMLParagraphElement>(null)
  const [isCut, setIsCut] = useState(false)
  useEffect(() => {
    if (!text.current) return undefined
    const observer = new ResizeObserver(([entry]) => setIsCut(entry!.target.scrollHeight > entry!.target.clientHeight))
    observer.observe(text.current)
    return () => observer.disconnect()
  }, [description])

  if (!description) return null
  const showAll = () => void page.push('/item_details/description', { extra: { description } })
  return (
    <section className={`card ${styles.description}`}>
      <h2 className="title">{translate('merchant_details_item_description')}</h2>
      <p ref={text}>{description}</p>
      {isCut && (
        <button onClick={showAll}>
          {translate('merchant_details_show_full_item_description')}
          <Icon icon={AppIcons.arrowRight} size={16} />
        </button>
      )}
    </section>
  )
}
