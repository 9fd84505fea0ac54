// Covers of merchants (412 x 412, the things between y 118 and 225, right of x 110, where the logo hangs) and banners
// (412 x 350, the things between y 105 and 300; the sides stay free for the arrows).
import * as f from './food.mjs'
import * as g from './goods.mjs'
import * as p from './panama.mjs'
import { circle, defs, line, lit, path, put, rect, shadow, svg } from '../kit.mjs'
import { glyph, words } from '../lettering.mjs'

const stand = (x, y, thing, scale) => put(x, y, put(-200, -334, thing), scale)
const wash = (top, low) =>
  `<linearGradient id="wall" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${low}"/></linearGradient>`

export const cover = (top, low, table, left, right, front) =>
  svg(
    412,
    412,
    defs +
      wash(top, low) +
      rect(0, 0, 412, 412, 0, 'url(#wall)') +
      circle(330, 120, 120, '#fff', 'opacity=".13"') +
      circle(60, 150, 70, '#fff', 'opacity=".1"') +
      path('M0 196 Q206 184 412 196 V412 H0Z', table) +
      (left ? stand(174, 211, left, 0.28) + stand(344, 211, right, 0.27) + stand(260, 217, front, 0.35) : ''),
  )

/** The scooter of the service, 300 wide; it stands on y = 0. */
export const scooter = (body = '#00C4B3', box = '#0066CC') =>
  shadow(0, 2, 150, 16) +
  lit('m', circle(-86, -34, 34, '#3B4256'), circle(98, -34, 34, '#3B4256')) +
  lit('s', circle(-86, -34, 15, '#DDE3EA'), circle(98, -34, 15, '#DDE3EA')) +
  line('M98 -34 L64 -150', '#DDE3EA', 12) +
  line('M46 -156 L78 -164', '#3B4256', 12) +
  lit(
    body === '#FFFFFF' ? 'w' : 'm',
    path(
      'M58 -128 Q86 -128 92 -96 L100 -70 Q126 -66 132 -44 Q112 -66 82 -56 Q62 -50 62 -34 L60 -26 H-36 Q-40 -66 -84 -70 Q-118 -68 -124 -46 Q-132 -96 -92 -104 H-10 Q2 -104 4 -88 L8 -58 H34 Q46 -58 46 -72Z',
      body,
    ),
  ) +
  lit('s', path('M-104 -104 Q-110 -122 -88 -122 H-14 Q0 -122 0 -104Z', '#3B4256')) +
  lit('m', rect(-142, -212, 104, 90, 16, box)) +
  put(-116, -181, line('M3 3.5 H13 L3 13.5 H8.5', '#fff', 3.4) + circle(13, 13.5, 2, '#fff'), 3.2) +
  lit('s', circle(92, -108, 12, '#FFE9A8'))

/** `lines` are [text, y, size, colour?]; the large ones stand first. */
const banner = (top, low, scene, ...lines) =>
  svg(
    412,
    350,
    defs +
      wash(top, low) +
      rect(0, 0, 412, 350, 0, 'url(#wall)') +
      scene +
      lines
        .map(([text, y, size, fill = '#fff']) =>
          words(text, size > 14 ? 'nunito:900' : 'nunito-sans:700', 47, y, { size, fill, align: 'start' }),
        )
        .join(''),
  )
const halo = circle(284, 214, 82, '#fff', 'opacity=".23"')
const doubleBurger = f.burger(['patty', 'cheese', 'patty', 'cheese', 'lettuce'])

/** A row: key, where it is shown, picture. */
export const banners = [
  [
    'antojo',
    'home',
    banner(
      '#00C4B3',
      '#3BD9C6',
      halo +
        path('M0 296 Q206 276 412 296 V350 H0Z', '#00A88E', 'opacity=".35"') +
        put(288, 290, scooter('#FFFFFF', '#FFC83A'), 0.56),
      ['Tu antojo', 182, 27],
      ['va en camino', 208, 20],
      ['Pide de tus lugares', 232, 13, '#E9FFFB'],
      ['favoritos.', 249, 13, '#E9FFFB'],
    ),
  ],
  [
    'hamburguesas-2x1',
    'restaurant',
    banner(
      '#0066CC',
      '#2C8BEB',
      circle(284, 220, 80, '#FFC83A') + circle(284, 220, 64, '#FFD765') + stand(284, 290, doubleBurger, 0.55),
      ['2x1', 195, 72, '#FFD765'],
      ['en hamburguesas', 221, 17],
      ['Hoy, hasta las 9 p. m.', 245, 13, '#DCEBFF'],
    ),
  ],
  [
    'super-sin-fila',
    'super',
    banner(
      '#33CC99',
      '#5EDDB2',
      halo + stand(230, 284, g.milk, 0.34) + stand(318, 286, g.bread, 0.25) + stand(272, 292, f.groceries, 0.43),
      ['Tu súper', 182, 32],
      ['sin hacer fila', 208, 20],
      ['Frutas, leche, pan y', 232, 13, '#F0FFF8'],
      ['lo que falte en casa.', 249, 13, '#F0FFF8'],
    ),
  ],
  [
    'promociones',
    'home',
    banner(
      '#00C4B3',
      '#3BD9C6',
      circle(284, 214, 82, '#FFC83A') + lit('m', glyph('seal-percent', 284, 214, 130, '#F08700')),
      ['Hoy', 182, 40],
      ['pagas menos', 208, 20],
      ['Mira las promociones', 232, 13, '#E9FFFB'],
      ['cerca de ti.', 249, 13, '#E9FFFB'],
    ),
  ],
  [
    'desayuno',
    'restaurant',
    banner(
      '#0066CC',
      '#4FA3F2',
      halo + stand(320, 284, f.coffee, 0.34) + stand(262, 290, p.hojaldres, 0.44),
      ['Desayuno', 182, 27],
      ['de verdad', 208, 20],
      ['Hojaldres, café y', 232, 13, '#DCEBFF'],
      ['todo lo demás.', 249, 13, '#DCEBFF'],
    ),
  ],
  [
    'botiquin',
    'super',
    banner(
      '#33CC99',
      '#27A883',
      halo + stand(224, 284, g.syrup, 0.3) + stand(334, 284, g.sunscreen, 0.3) + stand(280, 292, g.pills, 0.42),
      ['Tu botiquín', 182, 25],
      ['al día', 208, 20],
      ['Tu farmacia te lleva', 232, 13, '#F0FFF8'],
      ['lo que necesitas.', 249, 13, '#F0FFF8'],
    ),
  ],
  [
    'regalo',
    'shopping',
    banner(
      '#00C2FF',
      '#0098D4',
      halo + lit('m', glyph('gift', 284, 214, 124, '#FFFFFF')),
      ['Un regalo', 182, 27],
      ['en una hora', 208, 20],
      ['Flores, libros y', 232, 13, '#E5F9FF'],
      ['juguetes.', 249, 13, '#E5F9FF'],
    ),
  ],
  [
    'mascotas',
    'shopping',
    banner(
      '#00C2FF',
      '#1A8FD1',
      halo + lit('m', glyph('dog', 284, 214, 128, '#FFFFFF')),
      ['También', 182, 27],
      ['para ellos', 208, 20],
      ['Alimento y juegos para', 232, 13, '#E5F9FF'],
      ['tu mascota.', 249, 13, '#E5F9FF'],
    ),
  ],
]
