import type { MerchantModel } from '@/app/features/marketplace/merchants/data/models/merchant_model'
import { VirtualList } from '@/app/shared/presentation/widgets/lists/virtual_list'
import { Spinner } from '@/app/shared/presentation/widgets/spinner/spinner'
import { HomeLoadingMerchant } from './home_loading_merchant'
import { HomeMerchantCard } from './home_merchant_card'
import styles from './home_merchant_cards.module.css'

interface HomeMerchantCardsProps {
  merchants: readonly MerchantModel[]
  showTopMark?: boolean
  itemMode?: boolean
  gap?: number
  /** Given as long as there are more merchants than these. */
  onNextPage?: () => void
}

/** The merchants of a list, which scrolls within the room that it is given. */
export function HomeMerchantCards({ merchants, showTopMark, itemMode, gap = 7, ...list }: HomeMerchantCardsProps) {
  return (
    <VirtualList
      entries={merchants}
      buildEntry={(merchant) => <HomeMerchantCard merchant={merchant} showTopMark={showTopMark} itemMode={itemMode} />}
      entryHeight={97}
      gap={gap}
      wideColumns={2}
      {...list}
    >
      <HomeListEnd hasMore={Boolean(list.onNextPage)} />
    </VirtualList>
  )
}

/** Follows the last card. More are announced by a sign on phones, by two cards on wide screens. */
export function HomeListEnd({ hasMore }: { hasMore: boolean }) {
  if (!hasMore) return <div className={styles.end} />
  return (
    <div className={styles.next}>
      <Spinner size={25} stroke={3} color="var(--brand-line)" />
      <HomeLoadingMerchant />
      <HomeLoadingMerchant />
    </div>
  )
}
