import { expect, test } from 'vitest'
import { openPhone, playLocation } from './phone'
import { standIn } from './stand_in'

// The page may open before the phone has found its position.
test.for([0, 3000])('a customer gets past a failed start and scrolls to the last promotion: %i', async (answerMs) => {
  const page = await openPhone('about:blank')
  await playLocation(page, { permission: 'notAsked', answer: 'granted', answerMs })
  await standIn(page).answer('GET /customer/merchant/v3/api/merchants/discounts/valid', { times: 1, status: 500 })
  await page.goto('#/merchant_list/promotions')
  await page.getByRole('button', { name: 'Reintentar' }).tap()

  const cards = page.getByRole('listitem')
  await cards.first().waitFor()
  await expect
    .poll(async () => {
      await cards.last().scrollIntoViewIfNeeded()
      const [last, total] = await cards.last().evaluate((card) => [card.ariaPosInSet, card.ariaSetSize])
      return last === total && !(await page.getByRole('img', { name: 'Cargando' }).isVisible())
    })
    .toBe(true)
  const pages = await standIn(page).requests('discounts/valid')
  const last = Number(await cards.last().getAttribute('aria-posinset'))
  expect(pages).toHaveLength(1 + Math.ceil(last / 10))
})
