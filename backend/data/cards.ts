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

/** Only the end of the number is kept; the ids still tell two cards apart. */
export function createCard(name: string, number: string, expiry: string, createdAt = new Date()): Card {
  const type = number.startsWith('4') ? 'visa' : 'mastercard'
  const last_numbers = number.slice(-4)
  return {
    _id: idOf(`card ${number}`),
    default_card: false,
    type,
    name,
    last_numbers,
    ...expiryOf(expiry),
    credit_card_brand: type,
    short_name: `**** ${last_numbers}`,
    created_at: createdAt.toISOString(),
    client_id: idOf(`client ${number}`),
    encrypted: `**** ${last_numbers}`,
  }
}

/** Reads "08/29". */
export function expiryOf(ccexp: string) {
  const [month = 0, year = 0] = ccexp.split('/').map(Number)
  return { ccexp, month, year: 2000 + year }
}

/** In so many years, such as "08/29": the cards of the known customers stay valid, or expired, whatever the year. */
const august = (years: number) => `08/${String(new Date().getFullYear() + years).slice(-2)}`

/** What the known customers pay with, by their phones. */
export const knownCards: Record<string, Card[]> = {
  '+50761234567': [
    { ...createCard('Ana Núñez', '4815162342004815', august(2), new Date('2025-11-03T15:04:05Z')), default_card: true },
    createCard('Ana Núñez', '5204162342002093', august(1), new Date('2023-02-12T20:31:00Z')),
    createCard('Ana Núñez', '4532162342007740', august(-2), new Date('2023-09-20T13:10:00Z')),
  ],
  '+50762000000': [
    {
      ...createCard('Carlos De León', '4024162342001180', august(2), new Date('2025-06-10T14:20:00Z')),
      default_card: true,
    },
  ],
  '+50764000000': [
    {
      ...createCard('Diego Castillo', '5412162342003306', august(1), new Date('2025-09-01T17:45:00Z')),
      default_card: true,
    },
    createCard('Diego Castillo', '4000000000000051', august(2), new Date('2025-12-10T16:00:00Z')),
    createCard('Diego Castillo', '4000000000000002', august(1), new Date('2026-02-14T19:30:00Z')),
  ],
}
