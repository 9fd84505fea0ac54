import { beforeEach, expect, test, vi } from 'vitest'
import { forgetCustomer } from '@/app/core/cubit/cubit'
import { DebtPartiallyPaidException, ServerException, V3PaymentException } from '@/app/core/error/exceptions'
import { ServerFailure } from '@/app/core/error/failures'
import { preferences } from '@/app/core/preferences/preferences'
import type { IOrdersRepository } from '@/app/features/order/data/repositories/orders_repository'
import { CardResponseModel } from '@/app/features/wallet/data/models/card_response_model'
import type { IWalletRepository } from '@/app/features/wallet/data/repositories/wallet_repository'
import { CardListCubit } from '@/app/features/wallet/presentation/cubit/card_list_cubit'
import { EnumApisVersion } from '@/app/utils/calls/util_api_version'
import { AllDebtInfoModel } from '../../data/models/all_debt_info_model'
import { DebtRepositoryImpl } from '../../data/repositories/debt_repository'
import type { IDebtRemoteSource } from '../../data/sources/debt_remote_source'
import { CancelDebtCubit } from './cancel_debt_cubit'
import { DebtInfoCubit } from './debt_info_cubit'

beforeEach(() => preferences.set({ token: 'own' }))

const answers = {
  paid: () => ({ debtAlreadyPaid: false }),
  'paid already': () => ({ debtAlreadyPaid: true }),
  'paid in part': () => {
    throw new DebtPartiallyPaidException()
  },
  'card refused': () => {
    throw new V3PaymentException('insufficient_funds', 'No funds', 'Take another')
  },
  failed: () => {
    throw new ServerException()
  },
}

const createCard = (id: string, ccexp: string, defaultCard = false) =>
  new CardResponseModel({ id, ccexp, defaultCard, createdAt: new Date() } as CardResponseModel)

const good = createCard('good', '12/48', true)
const expired = createCard('expired', '12/20')

/** The wallet holds the cards; of the debts, 20 remain when they are asked for again. */
function create({ v2 = 'paid', v3 = 'paid', cards = [good] }: Record<string, string | CardResponseModel[]> = {}) {
  const cancelV3Debt = vi.fn(async () => answers[v3 as keyof typeof answers]())
  const remoteSource = {
    owed: 20,
    getDebt: async (version: EnumApisVersion) => (version === EnumApisVersion.v3 ? remoteSource.owed : 0),
    cancelV2Debt: async () => void answers[v2 as keyof typeof answers](),
    cancelV3Debt,
  }
  const updateCustomerVault = vi.fn(
    async () => ({ value: undefined }) as { value: undefined } | { failure: ServerFailure },
  )
  const wallet = { updateCustomerVault, getAllCustomerVault: async () => ({ value: cards }) }
  const repository = new DebtRepositoryImpl(
    remoteSource as unknown as IDebtRemoteSource,
    { getOrders: async () => ({ value: { orders: [] } }) } as unknown as IOrdersRepository,
    wallet as unknown as IWalletRepository,
  )
  const debtInfo = new DebtInfoCubit(repository)
  const cardList = new CardListCubit(wallet as unknown as IWalletRepository)
  const cubit = new CancelDebtCubit(repository, debtInfo, cardList)
  return { cubit, debtInfo, remoteSource, cancelV3Debt, updateCustomerVault }
}

const owing = (debtIndia: number, debtPanama: number) =>
  new AllDebtInfoModel({ debtIndia, debtPanama, ordersWithDebt: [] })

function told({ state }: CancelDebtCubit): string {
  if (state.status === 'paid') return `paid ${state.amount}`
  if (state.status === 'paid_before') return `already paid ${state.amount}`
  if (state.status === 'paid_in_part') return `paid ${state.paidDebt}, owing ${state.pendingDebt}`
  return state.status === 'card_refused' ? `${state.title}. ${state.content}` : state.status
}

test.each([
  // What is owed from before was paid …
  ['paid', 'paid', 'paid 34.13'],
  ['paid', 'paid already', 'already paid 34.13'],
  ['paid', 'paid in part', 'paid 6.5, owing 27.63'],
  ['paid', 'card refused', 'paid 6.5, owing 27.63'],
  ['paid', 'failed', 'paid 6.5, owing 27.63'],
  // … or not.
  ['failed', 'paid', 'paid 27.63, owing 6.5'],
  ['failed', 'paid already', 'paid 27.63, owing 6.5'],
  ['failed', 'paid in part', 'paid 14.13, owing 20'],
  ['failed', 'card refused', 'No funds. Take another'],
  ['failed', 'failed', 'failed'],
])('two settlements that end with "%s" and "%s" tell "%s"', async (v2, v3, message) => {
  const { cubit } = create({ v2, v3 })
  await cubit.cancelAllDebts(owing(6.5, 27.63))
  expect(told(cubit)).toBe(message)
})

test.each([
  [owing(0, 27.63), 'card refused', 'No funds. Take another'],
  [owing(0, 27.63), 'paid in part', 'paid 7.63, owing 20'],
  [owing(0, 27.63), 'paid already', 'already paid 27.63'],
  [owing(6.5, 0), 'failed', 'paid 6.5'],
])('%s is settled by itself: "%s" tells "%s"', async (debts, v3, message) => {
  const { cubit } = create({ v3 })
  await cubit.cancelAllDebts(debts)
  expect(told(cubit)).toBe(message)
})

test('the card that will be charged must last; another one leads on, and becomes the default card first', async () => {
  const { cubit, cancelV3Debt, updateCustomerVault } = create({
    cards: [good, expired.copyWith({ defaultCard: true })],
  })
  await cubit.cancelAllDebts(owing(5, 5))
  expect(told(cubit)).toMatch(/^Tu tarjeta venció/)
  expect(cancelV3Debt).not.toHaveBeenCalled()

  if (cubit.state.status === 'card_refused') cubit.state.retryWithCard(good)
  await vi.waitFor(() => expect(told(cubit)).toBe('paid 10'))
  expect(updateCustomerVault).toHaveBeenCalledWith(expect.objectContaining({ cvv: '*' }), 'good', true)

  updateCustomerVault.mockResolvedValue({ failure: new ServerFailure() })
  cancelV3Debt.mockClear()
  await cubit.cancelAllDebts(owing(0, 5), good)
  expect(told(cubit)).toBe('failed')
  expect(cancelV3Debt).not.toHaveBeenCalled()
})

test('nothing is charged while a payment runs, and nobody hears of a customer who has left', async () => {
  const { cubit, debtInfo, cancelV3Debt } = create()
  await debtInfo.getUserDebtDetailed()
  const late = debtInfo.getUserDebtDetailed()
  const first = cubit.cancelAllDebts(owing(0, 5))
  await cubit.cancelAllDebts(owing(0, 5))
  await cubit.cancelDebtV2(5, true)
  forgetCustomer()
  await Promise.all([first, late])
  expect(cancelV3Debt).toHaveBeenCalledTimes(1)
  expect([told(cubit), debtInfo.state.totalDebt]).toEqual(['initial', undefined])
})

test.each([
  [20, 'paid 7.63, owing 20'],
  [0, 'paid 27.63'],
  [27.63, 'failed'],
])('a payment whose answer is lost counts when less is owed afterwards: %s tells "%s"', async (owed, message) => {
  const { cubit, debtInfo, remoteSource } = create({ v3: 'failed' })
  remoteSource.owed = 27.63
  await debtInfo.getUserDebtDetailed()
  remoteSource.owed = owed
  await cubit.cancelAllDebts(owing(0, 27.63))
  expect(told(cubit)).toBe(message)
})
