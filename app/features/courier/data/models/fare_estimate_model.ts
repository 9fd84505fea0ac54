import { translate } from '@/app/core/localization/translate'
import { model } from '@/app/core/model/model'
import { listOf, number, optional, text } from '@/app/core/model/readers'

export enum VehicleType {
  bike = 'bike',
  car = 'car',
  motorcycle = 'motorcycle',
  pickup = 'pickup',
  truck = 'truck',
  van = 'van',
}

const names: Record<string, VehicleType> = {
  ...VehicleType,
  carro: VehicleType.car,
  camión: VehicleType.truck,
  minivan: VehicleType.van,
}

/** By the backend's name for it, in either language. Couriers with any other vehicle come like those with a bike. */
export const getVehicle = (name = ''): VehicleType => names[name.toLowerCase()] ?? VehicleType.bike

export const nameOfVehicle = (vehicle: VehicleType): string => translate(vehicle)

const charge = optional(text)

/** What a fare is made of. Each amount is a text. */
export class DeliveryChargesInst extends model({
  baseFare: ['Base Fare', charge],
  taxes: ['Taxes', charge],
  distanceFare: ['Distance Fare', charge],
  deliveryFare: ['Delivery Fare', charge],
  returnFare: ['Return Fare', charge],
  waitTimeFare: ['Wait Time Fare', charge],
  timeFare: ['Time Fare', charge],
}) {}

/** What an errand costs with one kind of vehicle. */
export class FareEstimateModel extends model({
  vehicleType: ['name', (json) => getVehicle(text(json))],
  externalId: ['external_id', optional(text)],
  total: ['total', number],
  itbms: ['itbms', optional(number)],
  subtotal: ['subtotal', optional(number)],
  deliveryChargesInst: ['delivery_charges_inst', optional(listOf(DeliveryChargesInst))],
}) {
  /** Of several amounts for the same charge, the last counts. */
  get charges(): DeliveryChargesInst {
    const given = (this.deliveryChargesInst ?? []).flatMap((group) =>
      Object.entries(group).filter(([, amount]) => amount !== undefined),
    )
    return new DeliveryChargesInst(Object.fromEntries(given))
  }
}
