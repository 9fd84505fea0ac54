import { beforeEach, expect, test } from 'vitest'
import { NoInternetFailure } from '@/app/core/error/failures'
import { preferences } from '@/app/core/preferences/preferences'
import { CashResponse } from '../../data/models/cash_response'
import type { IWalletRepository } from '../../data/repositories/wallet_repository'
import { WalletCashCubit } from './wallet_cash_cubit'

beforeEach(() => preferences.set({ token: 'own' }))

/** Each request gets the next amount, or fails where there is none. */
function create(...amounts: (number | undefined)[]) {
  const getCashZUVI = async () => {
    const amount = amounts.shift()
    return amount === undefined ? { failure: new NoInternetFailure() } : { value: CashResponse.fromJson({ amount }) }
  }
  return new WalletCashCubit({ getCashZUVI } as unknown as IWalletRepository)
}

test('a balance shows once it is known, and stays while or when there is no newer one', async () => {
  const cubit = create(undefined, 3.25, undefined)
  const shown: unknown[] = []
  for (let load = 0; load < 3; load++) {
    const loading = cubit.getCashZuvi()
    shown.push(cubit.state.amount)
    await loading
    shown.push(cubit.state.amount)
  }
  expect(shown).toEqual([undefined, undefined, undefined, 3.25, 3.25, 3.25])
})

test('nobody sees the balance of who was signed in before', async () => {
  const cubit = create(3.25)
  const loading = cubit.getCashZuvi()
  cubit.forgetCustomer()
  await loading
  expect(cubit.state.amount).toBe(0)
})
