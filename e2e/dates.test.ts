import { expect, test } from 'vitest'
import { openPhone } from './phone'

async function openPicker(now: string) {
  const page = await openPhone('e2e/kit.html#dates')
  const opener = page.getByRole('button').first()
  const open = async (time: string) => {
    await page.clock.setFixedTime(new Date(time))
    await opener.tap()
  }
  await open(now)
  const wheel = (name: string) => page.getByRole('listbox', { name })
  return {
    page,
    open,
    wheel,
    chosen: () =>
      Promise.all(['Día', 'Hora'].map((name) => wheel(name).getByRole('option', { selected: true }).innerText())),
    /** What the picker hands over once it has closed. */
    schedule: async () => {
      await page.getByRole('button', { name: 'Programar' }).tap()
      await page.getByRole('dialog').waitFor({ state: 'detached' })
      return opener.innerText()
    },
  }
}

test.for([
  ['2026-03-05T10:03', ['Hoy\njue, 5 mar', '10:05 am'], '5 mar 2026 - 10:05 am'],
  ['2026-12-31T23:57', ['Mañana\nvie, 1 ene', '07:00 am'], '1 ene 2027 - 07:00 am'],
] as const)('at %s the first choice lies ahead', async ([now, first, scheduled]) => {
  const { chosen, schedule } = await openPicker(now)
  expect(await chosen()).toEqual(first)
  expect(await schedule()).toBe(scheduled)
})

test('what the wheels show when the choice is made is handed over', async () => {
  const { page, wheel, schedule } = await openPicker('2026-03-05T10:03')
  const next = (await wheel('Hora').getByText('10:10 am').boundingBox())!
  const scheduled = schedule()
  await page.getByRole('img', { name: 'Cargando' }).waitFor()
  await page.touchscreen.tap(next.x + 10, next.y + 10)
  await page.waitForTimeout(400)
  expect(await page.locator('[aria-selected=true]').last().innerText()).toBe('10:05 am')
  expect(await scheduled).toBe('5 mar 2026 - 10:05 am')
})

test('the wheels and the calendar turn by touch and by keyboard', async () => {
  const { page, open, wheel, chosen, schedule } = await openPicker('2026-03-05T10:03')
  await wheel('Hora').getByText('10:10 am').tap()
  await expect.poll(chosen).toEqual(['Hoy\njue, 5 mar', '10:10 am'])
  await wheel('Día').press('ArrowDown')
  await expect.poll(chosen).toEqual(['Mañana\nvie, 6 mar', '07:00 am'])
  await wheel('Hora').press('End')
  await expect.poll(chosen).toEqual(['Mañana\nvie, 6 mar', '11:55 pm'])

  await page.getByRole('button', { name: 'Elegir en el calendario' }).tap()
  expect(await page.getByRole('button', { name: '4 de marzo' }).first().isDisabled()).toBe(true)
  await page.getByRole('button', { name: '31 de marzo' }).press('ArrowRight')
  await page.keyboard.press('Enter')
  await page.getByRole('button', { name: 'Confirmar' }).tap()
  await expect.poll(chosen).toEqual(['mié, 1 abr', '11:55 pm'])
  expect(await schedule()).toBe('1 abr 2026 - 11:55 pm')

  await open('2026-03-31T09:00')
  expect(await chosen()).toEqual(['Mañana\nmié, 1 abr', '11:55 pm'])
})

test('wheels that were open while time passed offer what lies ahead, and keep a choice that still does', async () => {
  const { page, wheel, chosen, schedule } = await openPicker('2026-12-31T21:18')
  const returnAt = async (time: string) => {
    await page.clock.setFixedTime(new Date(time))
    await page.evaluate(() => {
      window.device.lifecycle.set('hidden')
      window.device.lifecycle.set('resumed')
    })
  }
  await wheel('Hora').getByText('09:25 pm').tap()
  await expect.poll(chosen).toEqual(['Hoy\njue, 31 dic', '09:25 pm'])
  await returnAt('2026-12-31T21:41')
  await expect.poll(chosen).toEqual(['Hoy\njue, 31 dic', '09:45 pm'])
  await wheel('Día').press('ArrowDown')
  await expect.poll(chosen).toEqual(['Mañana\nvie, 1 ene', '07:00 am'])
  await returnAt('2027-01-01T00:05')
  await expect.poll(chosen).toEqual(['Hoy\nvie, 1 ene', '07:00 am'])

  await page.clock.setFixedTime(new Date('2027-01-01T07:31'))
  await page.getByRole('button', { name: 'Programar' }).tap()
  await expect.poll(chosen).toEqual(['Hoy\nvie, 1 ene', '07:35 am'])
  expect(await schedule()).toBe('1 ene 2027 - 07:35 am')
})
