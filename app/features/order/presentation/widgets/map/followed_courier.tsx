import { useEffect, type ReactNode } from 'react'
import { useCubit, useCubitState } from '@/app/core/cubit/cubit_hooks'
import { CubitProvider } from '@/app/core/cubit/cubit_provider'
import type { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import type { OrderModel } from '../../../data/models/order_model'
import { isOrderInACompletedState } from '../../../enums/enum_order_status'
import { DriverPositionCubit } from '../../cubit/driver_position_cubit'

interface FollowedCourierProps {
  order: OrderModel
  /** How often the courier's position is asked for, in ms. Without it only the last one shows. */
  pollMs: number | undefined
  /** The map. */
  children: (position: ZuviLatLng | undefined) => ReactNode
}

/** Has a map show where the courier is until the order has ended. */
export function FollowedCourier(props: FollowedCourierProps) {
  return (
    <CubitProvider type={DriverPositionCubit}>
      <Map {...props} />
    </CubitProvider>
  )
}

function Map({ order, pollMs, children }: FollowedCourierProps) {
  const cubit = useCubit(DriverPositionCubit)
  const seen = useCubitState(DriverPositionCubit)
  const isOver = isOrderInACompletedState(order.orderStatus)
  const fleetId = order.orderDetails?.fleet?.fleetId.toString()
  useEffect(() => {
    if (isOver || fleetId === undefined || pollMs === undefined) return
    const timer = setInterval(() => void cubit.getDriverPosition(fleetId), pollMs)
    return () => clearInterval(timer)
  }, [cubit, isOver, fleetId, pollMs])
  // Another courier may have taken over.
  return children(!isOver && seen?.fleetId === fleetId ? seen?.place : undefined)
}
