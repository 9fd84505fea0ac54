import { expect, test } from 'vitest'
import { openPhone } from './phone'
import { standIn } from './stand_in'

test('home tells while the phone is offline or nothing can be ordered, and no longer', async () => {
  const page = await openPhone('#/home')
  await page.getByRole('tab', { name: 'Home' }).waitFor()
  const offline = page.getByText('No hay conexión a internet')
  await page.context().setOffline(true)
  await offline.waitFor()
  await page.context().setOffline(false)
  await offline.waitFor({ state: 'detached' })

  const lock = page.getByRole('button', { name: 'Volvemos en unos minutos' })
  const isTold = async (enabled: boolean) => {
    await standIn(page).emit('app_lock', { message: { enabled, errorCode: ['application-market'] } })
    return (await lock.count()) > 0
  }
  // The live connection comes back later than the network, and 20 s later when it was just being made.
  await expect.poll(() => isTold(true)).toBe(true)
  await lock.tap()
  await page.getByRole('dialog', { name: 'Volvemos pronto' }).waitFor()
  await page.goBack()
  await page.getByRole('button', { name: 'Entendido' }).tap()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await expect.poll(() => isTold(false)).toBe(false)
})
