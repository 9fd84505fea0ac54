import { model } from '@/app/core/model/model'
import { listOf, number, optional, text, withDefault } from '@/app/core/model/readers'

const pictures = withDefault(listOf(text), [])

/** One point of an order's way, with what the courier has photographed there. The first is the pick-up. */
export class Delivery extends model({
  address: ['address', optional(text)],
  latitude: ['latitude', optional(number)],
  longitude: ['longitude', optional(number)],
  notes: ['notes', optional(text)],
  images: ['images', pictures],
  signatures: ['signatures', pictures],
  receipt: ['receipt', pictures],
  state: ['state', optional(text)],
}) {}
