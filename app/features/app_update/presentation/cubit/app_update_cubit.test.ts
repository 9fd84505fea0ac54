import { expect, test, vi } from 'vitest'
import { device } from '@/app/core/device/device'
import { preferences } from '@/app/core/preferences/preferences'
import { AppUpdateRepositoryImpl } from '../../data/repositories/app_update_repository'
import { AppUpdateLocalSource } from '../../data/sources/app_update_local_source'
import { AppUpdateCubit } from './app_update_cubit'
import { AppUpdateStateForceUpdate, AppUpdateStateInitial, AppUpdateStateSoftUpdate } from './app_update_state'

const store = 'https://store.example'
const force = new AppUpdateStateForceUpdate(store)
const soft = new AppUpdateStateSoftUpdate(store)
const none = new AppUpdateStateInitial()

const today = new Date(2024, 4, 1, 0, 10)

test.each([
  { installed: '2.3.0', minimum: '2.4.0', newest: '2.5.0', asked: '2024-05-01 00:05:00.000', state: force },
  { installed: '2.3.0', minimum: '2.0.0', newest: '2.3.1', asked: '', state: soft },
  { installed: '2.3.0', minimum: '2.0.0', newest: '2.3.1', asked: '2024-05-01 00:05:00.000', state: none },
  { installed: '2.3.0', minimum: '2.0.0', newest: '2.3.1', asked: '2024-04-30 23:30:00.000', state: soft },
  { installed: '2.3.0', minimum: '2.0.0', newest: '2.3', asked: '', state: none },
  { installed: '2.4.0', minimum: '2.1.0', newest: '2.3.9', asked: '', state: none },
  { installed: '2.4.0', minimum: '2.0.0', newest: '2.4.0-beta.2', asked: '', state: none },
  { installed: '2.4.0-beta.2', minimum: '2.4.0-beta', newest: '2.4.0-beta.11+5', asked: '', state: soft },
  { installed: '2.10.0', minimum: '2.9.9.5', newest: '2.10.0+7', asked: '', state: none },
])(
  'version $installed with $minimum to $newest, asked "$asked"',
  async ({ installed, minimum, newest, asked, state }) => {
    vi.useFakeTimers({ now: today })
    vi.spyOn(device.information, 'read').mockResolvedValue({ appVersion: installed } as never)
    await preferences.set({ dateAppUpdate: asked })
    const cubit = new AppUpdateCubit(new AppUpdateRepositoryImpl(new AppUpdateLocalSource()))
    const android = { package: 'zuvi', current_version: newest, min_version: minimum, download_url: store }
    await cubit.manipulateData({ message: { platforms: { android } } })
    expect(cubit.state).toStrictEqual(state)
    const isAskedAnew = asked !== '' && state === soft
    expect(preferences.dateAppUpdate).toBe(isAskedAnew ? '2024-05-01 00:10:00.000' : asked)
  },
)

test('a version that is none ends the check', async () => {
  vi.spyOn(device.information, 'read').mockResolvedValue({ appVersion: '1.0' } as never)
  const cubit = new AppUpdateCubit(new AppUpdateRepositoryImpl(new AppUpdateLocalSource()))
  const android = { package: 'zuvi', current_version: '2.0.0', min_version: '', download_url: store }
  await expect(cubit.manipulateData({ message: { platforms: { android } } })).rejects.toThrow('Not a version')
  expect(cubit.state).toStrictEqual(none)
})
