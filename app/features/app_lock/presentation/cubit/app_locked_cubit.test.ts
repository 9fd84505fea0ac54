import { expect, test } from 'vitest'
import { ServerFailure } from '@/app/core/error/failures'
import { AppLockModel } from '../../data/models/app_lock_model'
import type { AppLockRepositoryImpl } from '../../data/repositories/app_lock_repository'
import { AppLockedCubit } from './app_locked_cubit'
import { AppLockedStateInitial, AppLockedStateLocked, AppLockedStateUnlocked } from './app_locked_state'

const technical = 'application-technical'
const market = 'application-market'
const initial = new AppLockedStateInitial()

function create() {
  const answers: unknown[] = []
  const repository = {
    checkIfAppisDown: async () =>
      answers.length ? { value: AppLockModel.fromJson(answers.shift()) } : { failure: new ServerFailure() },
  }
  const cubit = new AppLockedCubit(repository as unknown as AppLockRepositoryImpl)
  const states: unknown[] = []
  cubit.listen((state) => states.push(state))
  const ask = (answer: object) => (answers.push(answer), cubit.checkIfAppisDown())
  return { cubit, states, ask }
}

test('a lock is announced once, replaced by another header, and lifted by the live connection', async () => {
  const { cubit, states, ask } = create()
  cubit.appLocked(market)
  cubit.socketOnNotifications('nonsense')
  cubit.appLocked(market)
  cubit.appLocked(technical)
  await ask({ enabled: true, errorCode: market })
  await cubit.checkIfAppisDown()
  cubit.socketOnNotifications({ message: { enabled: false, errorCode: [technical] } })
  cubit.socketOnNotifications({ message: { enabled: false, errorCode: [technical] } })
  await Promise.resolve()
  const [locked, replaced] = [market, technical].map((code) => new AppLockedStateLocked(code))
  expect(states).toStrictEqual([locked, replaced, initial, new AppLockedStateUnlocked(technical)])
})

test('a lock that is lifted without its name is lifted, and nothing covers an app that works', async () => {
  const { cubit, ask } = create()
  cubit.appLocked(technical)
  await ask({ enabled: false, errorCode: '' })
  expect(cubit.state).toStrictEqual(new AppLockedStateUnlocked(technical))

  cubit.appLocked(technical)
  cubit.changeModalIsOpenLock(true)
  cubit.appLocked(market)
  await ask({ enabled: false, errorCode: market })
  expect(cubit.state).toStrictEqual(new AppLockedStateUnlocked(technical))
})
