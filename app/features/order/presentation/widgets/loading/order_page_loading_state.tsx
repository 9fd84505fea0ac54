import { useEffect } from 'react'
import { loadMaps } from '@/app/features/location/presentation/widgets/map/map_implementation'
import { CustomShimmer, ShimmerShape } from '@/app/shared/presentation/widgets/shimmer/custom_shimmer'
import type { EnumOrderStatus } from '../../../enums/enum_order_status'
import type { EnumOrderType } from '../../../enums/enum_order_type'
import { hasMap, utilGetSpecificOrderStatus } from '../../../enums/order_status'
import styles from './order_page_loading_state.module.css'

interface OrderPageLoadingStateProps {
  status: EnumOrderStatus
  type: EnumOrderType
}

/** The shape of an order that is still loading. */
export function OrderPageLoadingState({ status, type }: OrderPageLoadingStateProps) {
  const isOnMap = hasMap(utilGetSpecificOrderStatus(type, status))
  return (
    <CustomShimmer>
      <div className={styles.header}>
        <ShimmerShape width={177} height={29} />
        <div className={styles.stages}>
          {Array.from({ length: 4 }, (_, index) => (
            <ShimmerShape key={index} height={4} />
          ))}
        </div>
      </div>
      {isOnMap ? <MapLoading /> : <ContentLoading />}
    </CustomShimmer>
  )
}

function MapLoading() {
  useEffect(() => void loadMaps(), [])
  return (
    <div className={styles.map}>
      <div className={styles.panel}>
        <div className={styles.driver}>
          <ShimmerShape width={75} height={70} borderRadius={15} />
          <div>
            <ShimmerShape width={190} height={13} />
            <ShimmerShape width={152} height={30} borderRadius={25} />
          </div>
        </div>
        <ContentLoading />
      </div>
    </div>
  )
}

const ContentLoading = () => (
  <div className={styles.content}>
    {Array.from({ length: 10 }, (_, index) => (
      <div key={index} className={styles.part}>
        <ShimmerShape width={190} height={13} />
        <ShimmerShape width={207} height={13} />
      </div>
    ))}
  </div>
)
