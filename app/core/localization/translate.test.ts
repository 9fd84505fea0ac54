import { expect, test } from 'vitest'
import texts from '@/assets/langs/es.json'
import { textTemplate, translate } from './translate'

test('types know what each text wants filled in', async () => {
  const lines = Object.entries(texts).flatMap(([key, text]) => {
    const names = new Set([...text.matchAll(/(?<!{){(\w+)}/g)].map(([, name]) => `'${name}'`))
    return names.size > 0 ? `  ${key}: ${[...names].join(' | ')}\n` : []
  })
  const file = `/** Written from es.json by "npx vitest run translate -u". */\nexport interface TextArguments {\n${lines.join('')}}\n`
  await expect(file).toMatchFileSnapshot('text_arguments.ts')
})

test('fills in what it is given, whatever signs that holds', () => {
  expect(translate('item_details_limits', { lower: 0, upper: 3 })).toBe('de 0 a 3')
  expect(translate('market_checkout_log_as', { username: '$& {username}' })).toBe('Pides como $& {username}')
})

test('the type check refuses a text without its values', () => {
  // @ts-expect-error
  expect(translate('item_details_limits')).toBe('de {lower} a {upper}')
  // @ts-expect-error
  expect(translate('item_details_limits', { lower: 0 })).toBe('de 0 a {upper}')
})

test('leaves the places of other fillers open', () => {
  expect(translate('wallet_yappy_help')).toContain('{{replace_here}}')
  expect(textTemplate('debt_success_content')).toContain('{amount}')
})

test('texts keep the form that code relies on', () => {
  // Compared with, or read back from the backend.
  expect(translate('all_categories')).toBe('Todos')
  expect([translate('bike'), translate('car')]).toEqual(['Moto', 'Carro'])
  expect([translate('saving_account'), translate('corriente_account')]).toEqual(['Ahorros', 'Corriente'])
  expect(
    new Set((['bike', 'car', 'motorcycle', 'pickup', 'truck', 'van'] as const).map((key) => translate(key))).size,
  ).toBe(6)
  // Filled sign by sign.
  expect(translate('merchant_details_search_no_found_title').split('?')).toHaveLength(2)
  // Joined with what follows or precedes.
  expect(translate('with_debt')).toMatch(/^ /)
  for (const key of [
    'cart_details_delivery_time',
    'login_pin_enter_number',
    'photos_text1',
    'predetermined',
    'pricesmart_step4_email_body',
    'pricesmart_step4_phone_body',
    'rating_question_first_market',
    'step3_schedule',
  ] as const) {
    expect(translate(key), key).toMatch(/\S $/)
  }
})
