import { expect, test } from 'vitest'
import { openPhone } from './phone'

test('an animation moves only in sight and where motion is welcome', async () => {
  const page = await openPhone('e2e/stage.html')
  await page.evaluate(() => void window.stage.stack.push('/loading'))
  const animation = page.getByRole('img', { name: 'Cargando' })
  await animation.locator('path').first().waitFor()

  const moves = async () => {
    const before = await animation.innerHTML()
    await page.waitForTimeout(400)
    return (await animation.innerHTML()) !== before
  }
  expect(await moves()).toBe(false)
  await page.emulateMedia({ reducedMotion: 'no-preference' })
  await expect.poll(moves).toBe(true)
  await animation.evaluate((box) => box.closest('section')!.scrollTo(0, 1000))
  await expect.poll(moves).toBe(false)
})
