import { expect, test } from 'vitest'
import { idOf } from '../backend/random'
import { playNative } from './native'
import { openPhone } from './phone'
import { standIn } from './stand_in'

interface HttpRequest {
  url: string
  method: string
  headers: Record<string, string>
  /** In Base64. */
  body?: string
}

/** An Android phone without the owner's Firebase, whose customer gives only the neighbourhood. */
async function openPackaged() {
  const page = await openPhone('about:blank')
  const notes = new Map<string, string>()
  const secrets = new Map<string, string>()
  let isAwaitingCode = false
  const noFirebase = () => {
    throw { message: 'Default FirebaseApp is not initialized in this process' }
  }
  const transfer = async ({ url, body, ...options }: HttpRequest) => {
    const answer = await page.request.fetch(url, { ...options, data: body && Buffer.from(body, 'base64') })
    // Text messages can be quicker than answers. The phone hands them over to who has asked before.
    if (url.endsWith('/otp/login') && isAwaitingCode) {
      await native.tell('SmsCodes.message', {
        text: `Tu código de Zuvi es ${await standIn(page).code()}\n\nFA+9qCX9VSu`,
      })
    }
    const isJson = answer.headers()['content-type']?.includes('json')
    const data = isJson ? await answer.json() : await answer.text()
    return { url, status: answer.status(), headers: answer.headers(), data }
  }
  const permissions = () => ({ location: 'denied', coarseLocation: 'granted' })
  const native = await playNative(page, {
    App: { minimizeApp: () => {} },
    SplashScreen: { hide: () => {} },
    StatusBar: { setStyle: () => {} },
    Information: {
      read: () => ({ osVersion: '15', manufacturer: 'Maker', model: 'Phone', buildId: 'AP4A' }),
    },
    WebPages: { open: () => {}, move: () => {}, close: () => {} },
    CapacitorCookies: { clearAllCookies: () => {} },
    SmsCodes: { listen: () => void (isAwaitingCode = true), getAppSignature: () => ({ signature: 'FA+9qCX9VSu' }) },
    Preferences: {
      get: ({ key }: { key: string }) => ({ value: notes.get(key) ?? null }),
      set: ({ key, value }: { key: string; value: string }) => void notes.set(key, value),
    },
    SecureStorage: {
      internalGetItem: ({ prefixedKey }: { prefixedKey: string }) => ({ data: secrets.get(prefixedKey) ?? null }),
      internalSetItem: (item: { prefixedKey: string; data: string }) => void secrets.set(item.prefixedKey, item.data),
    },
    Geolocation: {
      checkPermissions: permissions,
      requestPermissions: permissions,
      getCurrentPosition: () => ({ coords: { latitude: 8.9824, longitude: -79.5199 } }),
    },
    FirebaseMessaging: {
      checkPermissions: () => ({ receive: 'granted' }),
      requestPermissions: () => ({ receive: 'granted' }),
      createChannel: () => {},
      getToken: noFirebase,
    },
    FirebaseCrashlytics: { setEnabled: noFirebase, log: noFirebase, recordException: noFirebase },
    FirebaseAnalytics: { logEvent: noFirebase },
    CapacitorHttp: { request: transfer },
    Changes: { send: transfer },
  })
  const start = async () => {
    await page.goto('')
    await page.getByRole('button', { name: 'Empezar' }).tap()
  }
  return { page, native, start, notes, secrets }
}

test('the packaged app signs in by a text message, keeps what it notes with the phone, back leads out of it, and a logout clears cookies', async () => {
  const { page, native, start, notes, secrets } = await openPackaged()
  await start()
  await page.getByText('Promociones de hoy').waitFor()
  const account = page.getByRole('button', { name: 'Tu cuenta' })
  await account.tap()
  await page.getByLabel('Escribe tu número').fill('61234567')
  await page.getByRole('radio', { name: 'Por SMS' }).tap()
  await page.getByRole('button', { name: 'Continuar' }).tap()
  await page.getByRole('dialog', { name: 'Código de seguridad' }).waitFor()
  await page.getByRole('dialog').first().waitFor({ state: 'detached' })
  await page.reload()
  await account.tap()
  await page.getByRole('heading', { name: 'Ana Núñez' }).waitFor()
  expect([secrets.size, await page.evaluate(() => JSON.stringify(localStorage))]).toEqual([1, '{}'])
  expect([...notes.values()].join()).not.toMatch(/token/i)
  const [settings] = await standIn(page).requests('PUT /customer/auth/v3/api/user')
  expect(settings?.body).toMatchObject({ settings: { device_name: 'Phone' } })
  // The phone would repeat whatever changes something.
  const repeatable = native.calls.filter(({ plugin }) => plugin === 'CapacitorHttp')
  expect(new Set(repeatable.map(({ options }) => options['method']))).toEqual(new Set(['GET']))

  await native.tell('App.backButton', { canGoBack: true })
  await account.waitFor()
  await native.tell('App.backButton', { canGoBack: true })
  await expect.poll(() => native.calls.at(-1)?.method).toBe('minimizeApp')

  // Pages of the web would take the next customer for this one.
  const cleared = () => native.calls.filter(({ method }) => method === 'clearAllCookies').length
  expect(cleared()).toBe(0)
  await account.tap()
  await page.getByRole('button', { name: 'Cerrar sesión' }).tap()
  await expect.poll(cleared).toBe(1)

  // Phones lose the keys to what they have encrypted. Whatever else the app has noted stays.
  await page.goto('about:blank')
  secrets.clear()
  await page.goto('')
  await account.waitFor()
})

test('a page of the web stands where the app has left room for it, also under a bar, and goes when a page covers it', async () => {
  const { page, native, start } = await openPackaged()
  await start()
  await page.getByRole('button', { name: 'Tu cuenta' }).tap()
  await page.getByRole('button', { name: 'Términos y condiciones' }).tap()
  const lastPlace = () => native.calls.findLast(({ plugin }) => plugin === 'WebPages')?.options
  const { width, height } = page.viewportSize()!
  await expect.poll(lastPlace).toMatchObject({ x: 0, width, isVisible: true })
  expect(lastPlace()?.['height']).toBeGreaterThan(height / 2)

  const news = { title: 'Hoy llueve', body: 'Tu orden puede tardar un poco más' }
  const bar = page.getByText(news.body)
  await expect
    .poll(async () => {
      await standIn(page).emit('notifications', { message: { notification: news } })
      return bar.count()
    })
    .toBeGreaterThan(0)
  await page.waitForTimeout(500) // a phone would see by now that the page is covered
  expect(lastPlace()).toMatchObject({ isVisible: true })

  const shop = `https://www.zuvi.example/merchant/detail/${idOf('shop nonna-lia 0')}`
  await native.tell('App.appUrlOpen', { url: shop })
  // The shop first lies over it and then takes its place.
  await expect.poll(() => lastPlace()?.['isVisible']).not.toBe(true)
})

test('the notification that started the app opens its page once home stands', async () => {
  const { page, native, start } = await openPackaged()
  const data = { url: `https://www.zuvi.example/merchant/detail/${idOf('shop nonna-lia 0')}` }
  await native.tell('FirebaseMessaging.notificationActionPerformed', { notification: { data } })
  await start()
  await page.getByRole('heading', { name: 'Nonna Lía', exact: true }).waitFor()
})
