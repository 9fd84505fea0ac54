import { expect, test, vi } from 'vitest'
import { ServerFailure } from '@/app/core/error/failures'
import { AllDebtInfoModel } from '../../data/models/all_debt_info_model'
import type { IDebtRepository } from '../../data/repositories/debt_repository'
import { DebtInfoCubit } from './debt_info_cubit'

const owing = (debtIndia: number) => ({ value: new AllDebtInfoModel({ debtIndia, debtPanama: 0, ordersWithDebt: [] }) })
const failed = { failure: new ServerFailure() }

test('a late failure does not undo what has been learnt since', async () => {
  const ask = vi.fn<IDebtRepository['getUserDebtDetailed']>()
  const cubit = new DebtInfoCubit({ getUserDebtDetailed: ask } as unknown as IDebtRepository)
  let fail = () => {}
  ask.mockReturnValueOnce(new Promise((resolve) => (fail = () => resolve(failed))))
  const late = cubit.getDebtInfo()
  ask.mockResolvedValueOnce(owing(5))
  await cubit.getUserDebtDetailed()
  fail()
  expect(await late).toEqual(failed)
  expect(cubit.state.status).toBe('loaded')
  ask.mockResolvedValueOnce(failed)
  await cubit.getDebtInfo()
  expect(cubit.state.status).toBe('failed')
})

test('what is known stays in sight while it is asked for behind it', async () => {
  const cubit = new DebtInfoCubit({ getUserDebtDetailed: async () => owing(5) } as unknown as IDebtRepository)
  await cubit.getUserDebtDetailed()
  void cubit.getUserDebtDetailed({ inPlace: true })
  expect(cubit.state.status).toBe('loaded')
  void cubit.getUserDebtDetailed()
  expect(cubit.state.status).toBe('loading')
})

test.each([
  [5, '3', 5],
  [0, '3', 3],
  [0, '', undefined],
])('who owes %d and is refused for "%s" owes %s', async (total, refusal, owed) => {
  const repository = { getUserDebtDetailed: async () => owing(total) } as unknown as IDebtRepository
  expect(await new DebtInfoCubit(repository).getDebtBehind(refusal)).toBe(owed)
})
