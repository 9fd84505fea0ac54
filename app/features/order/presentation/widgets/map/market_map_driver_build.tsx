import { useEffect } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import { MapRenderCubit } from '@/app/features/location/presentation/cubit/map_render_cubit'
import type { MarketOrderModel } from '../../../data/models/market_order_model'
import { isOrderInACompletedState } from '../../../enums/enum_order_status'
import { DriverPositionCubit } from '../../cubit/driver_position_cubit'
import { MapOrderMarketPlace } from './map_order_marketplace'

interface MarketMapDriverBuildProps {
  order: MarketOrderModel
  coveredHeight: number
}

const pollMs = 5000

/** The map of an order, which asks where the courier is until the order has ended. */
export function MarketMapDriverBuild(props: MarketMapDriverBuildProps) {
  return (
    <CubitProvider type={DriverPositionCubit}>
      <FollowedOrder {...props} />
    </CubitProvider>
  )
}

function FollowedOrder({ order, coveredHeight }: MarketMapDriverBuildProps) {
  const cubit = useCubit(DriverPositionCubit)
  const position = useCubitState(DriverPositionCubit)
  const isShown = useCubitState(MapRenderCubit)
  const isOver = isOrderInACompletedState(order.orderStatus)
  const fleetId = order.orderDetails?.fleet?.fleetId
  useEffect(() => {
    if (isOver || fleetId === undefined) return
    const timer = setInterval(() => void cubit.getDriverPosition(`${fleetId}`), pollMs)
    return () => clearInterval(timer)
  }, [cubit, isOver, fleetId])
  return (
    isShown && (
      <MapOrderMarketPlace order={order} driverPosition={isOver ? undefined : position} coveredHeight={coveredHeight} />
    )
  )
}
