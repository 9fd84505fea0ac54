import { expect, test } from 'vitest'
import { openPhone } from './phone'
import { standIn } from './stand_in'

test('the whole app is covered while the service is down, until a refresh finds it up again', async () => {
  const page = await openPhone('about:blank')
  const backend = standIn(page)
  await backend.answer('GET /customer/', { headers: { 'customer-down': 'application-technical' } })
  await backend.answer('app/status', { status: 200, body: { enabled: true, errorCode: 'application-technical' } })
  await page.addInitScript(() => localStorage.setItem('preferences.isFirstTime', 'false'))
  await page.goto('')
  const lock = page.getByRole('dialog', { name: 'Volvemos pronto' })
  await lock.waitFor()
  await page.keyboard.press('Escape')
  const stillDown = page.waitForResponse(/app\/status/)
  await lock.getByRole('button', { name: 'Reintentar' }).tap()
  await lock.getByRole('img', { name: 'Cargando' }).waitFor()
  await stillDown
  expect(await lock.isVisible()).toBe(true)

  await backend.answer('app/status', { status: 200, body: { enabled: false } })
  await lock.getByRole('button', { name: 'Reintentar' }).tap()
  await lock.waitFor({ state: 'detached' })
})

test('a version that must not be used any more interrupts the question whether to update', async () => {
  const page = await openPhone('#/home')
  await page.getByRole('button', { name: 'Tu cuenta' }).waitFor()
  const announce = (min_version: string) => {
    const android = { package: 'zuvi', current_version: '9.0.0', min_version, download_url: 'https://store.example' }
    return standIn(page).emit('app-version', { message: { platforms: { android } } })
  }
  const later = page.getByRole('button', { name: 'Ahora no' })
  await expect.poll(async () => (await announce('0.1.0'), later.isVisible())).toBe(true)
  await announce('9.0.0')
  await later.waitFor({ state: 'detached' })
  await page.getByRole('button', { name: 'Actualizar' }).waitFor()
})

test('an app that is too old leads to the store and nowhere else', async () => {
  const page = await openPhone('#/home')
  const android = {
    package: 'zuvi',
    current_version: '9.0.0',
    min_version: '9.0.0',
    download_url: 'https://store.example',
  }
  const update = page.getByRole('dialog', { name: 'Hay una versión nueva' })
  // Only what is sent once the live connection stands arrives.
  const announce = async () => {
    await standIn(page).emit('app-version', { message: { platforms: { android } } })
    return update.isVisible()
  }
  await expect.poll(announce).toBe(true)
  await page.keyboard.press('Escape')
  await update.getByRole('button', { name: 'Actualizar' }).tap()
  expect(await page.evaluate(() => window.device.links.opened)).toEqual(['https://store.example/'])
  expect(await update.getByRole('button').count()).toBe(1)

  await page.evaluate(() => window.device.links.receive('https://www.zuvi.example/corporate/1/merchant'))
  await page.locator('[data-place=covered]').waitFor({ state: 'attached' })
  await update.getByRole('button', { name: 'Actualizar' }).tap()
})
