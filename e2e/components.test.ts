import { expect, test } from 'vitest'
import { openPhone } from './phone'

test('the sign that empties a field comes and goes with what the customer types', async () => {
  const page = await openPhone('e2e/kit.html#fields')
  const field = page.getByPlaceholder('Busca una calle o un lugar')
  const clear = page.getByRole('button', { name: 'Borrar texto' })
  expect(await field.inputValue()).toBe('Calle Uruguay')
  await clear.tap()
  await clear.waitFor({ state: 'detached' })
  expect(await field.inputValue()).toBe('')

  // Others may write into the field, too, but leave the sign alone.
  await page.getByRole('button', { name: 'Usar mi ubicación' }).tap()
  expect(await field.inputValue()).toBe('Vía Argentina')
  expect(await clear.count()).toBe(0)
  await field.press('Home')
  await field.pressSequentially('La ')
  expect(await field.inputValue()).toBe('La Vía Argentina')
  await clear.waitFor()

  const note = page.getByPlaceholder('Toca el timbre')
  const height = async () => (await note.boundingBox())!.height
  const before = await height()
  await note.pressSequentially('Deja la orden en recepción. '.repeat(5))
  expect((await note.inputValue()).length).toBe(120)
  await page.getByText('120/120').waitFor()
  expect(await height()).toBeGreaterThan(before)
})

test('a panel rises with the list that it holds, whose end can always be reached', async () => {
  const page = await openPhone('e2e/kit.html#tabs_and_panels')
  const list = page.getByRole('list')
  const slide = list.locator('../..')
  const visibleHeight = async () => {
    const [outer, inner] = [await slide.boundingBox(), await list.boundingBox()]
    return outer!.y + outer!.height - inner!.y
  }
  expect(await visibleHeight()).toBe(250)
  await list.evaluate((it) => it.scrollTo(0, 40))
  await expect.poll(visibleHeight).toBe(330)
  await expect.poll(async () => (await list.boundingBox())!.height).toBe(330)
  await list.evaluate((it) => it.scrollTo(0, 5000))
  await expect.poll(visibleHeight).toBe(450)
  await expect
    .poll(() =>
      page
        .getByRole('listitem')
        .last()
        .evaluate((it) => it.getBoundingClientRect().bottom),
    )
    .toBe((await slide.boundingBox())!.y + 500)
})

test('a tile opens by keyboard and shows all that it holds', async () => {
  const page = await openPhone('e2e/kit.html#design_system')
  await page.setViewportSize({ width: 412, height: 520 })
  const tile = page.getByRole('button', { name: 'Dirección de entrega' })
  const content = page.getByText('Calle Uruguay, PH Mirador del Mar')
  const isInSight = () => content.evaluate((it) => it.getBoundingClientRect().bottom <= innerHeight)
  expect(await isInSight()).toBe(false)
  await tile.focus()
  await page.keyboard.press('Enter')
  expect(await tile.getAttribute('aria-expanded')).toBe('true')
  await expect.poll(isInSight).toBe(true)
})

test('the steps of an errand lead back to those that are done', async () => {
  const page = await openPhone('e2e/kit.html#design_system')
  const title = page.getByRole('heading', { name: 'Detalles del envío' })
  await title.waitFor()
  await page.getByRole('button', { name: 'Arma tu ruta' }).first().tap()
  await title.waitFor({ state: 'detached' })
  await page.getByRole('button', { name: 'Confirma y paga' }).first().tap()
  await page.getByRole('heading', { name: 'Confirma y paga' }).waitFor()
  expect(await page.getByRole('button', { name: /^(Detalles|Confirma)/, disabled: true }).count()).toBe(2)
})

test('a picture is asked for again, and at last something stands in for it', async () => {
  const page = await openPhone('about:blank')
  let requests = 0
  await page.route('**/missing.webp', (route) => (requests++, route.abort()))
  await page.goto('e2e/kit.html#images')
  await page.getByAltText('Sin foto').waitFor()
  expect(requests).toBe(4)
  await page.getByText('failed').waitFor()
  expect(await page.getByAltText('Empanadas').evaluate((it: HTMLImageElement) => it.naturalWidth)).toBeGreaterThan(0)
})
