import { expect, test } from 'vitest'
import { InternetCubit } from './internet_cubit'

test('a slow check does not undo what was found meanwhile', async () => {
  let report = (_isConnected: boolean) => {}
  const answers: ((isConnected: boolean) => void)[] = []
  const cubit = new InternetCubit({
    check: () => new Promise((answer) => answers.push(answer)),
    listen: (listener) => ((report = listener), () => {}),
  })
  const slow = cubit.changeState()
  report(true)
  answers[0]!(false)
  await slow
  expect(cubit.state.hasConnection).toBe(true)
  const later = cubit.changeState()
  answers[1]!(false)
  await later
  expect(cubit.state.hasConnection).toBe(false)
})

test('the banner is asked for by a failed request, but shown only once the phone is known to be offline', async () => {
  let report = (_isConnected: boolean) => {}
  let isOnline = true
  const cubit = new InternetCubit({
    check: async () => isOnline,
    listen: (listener) => {
      report = listener
      return () => {}
    },
  })
  const isBannerShown = () => !cubit.state.hasConnection && cubit.state.showWidget

  expect(cubit.state.checkConnection).toBe(true)
  cubit.showWidget()
  expect(isBannerShown()).toBe(false)

  isOnline = false
  expect(await cubit.hasConnection()).toBe(false)
  expect(isBannerShown()).toBe(false)
  await cubit.changeState()
  expect(isBannerShown()).toBe(true)

  report(true)
  expect(String(cubit.state)).toBe('InternetState(hasConnection: true, checkConnection: false, showWidget: false)')
})
