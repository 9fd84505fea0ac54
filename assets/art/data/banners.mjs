// Covers of merchants (412 x 412, the things between y 118 and 225, right of x 110, where the logo hangs) and banners
// (412 x 350, the things between y 105 and 300; the sides stay free for the arrows).
import { circle, defs, line, lit, path, put, rect, shadow, svg } from '../kit.mjs'
import { words } from '../lettering.mjs'
import { drawings } from './drawings.mjs'

const thing = (key) => drawings[key][1]
const stand = (x, y, part, scale) => put(x, y, put(-200, -334, part), scale)
const wash = (top, low) =>
  `<linearGradient id="wall" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${low}"/></linearGradient>`

/** The sky over the table: the colour of the business where the header melts into it, light below. */
const sky = (kind, light) => {
  const [top, low, soft] = looks[kind]
  const stops = Object.entries({ 0.22: top, 0.3: low, 0.42: soft, 0.48: light })
  const drawn = stops.map(([at, colour]) => `<stop offset="${at}" stop-color="${colour}"/>`)
  return `<linearGradient id="wall" x2="0" y2="1">${drawn.join('')}</linearGradient>`
}

export const cover = (kind, [light, table, left, right, front]) =>
  svg(
    412,
    412,
    defs +
      sky(kind, light) +
      rect(0, 0, 412, 412, 0, 'url(#wall)') +
      circle(330, 120, 120, '#fff', 'opacity=".13"') +
      circle(60, 150, 70, '#fff', 'opacity=".1"') +
      path('M0 196 Q206 184 412 196 V412 H0Z', table) +
      stand(174, 211, thing(left), 0.28) +
      stand(344, 211, thing(right), 0.27) +
      stand(260, 217, thing(front), 0.35),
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

const looks = {
  home: ['#00C4B3', '#3BD9C6', '#E9FFFB'],
  restaurant: ['#0066CC', '#2C8BEB', '#DCEBFF'],
  super: ['#33CC99', '#5EDDB2', '#F0FFF8'],
  shopping: ['#00B4F0', '#4FD0FA', '#EAFAFF'],
}

/** The upper edge has the colour of its tab, so that the header melts into it. `lines` are [text, y, size, colour?]. */
const banner = (place, scene, ...lines) => {
  const [top, low, soft] = looks[place]
  const written = lines.map(([text, y, size, fill = size > 14 ? '#fff' : soft]) =>
    words(text, size > 14 ? 'nunito:900' : 'nunito-sans:700', 47, y, { size, fill, align: 'start' }),
  )
  return svg(412, 350, defs + wash(top, low) + rect(0, 0, 412, 350, 0, 'url(#wall)') + scene + written.join(''))
}
const halo = circle(284, 214, 82, '#fff', 'opacity=".23"')
/** Two things behind, one in front. */
const group = (left, right, front, scale = 0.42) =>
  halo +
  stand(238, 282, thing(left), scale * 0.78) +
  stand(328, 282, thing(right), scale * 0.78) +
  stand(284, 292, thing(front), scale)

/** A row: key, where it is shown, picture. */
export const banners = [
  [
    'antojo',
    'home',
    banner(
      'home',
      halo +
        path('M0 296 Q206 276 412 296 V350 H0Z', '#00A88E', 'opacity=".35"') +
        put(288, 290, scooter('#FFFFFF', '#FFC83A'), 0.56),
      ['Tu antojo', 182, 27],
      ['va en camino', 208, 20],
      ['Pide de tus lugares', 232, 13],
      ['favoritos.', 249, 13],
    ),
  ],
  [
    'promociones',
    'home',
    banner(
      'home',
      group('raspado', 'girasoles', 'pizza-pepperoni', 0.4),
      ['Hoy', 182, 40, '#FFE14D'],
      ['pagas menos', 208, 20],
      ['Mira las promociones', 232, 13],
      ['cerca de ti.', 249, 13],
    ),
  ],
  [
    'sabor-panameno',
    'home',
    banner(
      'home',
      group('chicheme', 'agua-de-pipa', 'arroz-con-pollo', 0.44),
      ['Sabor', 182, 32],
      ['de aquí', 208, 24],
      ['Las fondas de tu', 232, 13],
      ['barrio, en tu mesa.', 249, 13],
    ),
  ],
  [
    'hamburguesas-2x1',
    'restaurant',
    banner(
      'restaurant',
      circle(284, 220, 80, '#FFC83A') +
        circle(284, 220, 64, '#FFD765') +
        stand(284, 290, thing('hamburguesa-doble'), 0.55),
      ['2x1', 195, 72, '#FFD765'],
      ['en hamburguesas', 221, 17],
      ['Hoy, hasta las 9 p. m.', 245, 13],
    ),
  ],
  [
    'desayuno',
    'restaurant',
    banner(
      'restaurant',
      group('jugo-de-naranja', 'cafe-frio', 'hojaldres', 0.44),
      ['Desayuna', 182, 28],
      ['como en casa', 208, 20, '#FFD765'],
      ['Hojaldres, tortillas y', 232, 13],
      ['café desde las 6 a. m.', 249, 13],
    ),
  ],
  [
    'noche-de-pizza',
    'restaurant',
    banner(
      'restaurant',
      group('batido-fresa', 'limonada', 'pizza-vegetales', 0.42),
      ['25%', 192, 58, '#FFD765'],
      ['menos en pizzas', 218, 18],
      ['De lunes a jueves.', 242, 13],
    ),
  ],
  [
    'super-sin-fila',
    'super',
    banner(
      'super',
      group('leche', 'pan-molde', 'compra'),
      ['Tu súper', 182, 32],
      ['sin hacer fila', 208, 20],
      ['Frutas, leche, pan y', 232, 13],
      ['lo que falte en casa.', 249, 13],
    ),
  ],
  [
    'tierras-altas',
    'super',
    banner(
      'super',
      group('pina', 'zanahorias', 'tomates'),
      ['Recién', 182, 31],
      ['cosechado', 210, 25],
      ['De Tierras Altas', 234, 13],
      ['a tu cocina.', 251, 13],
    ),
  ],
  [
    'botiquin',
    'super',
    banner(
      'super',
      group('jarabe', 'vitaminas', 'pastillas', 0.4),
      ['La farmacia', 182, 25],
      ['va a tu casa', 208, 20],
      ['Descansa, nosotros', 232, 13],
      ['vamos por ti.', 249, 13],
    ),
  ],
  [
    'regalo',
    'shopping',
    banner(
      'shopping',
      group('girasoles', 'tulipanes', 'ramo-de-rosas', 0.44),
      ['Sorprende', 182, 24],
      ['hoy mismo', 206, 19],
      ['Flores y detalles en', 232, 13],
      ['menos de una hora.', 249, 13],
    ),
  ],
  [
    'juguetes',
    'shopping',
    banner(
      'shopping',
      group('bloques', 'trompo', 'peluche', 0.44),
      ['¡A jugar!', 190, 32, '#FFF3A3'],
      ['Regalos para', 214, 17],
      ['los más chicos', 234, 17],
    ),
  ],
  [
    'mascotas',
    'shopping',
    banner(
      'shopping',
      group('croquetas-perro', 'croquetas-gato', 'plato-mascota'),
      ['Que no falten', 184, 19],
      ['sus croquetas', 207, 19],
      ['Todo para perros', 232, 13],
      ['y gatos.', 249, 13],
    ),
  ],
]
