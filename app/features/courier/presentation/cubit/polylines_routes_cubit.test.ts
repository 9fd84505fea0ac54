import { expect, test } from 'vitest'
import type { PolyLinesResponse } from '../../data/models/poly_lines_response'
import type { RouteMapModel } from '../../data/models/route_map_model'
import { PolylinesRoutesCubit } from './polylines_routes_cubit'

const way = (totalDistance: number, waypointOrder = [0, 1, 2]) =>
  ({ totalDistance, totalDuration: 90, waypointOrder }) as unknown as PolyLinesResponse

/** Answers when told to. */
function create() {
  const answers: ((value?: PolyLinesResponse) => void)[] = []
  const repository = {
    getPolylinesRemote: () =>
      new Promise((resolve) => answers.push((value) => resolve(value ? { value } : { failure: {} }))),
  }
  const cubit = new PolylinesRoutesCubit(repository as never)
  const ask = (optimize: boolean) => cubit.getPolyLinesOptimize([], optimize, false)
  return { cubit, ask, answers }
}
const stops = ['A', 'B', 'C', 'D'] as unknown as RouteMapModel[]

test('only a shorter way changes the order of the stops', async () => {
  const { cubit, ask, answers } = create()
  const plain = ask(false)
  answers[0]!(way(10_000))
  await plain
  expect(cubit.state).toMatchObject({ totalDistance: '10.00', totalDuration: 2 })

  const equal = ask(true)
  expect(cubit.state).toMatchObject({ isOptimized: true, totalDistance: '10.00' })
  answers[1]!(way(10_000))
  await equal
  expect(cubit.state).toMatchObject({ status: 'not_shorter', isOptimized: false, totalDistance: '10.00' })

  const shorter = ask(true)
  answers[2]!(way(9000, [2, 0, 1]))
  await shorter
  expect(cubit.state).toMatchObject({ status: 'loaded', isOptimized: true, totalDistance: '9.00' })
  expect(cubit.state.orderOf(stops).join('')).toBe('ADBC')

  await ask(false)
  expect(cubit.state.orderOf(stops).join('')).toBe('ABCD')
})

test('a failure puts the wish back, and answers that came too late count for nothing', async () => {
  const { cubit, ask, answers } = create()
  const plain = ask(false)
  answers[0]!(way(10_000))
  await plain
  const failing = ask(true)
  answers[1]!()
  await failing
  expect(cubit.state).toMatchObject({ status: 'failed', isOptimized: false, totalDistance: '10.00' })

  const late = ask(true)
  await ask(false)
  answers[2]!(way(1, [2, 1, 0]))
  await late
  expect(cubit.state).toMatchObject({ status: 'loaded', isOptimized: false, totalDistance: '10.00' })
})

test('the plain way is kept however late it comes, as long as the route is the same', async () => {
  const { cubit, ask, answers } = create()
  const first = ask(false)
  const failing = ask(true)
  answers[1]!()
  await failing
  answers[0]!(way(10_000))
  await first
  expect(cubit.state).toMatchObject({ status: 'loaded', isOptimized: false, totalDistance: '10.00' })

  cubit.emitInitState()
  const late = ask(false)
  cubit.emitInitState()
  answers[2]!(way(10_000))
  await late
  expect(cubit.state).toMatchObject({ status: 'initial', totalDistance: '0' })
})

test('the way of a customer whose session ran out waits for them alone; who signs in instead keeps their own', async () => {
  const { cubit, ask, answers } = create()
  const look = async () => {
    cubit.emitInitState()
    const looking = ask(false)
    answers.at(-1)!(way(10_000))
    await looking
  }
  await look()
  cubit.forgetCustomer({ mayReturn: true })
  expect(cubit.state.status).toBe('loaded')
  cubit.forgetCustomer({ isReplaced: true })
  expect(cubit.state.status).toBe('initial')

  cubit.forgetCustomer({ mayReturn: true })
  await look()
  cubit.forgetCustomer({ isReplaced: true })
  expect(cubit.state.status).toBe('loaded')
})
