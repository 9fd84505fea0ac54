import { expect, test, vi } from 'vitest'
import { payHeard } from './pay_heard'

test('whoever pays again after the phone has ended the app is first told that it may be paid, for some minutes', async () => {
  const pay = vi.fn(async () => 'paid')
  const payAgain = (payment: string) => payHeard(payment, 'unheard', pay)
  const endApp = () => void payHeard('cart', 'unheard', () => new Promise(() => {}))

  endApp()
  expect(await payAgain('cart')).toBe('unheard')
  expect(pay).not.toHaveBeenCalled()
  expect(await payAgain('cart')).toBe('paid')
  expect(await payAgain('cart')).toBe('paid')

  endApp()
  expect(await payAgain('another cart')).toBe('paid')

  endApp()
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000)
  expect(await payAgain('cart')).toBe('paid')
})
