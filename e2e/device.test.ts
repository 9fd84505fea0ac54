import { expect, test } from 'vitest'
import { openPhone } from './phone'
import { standIn } from './stand_in'

test('the browser plays the phone, and a test can take its part', async () => {
  const page = await openPhone('')
  await page.context().grantPermissions(['notifications', 'clipboard-write'])

  const sizes = await page.evaluate(() => {
    const { insets, keyboard } = window.device
    const sizes = [insets.top]
    insets.set({ top: 24 })
    keyboard.set(300)
    const probe = document.body.appendChild(document.createElement('i'))
    probe.style.cssText = 'position: fixed; top: var(--inset-top); height: var(--keyboard-height)'
    const { top, height } = probe.getBoundingClientRect()
    return [...sizes, insets.top, top, keyboard.state, height]
  })
  expect(sizes).toEqual([0, 24, 24, 300, 300])

  const information = await page.evaluate(() => window.device.information.read())
  for (const text of Object.values(information)) expect(text).not.toBe('')

  const opened = await page.evaluate(async () => {
    const { links } = window.device
    const urls = ['whatsapp://send?text=Hola', 'javascript:alert(1)', `${location.origin}/?shared`]
    return Promise.all(urls.map((url) => links.open(url)))
  })
  expect(opened).toEqual([false, false, true])

  expect(await page.evaluate(() => window.device.pushMessages.requestPermission())).toBe(true)
  const lifecycle = page.evaluate(
    () => new Promise((resolve) => void window.device.lifecycle.listen((state) => resolve(state))),
  )
  await page.evaluate(() => document.dispatchEvent(new Event('freeze')))
  expect(await lifecycle).toBe('paused')
})

test('the app hears at once that the network is gone, and that it is back', async () => {
  const page = await openPhone('')
  await page.evaluate(() => {
    window.device.connectivity.listen((isConnected) => {
      document.title = isConnected ? 'Connected' : 'Disconnected'
    })
  })
  for (const isOffline of [true, false]) {
    await page.context().setOffline(isOffline)
    await page.waitForFunction((title) => document.title === title, isOffline ? 'Disconnected' : 'Connected')
  }
})

test('preferences outlive a reload, but for the one that got damaged', async () => {
  const page = await openPhone('e2e/stage.html')
  await page.evaluate(async () => {
    const { preferences } = window.stage
    await preferences.init()
    await preferences.set({ token: 'jwt', latitude: 8.9, userName: 'Ana' })
    localStorage.setItem('preferences.userName', '"An')
  })
  await page.reload()
  const values = await page.evaluate(async () => {
    const { preferences } = window.stage
    await preferences.init()
    return [preferences.token, preferences.latitude, preferences.userName]
  })
  expect(values).toEqual(['jwt', 8.9, 'anonymousUser'])
})

test('what nobody catches is recorded under its own name, and ends nothing', async () => {
  const page = await openPhone('#/profile')
  await page.getByRole('heading').first().waitFor()
  await page.evaluate(() => {
    setTimeout(() => {
      throw new RangeError('Too far')
    })
  })
  const records = () => page.evaluate(() => window.device.crashReports.records)
  const reason =
    '{error: RangeError: Too far, reason: RangeError: Too far, type: RangeError, from_method: ZONED GUARDED}'
  await expect.poll(records).toContainEqual(expect.objectContaining({ error: 'RangeError: Too far', reason }))

  await standIn(page).answer('businessCategories', { status: 500 })
  await page.goto('about:blank')
  await page.goto('#/home')
  await page.getByRole('tab').nth(1).tap()
  const texts = async () => (await records()).map((record) => record.reason)
  await expect.poll(texts).toContainEqual(expect.stringContaining('type: HttpRequestError'))
})
