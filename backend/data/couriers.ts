import { idOf } from '../random.ts'

/** Who brings the orders. One has no phone to call and one no photo, as it happens. */
export const couriers = [
  ['Eliécer', 'Batista', '+50765550141'],
  ['Yadira', 'Quintero', '+50765550172'],
  ['Omar', 'Him', ''],
  ['Keyla', 'Santos', '+50765550126'],
  ['Ricardo', 'Arosemena', '+50765550188'],
].map(([first_name = '', last_name = '', phone = ''], index) => ({
  id: idOf(`courier ${index}`),
  fleet_id: 4101 + index,
  first_name,
  last_name,
  phone,
  fleet_image: '',
  fleet_thumb_image: '',
}))
