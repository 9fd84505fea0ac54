// @vitest-environment happy-dom
import { act } from 'react'
import { createRoot } from 'react-dom/client'
import { expect, test, vi } from 'vitest'
import { RootCubitProvider } from '@/app/core/cubit/cubit_provider'
import { injector } from '@/app/core/DI/service_locator'
import { LoadingBtnCubit } from '../../cubit/loading_btn_cubit'
import { SharedErrorModalWithLoadableButton } from './shared_error_modal_with_loadable_button'

test('the button is ready on every new card, busy while it works, and done for good', async () => {
  vi.useFakeTimers()
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
  const loadingBtn = new LoadingBtnCubit()
  injector.registerSingleton(LoadingBtnCubit, loadingBtn)
  const open = async () => {
    const root = createRoot(document.body)
    await act(async () =>
      root.render(
        <RootCubitProvider>
          <SharedErrorModalWithLoadableButton
            title="Debes $ 7.50"
            image=""
            btnName="Pagar"
            onPressed={() => void loadingBtn.executeLoading()}
          />
        </RootCubitProvider>,
      ),
    )
    return root
  }
  const button = () => document.querySelector('button')!
  const look = () => ({ isDead: button().disabled, isBusy: button().ariaBusy ?? button().getAttribute('aria-busy') })

  for (const _card of ['first', 'next']) {
    const root = await open()
    expect(look()).toEqual({ isDead: false, isBusy: 'false' })
    await act(async () => button().click())
    expect(look()).toEqual({ isDead: true, isBusy: 'true' })
    await act(() => vi.advanceTimersByTimeAsync(1300))
    expect(look()).toEqual({ isDead: true, isBusy: 'false' })
    await act(async () => root.unmount())
  }

  // What the card before has begun ends late.
  const root = await open()
  await act(async () => button().click())
  await act(async () => root.unmount())
  await open()
  await act(() => vi.advanceTimersByTimeAsync(1300))
  expect(look()).toEqual({ isDead: false, isBusy: 'false' })
})
