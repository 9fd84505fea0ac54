import type { CSSProperties } from 'react'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { usePage } from '@/app/core/routes/page'
import { businessTypes } from '@/app/features/marketplace/merchants/data/models/business_type_model'
import { Icon } from '@/zuvi_ds/icons/icon'
import { tabNameOf } from '../../../utils/tab_name_of'
import styles from './home_bottom_nav_bar.module.css'

interface HomeBottomNavBarProps {
  selectedIndex: number
  onSelect: (index: number) => void
}

/** The home tabs as round icons. Promotions have a page of their own. */
export function HomeBottomNavBar({ selectedIndex, onSelect }: HomeBottomNavBarProps) {
  const page = usePage()
  const openPromotions = () => void page.push('/merchant_list/promotions')
  return (
    <nav className={styles.bar} role="tablist">
      {businessTypes.map(({ id, name, keyword, color }, index) => (
        <button
          key={id}
          className={styles.tab}
          style={{ '--biz': color } as CSSProperties}
          role="tab"
          aria-label={tabNameOf({ id, name })}
          aria-selected={index === selectedIndex}
          onClick={keyword === 'promo' ? openPromotions : () => onSelect(index)}
        >
          <Icon icon={BusinessTypeConstanst.getIconFromBusinessId(id)} size={32} />
        </button>
      ))}
    </nav>
  )
}
