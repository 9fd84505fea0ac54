// Draws the app's pictures: npm run pictures. To add one, add its row: path, width in use, drawing.
import { mkdir, writeFile } from 'node:fs/promises'
import * as m from './marks.mjs'
import * as p from './pins.mjs'
import { png } from './raster.mjs'
import { ratings } from './ratings.mjs'
import * as s from './signs.mjs'
import { accountWarning, chat, filter, leave, noPlace, pickup, pin, star, symbol } from './symbols.mjs'
import { pond, ride, wave } from './tour.mjs'

const stopColours = { a: '#0ECBCC', b: '#0066CC', c: '#FEB272', d: '#597E95', e: '#02C1FE', f: '#F4B740', g: '#33CC99' }
const teal = '#00A88E'
const quiet = '#6A9EB8'
const pictures = [
  ['zuvi_ds/assets/images/zuvi_logo.png', 36, m.zuvi(teal)],
  ['zuvi_ds/assets/images/warning.png', 26, s.badge],
  ['assets/images/zuvi_logox.png', 28, m.zuviMark(teal)],

  ['assets/images/exclamation_error.png', 120, s.alert(s.pink)],
  ['assets/images/exclamation_add.png', 140, s.alert(s.amber)],
  ['assets/images/exclamation-grey.png', 100, s.alert(s.grey)],
  ['assets/images/success.png', 100, s.done(s.green)],
  ['assets/icons/question.png', 100, s.ask(s.amber)],
  ['assets/icons/question-red.png', 100, s.ask(s.pink)],
  ['assets/images/explanation.png', 90, s.explain(s.amber)],
  ['assets/images/info.png', 43, s.info(quiet)],
  ['assets/icons/warning.png', 37, s.warning(s.amber)],
  ['assets/icons/warning-error-m.png', 37, s.warning(s.pink)],
  ['assets/icons/warning-grey.png', 37, s.warning(s.grey)],
  ['assets/icons/warning-small.png', 20, s.warning(s.amber)],
  ['assets/icons/warning-outline.png', 23, s.warningOutline],
  ['assets/images/empty_page.png', 200, s.emptyShop],

  ['assets/images/lock_state_app.png', 120, s.lock],
  ['assets/icons/down-lock.png', 150, s.lockedBox],
  ['assets/icons/close-lock.png', 27, s.lockGlyph],
  ['assets/icons/warning-lock.png', 42, s.lockBadge],

  ['assets/icons/mastercard.png', 42, m.mastercard],
  ['assets/icons/visa.png', 42, m.visa],
  ['assets/images/banco_general.png', 42, m.bancoGeneral],
  ['assets/icons/card_generic.png', 42, m.cardGeneric],
  ['assets/icons/card_warning.png', 35, m.cardWarning],
  ['assets/icons/circle-add.png', 30, m.addCard],
  ['assets/icons/yappy_logo.png', 185, m.yappy],
  ['assets/icons/yappy_small.png', 25, m.yappySmall],
  ['assets/icons/pay_with_yappy.png', 200, m.payWithYappy],
  ['assets/images/pricesmart_logo.png', 175, m.priceSmart],

  ['assets/images/creditCard.png', 28, symbol('credit-card', quiet)],
  ['assets/images/location.png', 28, symbol('map-pin', quiet)],
  ['assets/images/order.png', 28, symbol('receipt', quiet)],
  ['assets/images/priceSmartBig.png', 28, symbol('identification-card', quiet)],
  ['assets/icons/whatsapp1.png', 28, chat(quiet)],
  ['assets/icons/whatsapp2.png', 23, chat('#fff')],
  ['assets/images/box-arrow-right.png', 28, leave('#6E7191')],
  ['assets/images/terms.png', 30, symbol('file-text', quiet)],
  ['assets/icons/home-location.png', 15, symbol('house', quiet, 290)],
  ['assets/icons/work-location.png', 15, symbol('briefcase', quiet, 290)],
  ['assets/icons/clock.png', 15, symbol('clock', quiet, 290)],
  ['assets/icons/other-location.png', 15, symbol('map-pin', quiet, 280)],
  ['assets/images/location-3-pin-gray.png', 130, s.threePins],
  ['assets/images/location-empty.png', 61, noPlace],
  ['assets/images/user-placeholder.png', 75, p.rider()],
  ['assets/icons/paste.png', 20, symbol('clipboard-text', quiet, 280)],
  ['assets/images/filtro.svg', 20, filter],
  ['assets/images/merchant_closed.png', 75, s.closed],

  ...Object.entries(stopColours).flatMap(([letter, colour]) => [
    [`assets/images/pins/pin-${letter}.png`, 30, p.stop(letter, colour)],
    [`assets/images/pins/pincheck-${letter}.png`, 30, p.stopDone(colour)],
  ]),
  ['assets/images/pins/pin-a-2.png', 30, p.severalStops(stopColours.a)],
  ['assets/images/pins/driver.png', 30, p.driver],
  ['assets/images/pinmap.png', 30, p.place],
  ['assets/images/pin.png', 30, pin('#01C4B4')],

  ['assets/icons/fares/moto-bike.png', 25, symbol('motorcycle', teal)],
  ['assets/icons/fares/car.png', 25, symbol('car-profile', teal)],
  ['assets/icons/fares/pickup.png', 25, pickup(teal)],
  ['assets/icons/fares/truck.png', 25, symbol('truck', teal)],
  ['assets/icons/fares/van.png', 25, symbol('van', teal)],
  ['assets/icons/moto-delivery.png', 25, symbol('moped', teal)],
  ['assets/icons/account-warning.png', 33, accountWarning(quiet)],

  ['assets/images/fill.png', 60, star('#F4B740')],
  ...ratings,

  ['assets/images/BG-SLIDE1.png', 412, ride],
  ['assets/images/BG-SLIDE2.png', 412, wave],
  ['assets/images/BG-SLIDE3.png', 412, pond],
]

for (const [path, width, drawing] of pictures) {
  const file = new URL(`../../${path}`, import.meta.url)
  await mkdir(new URL('.', file), { recursive: true })
  await writeFile(file, path.endsWith('.svg') ? drawing : await png(drawing, width * 3))
}
