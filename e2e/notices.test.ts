import { expect, test } from 'vitest'
import { openPhone } from './phone'
import { standIn } from './stand_in'

test('home tells while nothing can be ordered or the phone is offline, and its tabs can be used meanwhile', async () => {
  const page = await openPhone('#/home')
  const openTab = async (name: string) => {
    await page.getByRole('tab', { name }).tap()
    await page.getByRole('tab', { name, selected: true }).waitFor()
  }
  const lock = page.getByRole('button', { name: 'Volvemos en unos minutos' })
  const isTold = async (enabled: boolean) => {
    await standIn(page).emit('app_lock', { message: { enabled, errorCode: ['application-market'] } })
    return (await lock.count()) > 0
  }
  await expect.poll(() => isTold(true)).toBe(true)
  await openTab('Restaurantes')
  await lock.tap()
  await page.getByRole('dialog', { name: 'Volvemos pronto' }).waitFor()
  await page.goBack()
  await page.getByRole('button', { name: 'Entendido' }).tap()
  await page.getByRole('dialog').waitFor({ state: 'detached' })
  await expect.poll(() => isTold(false)).toBe(false)

  const offline = page.getByText('No hay conexión a internet')
  await page.context().setOffline(true)
  await offline.waitFor()
  await openTab('Inicio')
  await page.context().setOffline(false)
  await offline.waitFor({ state: 'detached' })
})
