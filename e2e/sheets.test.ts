import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { openPhone } from './phone'

/** Moves a finger up or down, in steps of a frame, and lifts it at once or after a rest. */
async function drag(page: Page, { from, to, isResting = false }: { from: number; to: number; isResting?: boolean }) {
  const session = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 200, y }] })
  await touch('touchStart', from)
  for (let step = 1; step <= 8; step++) await touch('touchMove', from + ((to - from) * step) / 8)
  if (isResting) await page.waitForTimeout(150)
  await touch('touchEnd')
}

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

  await drag(page, { from: 800, to: 300 })
  await expect.poll(async () => (await lastRow.boundingBox())!.y).toBeLessThan(1900)
  await drag(page, { from: 300, to: 500 })
  expect(await staysOpen()).toBe(true)
  await sheet.getByText('Fila 1', { exact: true }).scrollIntoViewIfNeeded()

  await drag(page, { from: 300, to: 500, isResting: true })
  expect(await staysOpen()).toBe(true)
  await expect.poll(top).toBe(topAtRest)
  await drag(page, { from: 300, to: 850 })
  await sheet.waitFor({ state: 'detached' })
  expect(await page.getByRole('button', { name: 'Large' }).evaluate((it) => it === document.activeElement)).toBe(true)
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
