// @vitest-environment happy-dom
import type { ReactNode } from 'react'
import { renderToStaticMarkup } from 'react-dom/server'
import { beforeEach, expect, test } from 'vitest'
import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'
import { injector } from '@/app/core/DI/service_locator'
import { AppSettingsModel } from '@/app/features/global_settings/data/models/app_settings_model'
import { GlobalSettingsCubit } from '@/app/features/global_settings/presentation/cubit/global_settings_cubit'
import { fromDynamicToListOfChargeDetailModel } from '@/app/features/order/data/models/charge_detail_model'
import { getWarningByMerchant } from './amount_warnings'
import { SharedFareWidget } from './shared_fare_widget'
import { V3DynamicCharges } from './v3_dynamic_charges'

/** The texts that a view shows, in order. */
function textsOf(view: ReactNode): string[] {
  document.body.innerHTML = renderToStaticMarkup(view)
  for (const icon of document.querySelectorAll('[aria-hidden]')) icon.remove()
  return document.body.innerHTML
    .replaceAll('&nbsp;', ' ')
    .split(/<[^>]*>/)
    .filter(Boolean)
}

test.each([
  [{ amount: 2 }, '$ 2.00'],
  [{ amount: '1.25' }, '$ 1.25'],
  [{ amount: 3, isDiscount: true }, '-$ 3.00'],
  [{ amount: -1.5 }, '-$ 1.5'],
  [{ amount: -2, isDiscount: true }, '-$ 2.0'],
  [{ amount: 0 }, undefined],
  [{ amount: -0.001 }, undefined],
  [{ amount: 'gratis' }, undefined],
  [{ amount: undefined }, undefined],
  [{ amount: 0, showWhenZero: true }, '$ 0.00'],
])('a line with %j says %s', (fare, amount) => {
  expect(textsOf(<SharedFareWidget title="Envío" {...fare} />)).toEqual(amount ? ['Envío', amount] : [])
})

test('cost lines stand in their order, with what they are made of above them and what they were before beside them', () => {
  const charges = [
    { title: 'Empaque', value: 0.95 },
    { title: 'Descuento', value: 1, meta: { is_discount: true } },
  ]
  const shown = { show_sub_charges: true, show_sub_charges_min_length: 2 }
  const lines = [
    { title: 'Total' },
    { title: 'Otros', order: 3, original_amount: 5, charges, meta: shown },
    { title: 'Envío', order: 2, original_amount: 5, charges, meta: { ...shown, show_sub_charges_min_length: 3 } },
    { title: 'Subtotal', order: 1, original_amount: 5, charges, meta: { min_charges_length: 2 } },
  ].map((line) => ({ can_access: '*', total: 2, ...line }))
  const view = <V3DynamicCharges charges={fromDynamicToListOfChargeDetailModel(lines)!} />
  expect(textsOf(view).join(' ')).toBe(
    'Subtotal Antes  $ 5.00 $ 2.00 Envío $ 2.00 Empaque $ 0.95 Descuento -$ 1.00 Otros $ 2.00 Total $ 2.00',
  )
  expect([...document.querySelectorAll('button')].map(({ textContent }) => textContent)).toEqual([
    expect.stringContaining('Subtotal'),
  ])
})

const configure = (warning_messages?: object) =>
  injector.registerSingleton(GlobalSettingsCubit, {
    state: { appSettings: AppSettingsModel.fromJson({ warning_messages }) },
  } as GlobalSettingsCubit)
beforeEach(() => configure())

test('the backend chooses where which orders warn that their total may change', () => {
  const { restaurants, supermarkets } = BusinessTypeConstanst
  const message = (more: object) => ({ total_variable_message: more })
  const general = { show: true, position: 'top', message: 'Puede variar' }
  const warns = (...[where]: Parameters<typeof getWarningByMerchant>) => textsOf(getWarningByMerchant(where)).length > 0

  configure({
    marketplace_detail: message({ restaurant: general, market: { position: 'top' } }),
    marketplace: message({ show: false, restaurant: general }),
    courier_detail: message({ general }),
    courier: message({ show: false, general }),
  })
  expect(textsOf(getWarningByMerchant({ merchantId: restaurants }))).toEqual(['Puede variar'])
  expect(warns({ merchantId: restaurants, position: 'icon' })).toBe(false)
  expect(warns({ merchantId: restaurants, isDetail: false })).toBe(false)
  expect(warns({ merchantId: supermarkets })).toBe(false)
  expect(warns({})).toBe(false)
  expect(warns({ isMarket: false })).toBe(false)

  configure({ courier_detail: message({ general: { show: true, position: 'top, icon' } }) })
  expect(textsOf(getWarningByMerchant({ isMarket: false }))).toEqual([expect.stringContaining('El monto puede variar')])
  expect(textsOf(getWarningByMerchant({ isMarket: false, position: 'icon', total: 7 }))).toContain('$ 7.00')
})
