import type { Locator } from 'playwright-core'
import { expect, test } from 'vitest'
import { drag, openPhone, putFinger } from './phone'

async function openSheet(name: string) {
  const page = await openPhone('e2e/kit.html#sheets')
  await page.getByRole('button', { name }).tap()
  const sheet = page.getByRole('dialog')
  await sheet.waitFor()
  /** Gives it the time to close. */
  const staysOpen = async () => (await page.waitForTimeout(400), (await sheet.count()) > 0)
  return { page, sheet, staysOpen }
}

test('a finger pulls a sheet away once its list is at the top; a short pull lets it spring back', async () => {
  const { page, sheet, staysOpen } = await openSheet('Large')
  const lastRow = sheet.getByText('Fila 40')
  const top = async () => (await sheet.getByRole('heading').boundingBox())!.y
  const topAtRest = await top()

  // On a busy machine, one pull is not always enough.
  await expect
    .poll(async () => {
      await drag(page, { from: 800, to: 300 })
      return (await lastRow.boundingBox())!.y
    })
    .toBeLessThan(1900)
  await drag(page, { from: 300, to: 500 })
  expect(await staysOpen()).toBe(true)
  await sheet.getByText('Fila 1', { exact: true }).scrollIntoViewIfNeeded()

  await drag(page, { from: 300, to: 500, isResting: true })
  expect(await staysOpen()).toBe(true)
  await expect.poll(top).toBe(topAtRest)
  // The list may rest a pixel below its top, and the first pull goes into that.
  await expect.poll(async () => (await drag(page, { from: 300, to: 850 }), staysOpen())).toBe(false)
  expect(await page.getByRole('button', { name: 'Large' }).evaluate((it) => it === document.activeElement)).toBe(true)
})

test('keys lead around a sheet, and never out of it', async () => {
  const { page, sheet } = await openSheet('As high as its content')
  const first = sheet.getByRole('button', { name: 'Cerrar' })
  const last = sheet.getByRole('button', { name: 'Listo' })
  const press = (key: string) => page.keyboard.press(key)
  const hasFocus = (it: Locator) => expect.poll(() => it.evaluate((it) => it === document.activeElement)).toBe(true)
  await press('Tab')
  await hasFocus(first)
  await press('Shift+Tab')
  await hasFocus(last)
  await press('Shift+Tab')
  await hasFocus(first)
})

test('a tap beside a sheet in which somebody types only closes the keyboard', async () => {
  const { page, sheet, staysOpen } = await openSheet('Large')
  const tapBeside = async () => (await putFinger(page, 200, 20)).lift()
  await page.evaluate(() => window.device.keyboard.set(300))
  await tapBeside()
  expect(await staysOpen()).toBe(true)
  await page.evaluate(() => window.device.keyboard.set(0))
  await tapBeside()
  await sheet.waitFor({ state: 'detached' })
})

test('a sheet that must be answered gives way to its close button alone', async () => {
  const { page, sheet, staysOpen } = await openSheet('Not dismissible')
  await drag(page, { from: 850, to: 910 })
  await page.touchscreen.tap(200, 100)
  await page.keyboard.press('Escape')
  await page.goBack()
  expect(await staysOpen()).toBe(true)
  await sheet.getByRole('button', { name: 'Cerrar' }).tap()
  await sheet.waitFor({ state: 'detached' })
})
