import { idOf } from '../random.ts'

/** A card as the vault keeps it. */
export interface Card {
  _id: string
  default_card: boolean
  type: 'visa' | 'mastercard'
  name: string
  last_numbers: string
  ccexp: string
  month: number
  year: number
  credit_card_brand: string
  short_name: string
  created_at: string
  client_id: string
  encrypted: string
}

export function createCard(
  name: string,
  type: Card['type'],
  last_numbers: string,
  year: number,
  isDefault = false,
): Card {
  return {
    _id: idOf(`card ${name} ${last_numbers}`),
    default_card: isDefault,
    type,
    name,
    last_numbers,
    ccexp: `08/${year % 100}`,
    month: 8,
    year,
    credit_card_brand: type,
    short_name: `**** ${last_numbers}`,
    created_at: '2026-01-12T15:04:05.000Z',
    client_id: idOf(`client ${name} ${last_numbers}`),
    encrypted: `**** ${last_numbers}`,
  }
}

/** What the known customer pays with. */
export const knownCards = [
  createCard('Ana Núñez', 'visa', '4815', 2029, true),
  createCard('Ana Núñez', 'mastercard', '2093', 2028),
  createCard('Ana Núñez', 'visa', '7740', 2025),
]
