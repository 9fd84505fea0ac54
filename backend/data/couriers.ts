import { idOf } from '../random.ts'
import { pictureUrl } from './catalogue.ts'

/** Who brings the orders. One has neither a photo nor a phone to call, as it happens. */
export const couriers = [
  ['Eliécer', 'Batista', '+50765550141', 'eliecer'],
  ['Yadira', 'Quintero', '+50765550172', 'yadira'],
  ['Omar', 'Him', ''],
  ['Keyla', 'Santos', '+50765550126', 'keyla'],
  ['Ricardo', 'Arosemena', '+50765550188', 'ricardo'],
].map(([first_name = '', last_name = '', phone = '', photo = ''], index) => ({
  id: idOf(`courier ${index}`),
  first_name,
  last_name,
  phone,
  fleet_image: photo && pictureUrl(`courier/${photo}.webp`),
  fleet_thumb_image: photo && pictureUrl(`courier/${photo}.webp`),
}))
