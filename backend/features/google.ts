import { distance, places, placesNear, plain, type Place, type Point } from '../data/places.ts'
import type { Request, Routes } from '../routes.ts'

const base = 'GET /maps/api'

/** Google's web services for the streets and places of Panama City. */
export const google: Routes = {
  [`${base}/geocode/json`]: withKey(({ query }) => {
    const [nearest] = placesNear(readPoint(query.get('latlng'))).filter(({ isStreet }) => isStreet)
    if (!nearest || nearest.distance > 60) return { status: 'ZERO_RESULTS', results: [] }
    const route = nearest.distance < 3 ? nearest.name : 'Unnamed Road'
    const number = String(1 + (Math.round(nearest.distance * 1000) % 90))
    return {
      status: 'OK',
      results: [
        describeAddress('street_address', `${route} ${number}`, nearest.district, [
          ['street_number', number],
          ['route', route],
        ]),
        describeAddress('route', route, nearest.district, [['route', route]]),
      ],
    }
  }),

  [`${base}/place/textsearch/json`]: withKey(({ query }) => {
    const words = plain(query.get('query') ?? '')
      .split(/[\s,]+/)
      .filter(Boolean)
    const found = places.filter((place) =>
      words.every((word) => plain(`${place.name} ${place.district}`).includes(word)),
    )
    const begins = (place: Place) => Number(plain(place.name).startsWith(words[0] ?? ''))
    return describePlaces(
      found.toSorted((a, b) => begins(b) - begins(a)).map((place) => ({ ...place, ...place.points[0]! })),
    )
  }),

  [`${base}/place/nearbysearch/json`]: withKey(({ query }) =>
    describePlaces(placesNear(readPoint(query.get('location'))).filter(({ isStreet }) => !isStreet)),
  ),

  [`${base}/directions/json`]: withKey(({ query }) => {
    const origin = readPoint(query.get('origin'))
    const destination = readPoint(query.get('destination'))
    const [first = '', ...others] = (query.get('waypoints') ?? '').split('|').filter(Boolean)
    const mayReorder = first === 'optimize:true'
    const stops = (mayReorder || !first ? others : [first, ...others]).map(readPoint)
    const order = mayReorder ? nearestFirst(origin, stops) : stops.map((_, index) => index)
    const stations = [origin, ...order.map((index) => stops[index]!), destination]
    const lats = stations.map(({ lat }) => lat)
    const lngs = stations.map(({ lng }) => lng)
    return {
      status: 'OK',
      routes: [
        {
          bounds: {
            southwest: { lat: Math.min(...lats), lng: Math.min(...lngs) },
            northeast: { lat: Math.max(...lats), lng: Math.max(...lngs) },
          },
          waypoint_order: order,
          legs: stations.slice(1).map((to, index) => describeLeg(stations[index]!, to)),
        },
      ],
    }
  }),
}

function withKey(answer: (request: Request) => object) {
  return (request: Request) =>
    request.query.get('key') ? answer(request) : { status: 'REQUEST_DENIED', results: [], routes: [] }
}

function readPoint(text: string | null): Point {
  const [lat = 0, lng = 0] = (text ?? '').split(',').map(Number)
  return { lat, lng }
}

const describeAddress = (type: string, name: string, district: string, parts: [type: string, name: string][]) => ({
  types: [type],
  formatted_address: `${name}, ${district}, Panamá`,
  address_components: [
    ...parts,
    ['sublocality', district],
    ['locality', 'Panamá'],
    ['administrative_area_level_2', 'Distrito de Panamá'],
    ['country', 'Panamá'],
  ].map(([kind, long_name]) => ({ long_name, short_name: long_name, types: [kind, 'political'] })),
})

const describePlaces = (found: (Place & Point)[]) => ({
  status: found.length ? 'OK' : 'ZERO_RESULTS',
  results: found.slice(0, 20).map(({ name, district, isStreet, lat, lng }) => {
    const [street] = isStreet ? [] : placesNear({ lat, lng }).filter((near) => near.isStreet)
    const vicinity = street ? `${street.name}, ${district}` : district
    return { name, vicinity, formatted_address: `${vicinity}, Panamá`, geometry: { location: { lat, lng } } }
  }),
})

function nearestFirst(origin: Point, stops: Point[]) {
  const left = stops.map((_, index) => index)
  const order: number[] = []
  for (let at = origin; left.length; at = stops[order.at(-1)!]!) {
    left.sort((a, b) => distance(stops[a]!, at) - distance(stops[b]!, at))
    order.push(left.shift()!)
  }
  return order
}

/** The city's avenues follow the coast from south-west to north-east and its streets cross them; a way takes some of both. */
function describeLeg(from: Point, to: Point) {
  const avenue = (to.lat - from.lat + (to.lng - from.lng)) / 2
  const street = (to.lat - from.lat - (to.lng - from.lng)) / 2
  const corners = [0, 1, 2, 3].flatMap((turn) => [
    { along: turn / 4, across: turn / 4 },
    { along: (turn + 1) / 4, across: turn / 4 },
  ])
  const way = [...corners, { along: 1, across: 1 }].map(({ along, across }) => ({
    lat: from.lat + avenue * along + street * across,
    lng: from.lng + avenue * along - street * across,
  }))
  const steps = way.slice(1).map((end, index) => ({ start: way[index]!, end }))
  const metres = Math.round(steps.reduce((sum, { start, end }) => sum + distance(start, end) * 1000, 0))
  return {
    distance: { value: metres, text: `${(metres / 1000).toFixed(1)} km` },
    duration: { value: 60 + Math.round(metres / 6), text: `${Math.ceil(1 + metres / 360)} min` },
    steps: steps.map(({ start, end }) => ({ polyline: { points: encodePolyline([start, end]) } })),
  }
}

/** Google's encoding of lines: the differences of the coordinates, five bits to a character. */
export function encodePolyline(points: Point[]) {
  let text = ''
  let last = [0, 0]
  for (const { lat, lng } of points) {
    const point = [Math.round(lat * 1e5), Math.round(lng * 1e5)]
    for (const [index, value] of point.entries()) {
      const difference = value - last[index]!
      let bits = difference < 0 ? ~(difference << 1) : difference << 1
      for (; bits >= 32; bits >>= 5) text += String.fromCharCode((32 | (bits & 31)) + 63)
      text += String.fromCharCode(bits + 63)
    }
    last = point
  }
  return text
}
