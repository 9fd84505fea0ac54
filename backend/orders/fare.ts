/*
 * Turns a bill from cents into the dollar amounts that the app reads, in two shapes: a flat object
 * of named charges, and a list of lines ready to draw. The list is part of the flat answer and is
 * also stored with orders of newer shops. Everything is derived from the bill, so the two shapes
 * agree on the total.
 */
import { sum, toDollars, type Bill } from './bill.ts'

/** A bill as the service answers whoever asks what a cart costs. */
export function describeFare(bill: Bill) {
  // Several names carry the same amount. The service and packing taxes are zero because the bill
  // taxes only goods and delivery.
  const { shop, goods, subtotal, way, fullDelivery, delivery, packing, service, goodsTax, deliveryTax, saved, total } =
    bill
  // Added as cents before the division, which avoids adding fractions of dollars.
  const taxes = toDollars(goodsTax + deliveryTax)
  return {
    total: toDollars(total),
    subtotal: toDollars(subtotal),
    delivery_charges: toDollars(delivery),
    taxes,
    packing_charges: toDollars(packing),
    services_charges: toDollars(service),
    services_taxes: 0,
    picking_charges: 0,
    total_discount: toDollars(saved),
    total_discount_with_tax: toDollars(saved),
    delivery_charges_pretax: toDollars(delivery),
    delivery_charges_tax: toDollars(deliveryTax),
    service_charges_pretax: toDollars(service),
    service_charges_tax: 0,
    total_taxes: taxes,
    additional: {
      taxes: {
        tax: toDollars(goodsTax),
        packing_charges: toDollars(packing),
        packing_charges_tax: 0,
        picking_charges_tax: 0,
      },
      delivery_charges: [{ 'Base Fare': toDollars(way.base), 'Distance Fare': toDollars(way.distance) }],
    },
    charges: describeCharges(bill),
    discounts: describeDiscounts(bill),
    original_amounts: { subtotal: toDollars(goods), delivery_charges: toDollars(fullDelivery) },
    merchant_id: shop._id,
  }
}

export const describeDiscounts = ({ savings }: Bill) => ({
  discounts_information: savings.map(({ discount }) => discount),
  discounts_applied: savings.map(({ discount, for: target }) => ({ discount: discount._id, for: target })),
})

/** The lines of the newer generation, which the app draws as they come. */
export function describeCharges(bill: Bill) {
  const { goods, subtotal, way, fullDelivery, delivery, packing, service, goodsTax, deliveryTax, total } = bill
  const shown = { category_type: 'primary', min_charges_length: 2 }
  const part = (title: string, cents: number, meta = {}) => ({ title, value: toDollars(cents), meta })
  // The full amount defaults to the charged one, so the original amount and discount appear only
  // where something was saved. Delivery of 340 cents reduced to 0 shows an original 3.40 and a
  // discount of 3.40.
  const line = (key: string, title: string, charges: object[], cents: number, meta: object = shown, full = cents) => ({
    key,
    title,
    total: toDollars(cents),
    can_access: ['customer', 'merchant'],
    charges,
    meta,
    ...(full !== cents && { original_amount: toDollars(full), discount_total: toDollars(full - cents) }),
  })
  // The position in this list becomes the order field. Commission is a fifth of the subtotal,
  // marked for the merchant, and is not part of the customer's total.
  return [
    line('subtotal', 'Subtotal', [], subtotal, {}, goods),
    line(
      'delivery',
      'Costo de envío',
      [
        part('Tarifa base', way.base),
        part('Tarifa por distancia', way.distance),
        part('Descuento', fullDelivery - delivery, { is_discount: true }),
      ],
      delivery,
      { ...shown, show_if_zero_if_original_amount: true },
      fullDelivery,
    ),
    line('other', 'Otros cargos', [part('Empaque', packing), part('Servicio', service)], sum([packing, service])),
    line(
      'taxes',
      'Impuestos',
      [part('De los productos', goodsTax), part('Del envío', deliveryTax)],
      goodsTax + deliveryTax,
    ),
    { ...line('commission', 'Comisión', [], Math.round(subtotal / 5)), can_access: 'merchant' },
    line('total', 'Total', [], total, { show_if_zero: true }),
  ].map((charge, order) => ({ ...charge, order }))
}
