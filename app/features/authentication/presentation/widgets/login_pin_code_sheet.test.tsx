// @vitest-environment happy-dom
import { act } from 'react'
import { createRoot } from 'react-dom/client'
import { expect, onTestFinished, test, vi } from 'vitest'
import { RootCubitProvider } from '@/app/core/cubit/cubit_provider'
import { injector } from '@/app/core/DI/service_locator'
import { ServerFailure } from '@/app/core/error/failures'
import { InternetCubit } from '@/app/core/internet/internet_cubit'
import type { ILoginRepository } from '../../data/repositories/login_repository'
import { LoginCubit } from '../cubit/login_cubit'
import { ValueTypesCubit } from '../cubit/value_types_cubit'
import { LoginPinCodeSheet } from './login_pin_code_sheet'

async function open(phone = '61234567') {
  vi.useFakeTimers()
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
  const repository = {
    resendOtp: vi.fn<ILoginRepository['resendOtp']>(async () => ({ value: undefined })),
    verifyOtp: vi.fn<ILoginRepository['verifyOtp']>(async () => ({ failure: new ServerFailure() })),
  }
  const values = new ValueTypesCubit()
  values.textFieldInputChanged(phone)
  const login = new LoginCubit(repository as never, {} as never, {} as never, () => {})
  injector.registerSingleton(ValueTypesCubit, values)
  injector.registerSingleton(LoginCubit, login)
  injector.registerSingleton(InternetCubit, new InternetCubit({ check: async () => true, listen: () => () => {} }))

  const place = document.body.appendChild(document.createElement('div'))
  const root = createRoot(place)
  onTestFinished(async () => {
    await act(async () => root.unmount())
    place.remove()
  })
  await act(async () =>
    root.render(
      <RootCubitProvider>
        <LoginPinCodeSheet />
      </RootCubitProvider>,
    ),
  )
  const pass = async (ms: number) => {
    for (; ms > 1000; ms -= 1000) await act(() => vi.advanceTimersByTimeAsync(1000))
    await act(() => vi.advanceTimersByTimeAsync(ms))
  }
  const buttons = () => Array.from(document.querySelectorAll('button'))
  const input = document.querySelector('input')!
  return {
    ...repository,
    pass,
    texts: () => document.body.textContent,
    isWrong: () => input.getAttribute('aria-invalid') === 'true',
    tap: (name: string) =>
      act(async () =>
        buttons()
          .find((button) => button.textContent.endsWith(name))
          ?.click(),
      ),
    type: (code: string) =>
      act(async () => {
        Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(input, code)
        input.dispatchEvent(new Event('input', { bubbles: true }))
      }),
  }
}

test('the fourth digit has the code checked, once, as it stands a moment later', async () => {
  const { type, pass, isWrong, verifyOtp } = await open()
  await type('12')
  expect(isWrong()).toBe(true)
  await type('1234')
  await type('123')
  await type('1235')
  expect(isWrong()).toBe(false)
  await pass(599)
  expect(verifyOtp).not.toHaveBeenCalled()
  await pass(1)
  expect(verifyOtp.mock.calls).toEqual([['1235', '']])
  await pass(200)
  expect(isWrong()).toBe(true)
  await type('1235.')
  await pass(600)
  await type('1236')
  await type('123')
  await pass(600)
  expect(verifyOtp).toHaveBeenCalledOnce()
})

test('after another code was sent, the next can be asked for 61 seconds later', async () => {
  const { tap, pass, texts, resendOtp } = await open()
  resendOtp.mockResolvedValueOnce({ failure: new ServerFailure() })
  await tap('Recibir llamada')
  await pass(10_000)
  await tap('Reenviar por SMS')
  expect(texts()).toContain('50...')
  await pass(50_000)
  expect(texts()).toContain(' 0...')
  expect(texts()).not.toContain('Reenviar por SMS')
  await pass(1000)
  expect(texts()).toContain('Reenviar por SMS')
  await tap('Reenviar por WhatsApp')
  expect(texts()).toContain('60...')
  // The phone lets no timer of a hidden app run.
  vi.setSystemTime(Date.now() + 120_000)
  await pass(1000)
  expect(texts()).toContain('Reenviar por WhatsApp')
})

test('a phone of seven digits gets no code by WhatsApp', async () => {
  const { texts } = await open('2123456')
  expect(texts()).toContain('Reenviar por SMS')
  expect(texts()).not.toContain('Reenviar por WhatsApp')
})
