import { expect, test, vi } from 'vitest'
import { ServerFailure } from '@/app/core/error/failures'
import type { Result } from '@/app/utils/calls/repository_generic_function'
import { MerchantModel } from '../../data/models/merchant_model'
import { SelectedMerchantCubit } from './selected_merchant_cubit'
import type { SelectedMerchantState } from './selected_merchant_state'

const a = new MerchantModel({
  id: 'a',
  isAvailable: false,
  day: [],
  merchantStatus: 1,
  closeSoon: false,
  openSoon: false,
  discounts: [],
})
const b = a.copyWith({ id: 'b' })

function create() {
  const answers: ((result: Result<MerchantModel>) => void)[] = []
  const getMerchantById = vi.fn(() => new Promise<Result<MerchantModel>>((resolve) => void answers.push(resolve)))
  const cubit = new SelectedMerchantCubit({
    getMerchantById,
    getMerchantByIdQuery: async () => ({ value: a.copyWith({ name: 'Elsewhere', merchantStatus: 2 }) }),
    getMerchantPairCategoryItems: vi.fn(),
  })
  const states: SelectedMerchantState[] = []
  cubit.listen((state) => states.push(state))
  return { cubit, answers, states }
}

test('a merchant is read anew, but whether it is available is what the list said', async () => {
  const { cubit, answers, states } = create()
  const first = cubit.getMerchantAndSetColor('#33CC99', a, { getMerchantItems: true })
  expect(cubit.state).toMatchObject({ merchant: a, merchantColor: '#33CC99' })
  answers[0]!({ value: a.copyWith({ name: 'A', isAvailable: true }) })
  await first
  const second = cubit.getMerchantAndSetColor('#33CC99', b)
  answers[1]!({ failure: new ServerFailure() })
  await second
  expect(states.map(({ merchant, isLoaded, getMerchantItems }) => [merchant, isLoaded, getMerchantItems])).toEqual([
    [a, false, false],
    [a.copyWith({ name: 'A' }), true, true],
    [b, false, false],
    [b, true, false],
  ])
})

test('a slow answer does not bring back a merchant that the customer has left', async () => {
  const { cubit, answers } = create()
  const first = cubit.getMerchantAndSetColor('#33CC99', a)
  cubit.selectMerchantAndColor('#0066CC', b)
  answers[0]!({ value: a })
  await first
  expect(cubit.state).toMatchObject({ merchant: b, merchantColor: '#0066CC' })
})

test('whoever comes back to a merchant learns that it has closed, unless they look at another by then', async () => {
  const { cubit } = create()
  cubit.selectMerchantAndColor('#0066CC', a)
  await cubit.refreshStatus()
  expect(cubit.state.merchant).toEqual(a.copyWith({ merchantStatus: 2 }))
  const late = cubit.refreshStatus()
  cubit.selectMerchantAndColor('#0066CC', b)
  await late
  expect(cubit.state.merchant).toBe(b)
})
