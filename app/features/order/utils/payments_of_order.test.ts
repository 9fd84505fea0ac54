import { expect, test } from 'vitest'
import { getOrderFromJson } from '../data/models/order_model'
import { paymentsOfOrder } from './payments_of_order'

const cardOf = (last_numbers: string) => ({
  _id: 'c',
  default_card: true,
  type: 'visa',
  name: 'Ana',
  last_numbers,
  ccexp: '09/28',
  month: 9,
  year: 2028,
  credit_card_brand: 'visa',
  short_name: last_numbers,
  created_at: '2026-01-01',
})
const deductions = { credit_card_deduction: 17, wallet_deduction: 3, yappy_deduction: 20 }

interface Played {
  order_status?: string
  payment_mode?: string
  initial?: string
  pending?: object[]
  settled?: object[]
}

/** Each payment as "4815 17", with what is owed in brackets. */
function paymentsOf({ initial, pending = [], settled = [], ...order }: Played): string[] {
  const json = {
    type: 'merchant',
    order_status: 'delivered',
    metadata: { api_version: 'v3' },
    pending_payments: pending,
    additional_info: { debt: 5, payment_deduction: deductions },
    order_details: {
      client_payment_method: cardOf('4815'),
      payments: { initial_payment: { payment_status: initial }, pending_payments_settled: settled },
    },
    ...order,
  }
  return paymentsOfOrder(getOrderFromJson(json)!).map(({ by, amount, isOwed }) => {
    const text = `${typeof by === 'string' ? by : by.card?.lastNumbers} ${amount}`
    return isOwed ? `(${text})` : text
  })
}

const payment = (_id: string, generated_by: string, status: string) => ({ _id, generated_by, status, amount: 5 })
const settlement = (pending_payment_id: string) => ({
  pending_payment_id,
  amount: 5,
  client_payment_method: cardOf('2093'),
})

test.each<[string, Played, string[]]>([
  ['by card and balance', {}, ['4815 17', 'balance 3']],
  ['nothing once cancelled', { order_status: 'rejected' }, ['4815 0', 'balance 0']],
  ['with Yappy', { payment_mode: 'Yappy' }, ['yappy 20', 'balance 3']],
  [
    'with Yappy, which pays back later',
    { payment_mode: 'yappy', order_status: 'cancelled', initial: 'captured' },
    ['yappy 20', 'balance 0'],
  ],
  ['nothing when the charge was given back', { initial: 'voided' }, ['4815 0', 'balance 3']],
  ['not yet', { pending: [payment('p', 'order_debt', 'pending')] }, ['(4815 17)', 'balance 3']],
  [
    'later, with another card',
    { initial: 'voided', pending: [payment('p', 'order_debt', 'settled')], settled: [settlement('p')] },
    ['2093 5', 'balance 3'],
  ],
  [
    'but for what was adjusted',
    { pending: [payment('p', 'order_adjustment', 'pending')], settled: [settlement('unknown')] },
    ['4815 17', '(4815 5)', 'balance 3'],
  ],
  [
    'while the adjustment is being charged',
    { pending: [payment('p', 'order_adjustment', 'pending')], settled: [settlement('p')] },
    ['4815 17', '(2093 5)', 'balance 3'],
  ],
])('an order is paid %s', (_how, order, payments) => expect(paymentsOf(order)).toEqual(payments))
