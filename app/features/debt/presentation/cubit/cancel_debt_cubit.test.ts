import { beforeEach, expect, test, vi } from 'vitest'
import { forgetCustomer } from '@/app/core/cubit/cubit'
import {
  DebtPartiallyPaidException,
  NoInternetException,
  ServerException,
  V3PaymentException,
} from '@/app/core/error/exceptions'
import { ServerFailure } from '@/app/core/error/failures'
import { preferences } from '@/app/core/preferences/preferences'
import { getOrderFromJson, type OrderModel } from '@/app/features/order/data/models/order_model'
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
  'paid, but unanswered': () => {
    throw new NoInternetException()
  },
  'still at work': () => {
    throw new ServerException('504')
  },
}

const createCard = (id: string, ccexp: string, defaultCard = false) =>
  new CardResponseModel({ id, ccexp, defaultCard, createdAt: new Date() } as CardResponseModel)

const good = createCard('good', '12/48', true)
const expired = createCard('expired', '12/20')

const order = getOrderFromJson({
  _id: 'o',
  type: 'merchant',
  order_status: 'delivered',
  additional_info: { debt: 4.15 },
})!

const owing = (debtIndia: number, debtPanama: number) =>
  new AllDebtInfoModel({ debtIndia, debtPanama, ordersWithDebt: [] })

/** The wallet holds the cards; the backend knows what is left of the debts. */
function create({
  v2 = 'paid',
  v3 = 'paid',
  cards = [good],
  debts = owing(6.5, 27.63),
  ordersWithDebt = [] as readonly OrderModel[],
} = {}) {
  const owed = { [EnumApisVersion.v2]: debts.debtIndia, [EnumApisVersion.v3]: debts.debtPanama }
  const settle = (version: EnumApisVersion, how: string) => {
    if (how.startsWith('paid')) owed[version] = how === 'paid in part' ? 20 : 0
    return answers[how as keyof typeof answers]()
  }
  const cancelV3Debt = vi.fn(async () => settle(EnumApisVersion.v3, v3))
  const remoteSource = {
    getDebt: async (version: EnumApisVersion) => owed[version],
    cancelV2Debt: async () => void settle(EnumApisVersion.v2, v2),
    cancelV3Debt,
  }
  const updateCustomerVault = vi.fn(
    async () => ({ value: undefined }) as { value: undefined } | { failure: ServerFailure },
  )
  const wallet = { updateCustomerVault, getAllCustomerVault: async () => ({ value: cards }) }
  const orders = { getOrders: async () => ({ value: { orders: ordersWithDebt } }) }
  const repository = new DebtRepositoryImpl(
    remoteSource as unknown as IDebtRemoteSource,
    orders as unknown as IOrdersRepository,
    wallet as unknown as IWalletRepository,
  )
  const debtInfo = new DebtInfoCubit(repository)
  const cardList = new CardListCubit(wallet as unknown as IWalletRepository)
  const cubit = new CancelDebtCubit(repository, debtInfo, cardList)
  return { cubit, debtInfo, remoteSource, orders, cancelV3Debt, updateCustomerVault }
}

function told({ state }: CancelDebtCubit): string {
  if (state.status === 'paid') return `paid ${state.amount}`
  if (state.status === 'paid_before') return `already paid ${state.amount}`
  if (state.status === 'changed') return `owing ${state.amount}`
  if (state.status === 'paid_in_part') return `paid ${state.paidDebt}, owing ${state.pendingDebt}`
  return state.status === 'card_refused' ? `${state.title}. ${state.content}` : state.status
}

test.each([
  // What is owed from before was paid …
  ['paid', 'paid', 'paid 34.13'],
  ['paid', 'paid already', 'already paid 34.13'],
  ['paid', 'paid in part', 'paid 14.13, owing 20'],
  ['paid', 'card refused', 'paid 6.5, owing 27.63'],
  ['paid', 'failed', 'paid 6.5, owing 27.63'],
  ['paid', 'paid, but unanswered', 'paid 34.13'],
  ['paid', 'still at work', 'unknown'],
  // … or not.
  ['failed', 'paid', 'paid 27.63, owing 6.5'],
  ['failed', 'paid already', 'paid 27.63, owing 6.5'],
  ['failed', 'paid in part', 'paid 7.63, owing 26.5'],
  ['failed', 'card refused', 'No funds. Take another'],
  ['failed', 'failed', 'failed'],
  ['still at work', 'card refused', 'unknown'],
])('two settlements that end with "%s" and "%s" tell "%s"', async (v2, v3, message) => {
  const { cubit } = create({ v2, v3 })
  await cubit.cancelAllDebts(owing(6.5, 27.63))
  expect(told(cubit)).toBe(message)
})

test.each([
  [owing(0, 27.63), 'card refused', 'No funds. Take another'],
  [owing(0, 27.63), 'paid in part', 'paid 7.63, owing 20'],
  [owing(0, 27.63), 'paid already', 'already paid 27.63'],
  [owing(0, 27.63), 'paid, but unanswered', 'paid 27.63'],
  [owing(0, 27.63), 'still at work', 'unknown'],
  [owing(6.5, 0), 'failed', 'paid 6.5'],
])('%s is settled by itself: "%s" tells "%s"', async (debts, v3, message) => {
  const { cubit } = create({ v3, debts })
  await cubit.cancelAllDebts(debts)
  expect(told(cubit)).toBe(message)
})

test('nobody is charged another amount than they were asked for, be it that it changed or is not known', async () => {
  const { cubit, remoteSource, cancelV3Debt } = create({ ordersWithDebt: [order] })
  const cancelV2Debt = vi.spyOn(remoteSource, 'cancelV2Debt')
  await cubit.cancelAllDebts(owing(6.5, 22.63))
  expect(told(cubit)).toBe('owing 34.13')
  await cubit.cancelDebtV2(5, true)
  expect(told(cubit)).toBe('owing 6.5')
  await cubit.cancelDebtOrder(3, order)
  expect(told(cubit)).toBe('owing 4.15')
  remoteSource.getDebt = async () => 0
  await cubit.cancelDebtV2(6.5, true)
  expect(told(cubit)).toBe('already paid 6.5')
  remoteSource.getDebt = () => Promise.reject(new NoInternetException())
  await cubit.cancelDebtV2(6.5, true)
  expect(told(cubit)).toBe('failed')
  expect([cancelV2Debt, cancelV3Debt].flatMap(({ mock }) => mock.calls)).toEqual([])
})

test('a payment whose answer got lost is told by what is owed then, and by nothing else', async () => {
  // The backend adds without rounding.
  const unrounded = 1.1 + 2.2
  const { cubit } = create({ v2: 'paid, but unanswered', debts: owing(unrounded, 27.63) })
  await cubit.cancelDebtV2(unrounded, false)
  expect(told(cubit)).toBe('paid 3.3')

  const payAndGoOffline = async (meanwhile = () => {}) => {
    const { cubit, remoteSource } = create({ v2: 'paid, but unanswered' })
    const { cancelV2Debt } = remoteSource
    remoteSource.cancelV2Debt = () => {
      remoteSource.getDebt = () => Promise.reject(new NoInternetException())
      meanwhile()
      return cancelV2Debt()
    }
    await cubit.cancelDebtV2(6.5, false)
    return told(cubit)
  }
  expect(await payAndGoOffline()).toBe('unknown')
  // A session that ends meanwhile takes no money back.
  expect(await payAndGoOffline(forgetCustomer)).toBe('unknown')
})

test('a debt that comes up during a payment hides nothing of what was paid', async () => {
  const payWhileMoreIsOwed = async (v3: string) => {
    const { cubit, remoteSource, orders } = create({ v3 })
    const { getDebt, cancelV2Debt } = remoteSource
    remoteSource.cancelV2Debt = () => {
      orders.getOrders = async () => ({ value: { orders: [order] } })
      remoteSource.getDebt = async (version) => (await getDebt(version)) + (version === EnumApisVersion.v3 ? 4.15 : 0)
      return cancelV2Debt()
    }
    await cubit.cancelAllDebts(owing(6.5, 27.63))
    return told(cubit)
  }
  expect(await payWhileMoreIsOwed('paid in part')).toBe('paid 14.13, owing 24.15')
  expect(await payWhileMoreIsOwed('paid, but unanswered')).toBe('paid 34.13')
})

test('nobody is told amounts, or that nothing was paid, when a part was and the phone goes offline', async () => {
  const payAndGoOffline = async (debts: AllDebtInfoModel) => {
    const { cubit, remoteSource, cancelV3Debt } = create({ v3: 'paid in part', debts })
    remoteSource.cancelV3Debt = vi.fn(() => {
      remoteSource.getDebt = () => Promise.reject(new NoInternetException())
      return cancelV3Debt()
    })
    await cubit.cancelAllDebts(debts)
    return told(cubit)
  }
  expect(await payAndGoOffline(owing(0, 27.63))).toBe('unknown')
  expect(await payAndGoOffline(owing(6.5, 27.63))).toBe('unknown')
})

test('the card that will be charged must last; another one becomes the default card first', async () => {
  const { cubit, cancelV3Debt, updateCustomerVault } = create({
    cards: [good, expired.copyWith({ defaultCard: true })],
    debts: owing(5, 5),
  })
  await cubit.cancelAllDebts(owing(5, 5))
  expect(told(cubit)).toMatch(/^Tu tarjeta venció/)

  updateCustomerVault.mockResolvedValueOnce({ failure: new ServerFailure() })
  await cubit.cancelAllDebts(owing(5, 5), good)
  expect(told(cubit)).toBe('failed')
  expect(cancelV3Debt).not.toHaveBeenCalled()

  await cubit.cancelAllDebts(owing(5, 5), good)
  expect(told(cubit)).toBe('paid 10')
  expect(updateCustomerVault).toHaveBeenCalledWith(expect.objectContaining({ cvv: '*' }), 'good', true)
})

test('nothing is charged while a payment runs, and nobody hears of a customer who has left', async () => {
  const { cubit, debtInfo, cancelV3Debt } = create({ debts: owing(0, 5) })
  await debtInfo.getUserDebtDetailed()
  const late = debtInfo.getUserDebtDetailed()
  const first = cubit.cancelAllDebts(owing(0, 5))
  await cubit.cancelAllDebts(owing(0, 5))
  await cubit.cancelDebtV2(5, true)
  expect(told(cubit)).toBe('loading')
  forgetCustomer()
  await Promise.all([first, late])
  expect(cancelV3Debt).toHaveBeenCalledTimes(1)
  expect([told(cubit), debtInfo.state.totalDebt]).toEqual(['initial', undefined])
})
