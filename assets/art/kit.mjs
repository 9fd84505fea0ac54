// The drawing kit: flat shapes that a shared light makes plump. The light comes from the upper left.
// Everything is drawn on a square of 400; y grows downwards; a dish stands on y = 330.

export const C = {
  bun: '#EFA548',
  bunDark: '#D17F2B',
  crust: '#DF9A45',
  patty: '#6A3823',
  cheese: '#FFC83A',
  lettuce: '#86C440',
  tomato: '#EA4B35',
  onion: '#B35C9A',
  gold: '#F7BE45',
  fried: '#E59B34',
  rice: '#FFF6DF',
  yellowRice: '#F8CB57',
  chicken: '#C9692C',
  pork: '#B5512F',
  fish: '#FFE9DC',
  salmon: '#FF8A5C',
  shrimp: '#FF9C7A',
  avocado: '#B9D65C',
  leaf: '#4F9E3A',
  beans: '#5B2A2A',
  cream: '#FFF8EC',
  milk: '#FFFDF8',
  choco: '#5A3020',
  white: '#FFFFFF',
  wood: '#C88A54',
  steel: '#DDE3EA',
  nori: '#233A34',
  plate: '#FFFFFF',
}
// Grounds of dish pictures. Take the one that the food does not have.
export const GROUND = {
  sky: ['#CFE6FB', '#A9CFF3'],
  mint: ['#CDEFE2', '#A2DDC8'],
  sun: ['#FFE7A8', '#FFD272'],
  peach: ['#FFDCC7', '#FFBF9E'],
  rose: ['#FFD5DC', '#FBB0BE'],
  lilac: ['#E2DCFA', '#C5BAF1'],
  sand: ['#F6E7D2', '#E8CFAD'],
  teal: ['#BDEBE8', '#86D6D1'],
}

export const ellipse = (x, y, rx, ry, fill, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`
export const circle = (x, y, r, fill, more = '') => ellipse(x, y, r, r, fill, more)
export const rect = (x, y, w, h, r, fill, more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}" ${more}/>`
export const path = (d, fill, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`
export const line = (d, colour, width, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`
/** Moves, scales and turns a part; the part keeps its own coordinates around 0,0. */
export const put = (x, y, part, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${part}</g>`
/** The shared light. "l" for bodies, "m" for pieces, "s" for toppings, "w" for white things, "c" for blue, green and grey ones. */
export const lit = (size, ...parts) => `<g filter="url(#${size})">${parts.join('')}</g>`
/** Soft shadow on the table. */
export const shadow = (x, y, rx, ry = rx * 0.16) => ellipse(x, y, rx, ry, 'url(#shadow)')

/** The same numbers at every run: pictures must not change from build to build. */
export function dice(seed) {
  let s = (seed * 2654435761) % 4294967296
  return (from = 0, to = 1) => {
    s = (s * 1664525 + 1013904223) % 4294967296
    return +(from + (s / 4294967296) * (to - from)).toFixed(1)
  }
}
/** Scatters `count` small parts inside an ellipse. */
export function scatter(count, x, y, rx, ry, part, seed = 1) {
  const roll = dice(seed)
  let out = ''
  for (let i = 0; i < count; i++) {
    const a = roll(0, 6.283),
      d = Math.sqrt(roll(0, 1))
    out += put(
      +(x + Math.cos(a) * d * rx).toFixed(1),
      +(y + Math.sin(a) * d * ry).toFixed(1),
      part(roll, i),
      1,
      roll(0, 360),
    )
  }
  return out
}

const light = (
  id,
  blur,
  dx,
  dy,
  shade,
  shine,
  dark = '#6B1D00',
  bright = '#FFF3CF',
) => `<filter id="${id}" x="-10%" y="-10%" width="120%" height="120%" color-interpolation-filters="sRGB">
<feGaussianBlur in="SourceAlpha" stdDeviation="${blur}" result="b"/>
<feOffset in="b" dx="${-dx}" dy="${-dy}" result="o1"/><feComposite in="SourceAlpha" in2="o1" operator="out" result="e1"/>
<feFlood flood-color="${dark}" flood-opacity="${shade}"/><feComposite in2="e1" operator="in" result="dark"/>
<feOffset in="b" dx="${dx}" dy="${dy}" result="o2"/><feComposite in="SourceAlpha" in2="o2" operator="out" result="e2"/>
<feFlood flood-color="${bright}" flood-opacity="${shine}"/><feComposite in2="e2" operator="in" result="bright"/>
<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="dark"/><feMergeNode in="bright"/></feMerge></filter>`

export const defs = `<defs>${light('l', 10, 6, 12, 0.5, 0.42)}${light('m', 5, 3, 6, 0.45, 0.5)}${light('s', 2, 1.2, 2.4, 0.4, 0.45)}${light('w', 6, 3, 7, 0.34, 0.5, '#3F5288')}${light('c', 4, 2.4, 5, 0.36, 0.62, '#3F5288', '#FFFFFF')}
<radialGradient id="shadow"><stop offset="0" stop-color="#3A1D0C" stop-opacity=".42"/><stop offset=".6" stop-color="#3A1D0C" stop-opacity=".2"/><stop offset="1" stop-color="#3A1D0C" stop-opacity="0"/></radialGradient></defs>`

export const svg = (w, h, body) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${w} ${h}" width="${w}" height="${h}">${body}</svg>\n`
/** A finished dish picture: the food fills the square but never touches its sides (a wide frame stretches them); `zoom` and `middle` (its centre's y) place it. */
export function picture(ground, food, zoom = 1.12, middle = 236) {
  const [top, low] = GROUND[ground]
  return svg(
    400,
    400,
    `${defs}<linearGradient id="g" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${low}"/></linearGradient>${rect(0, 0, 400, 400, 0, 'url(#g)')}<g transform="translate(200 204) scale(${zoom}) translate(-200 ${-middle})">${food}</g>`,
  )
}
