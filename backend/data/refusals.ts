/**
 * An order is refused when it can't be had. These words in the note to the shop, or in the instructions of an errand's
 * first stop, bring a refusal without its reason: "Sin cebolla #cerrado".
 *
 * With "#perdida" the order is taken, but its answer gets lost, and with "#corte" the connection breaks. With
 * "#yappy-falla" Yappy's page fails, with "#yappy-no-abre" it can't be loaded.
 */
export const refusals = {
  '#zona': { message: 'The selected location is not covered' },
  '#lejos': { message: 'Sorry, we are not available in your location' },
  '#cobertura': { message: 'The merchant does not deliver at the selected location' },
  '#cerrado': { message: 'The merchant is closed', errorCodes: ['err-mc-01'] },
  '#pausa': { message: 'The merchant has paused its orders', errorCodes: ['err-mc-02'] },
  '#cantidad': { message: 'You can add a maximum of 2 units' },
  '#agotado': { message: 'Some items in your cart are out of stock. Please try again.' },
  '#retirado': { message: 'A validation error ocurred', errorCodes: ['the item does not exist'] },
  '#linea': { message: 'cart item not found' },
  '#deuda': { message: 'The customer has a debt', errorCodes: ['customerHasDebtInZuvi', 'user_debt: 12.5'] },
  '#bloqueado': { message: 'error creating order', errorCodes: ['400 - no customer found'] },
  '#abuso': { message: 'Services have been denied because of violation of terms and conditions' },
  '#yappy': { message: 'Yappy is disabled', errorCodes: ['err-yappy-disabled'] },
  '#sin-yappy': { message: 'The merchant does not take Yappy', errorCodes: ['err-pmu-01'] },
  '#tarjeta': { message: 'Cards are disabled', errorCodes: ['err-credit-disabled'] },
  '#cierre': { message: 'The merchant closes soon', errorCodes: ['merchant_close_10_minutes_zuvi'] },
  // What companies allow their people.
  '#sin-empresa': { message: 'You are not linked with any corporate' },
  '#sin-saldo': { message: 'Please contact your corporate administrator to continue transaction' },
  '#sin-compras': { message: 'Please contact your corporate administrator to use market place' },
  '#sin-envios': { message: 'Please contact your corporate administrator to use couriers' },
  // What banks say to cards, first to those of the older generation.
  '#fondos': { message: 'error creating order', errorCodes: ['You have insufficient card balance'] },
  '#banco-fondos': refusedByBank({ provider: 'banco_uno', code: '51' }),
  '#banco-vencida': refusedByBank({ provider: 'banco_uno', code: '54' }),
  '#banco-no': refusedByBank({ provider: 'pasarela', code: 'DECLINED' }),
  // Dialogs that the service has configured.
  '#minimo': configured('minimum_order_amount_not_reached', 'minimum_order_amount: 8.00'),
  '#precios': configured('prices_changed'),
  '#repetida': configured('orderDuplicated', 'orderId: 48213'),
  '#saldo': configured('customer_owes', 'user_debt: 12.50'),
  '#cerro': configured('merchant_temporarily_closed'),
  '#banco': configured('payment_not_confirmed'),
  '#adios': configured('shop_left'),
  '#lluvia': configured('rain'),
}

export function configured(...errorCodes: [code: string, detail?: string]) {
  return { message: 'The order was refused', errorCodes }
}

export function refusedByBank({ provider, code }: { provider: string; code: string }) {
  return {
    message: 'error creating order',
    paymentProviderResponses: [{ provider, response: { response_code: code } }],
  }
}
