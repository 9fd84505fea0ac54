import car from '@/assets/icons/fares/car.png'
import motoBike from '@/assets/icons/fares/moto-bike.png'
import pickup from '@/assets/icons/fares/pickup.png'
import truck from '@/assets/icons/fares/truck.png'
import van from '@/assets/icons/fares/van.png'
import type { VehicleType } from '../data/models/fare_estimate_model'

export const vehiclePictures: Readonly<Record<VehicleType, string>> = {
  bike: motoBike,
  motorcycle: motoBike,
  car,
  pickup,
  truck,
  van,
}
