/*
 * Answers geocoding, place searches and directions from the program's own places and from findWay.
 * Each handler is wrapped in withKey and reads its coordinates with readPoint. Both searches end
 * in describePlaces, which adds the nearest street. Directions settle the order of the stops
 * first, then find one way between each two neighbours and describe it as a leg with an encoded
 * line.
 */
import { places, placesNear, plain, type Place, type Point } from '../data/places.ts'
import { findWay, type Way } from '../data/way_finder.ts'
import type { Request, Routes } from '../routes.ts'

const base = 'GET /maps/api'

/**
 * Google's web services for the streets and places of Panama City.
 *
 * Another order makes an errand shorter from Multicentro over the Catedral Metropolitana and the Parque Recreativo Omar
 * to the Plaza de Francia, but none from Multicentro over the Parque Recreativo Omar to Metromall.
 */
export const google: Routes = {
  [`${base}/geocode/json`]: withKey(({ query }) => {
    // Taking the first street relies on placesNear listing nearer places first.
    const [nearest] = placesNear(readPoint(query.get('latlng'))).filter(({ isStreet }) => isStreet)
    if (!nearest || nearest.distance > 60) return { status: 'ZERO_RESULTS', results: [] }
    // A street less than 3 away gives its name; from 3 up to 60 the road is unnamed, and beyond
    // that there is no result.
    const route = nearest.distance < 3 ? nearest.name : 'Unnamed Road'
    // The house number is made from the distance, so the same point gets the same one, between 1
    // and 90. A distance of 2.5 gives 2500, the remainder 70 and the number 71.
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
    // Each word may stand anywhere in the name or district, so the order of the words doesn't
    // matter. A query without words finds every place.
    const found = places.filter((place) =>
      words.every((word) => plain(`${place.name} ${place.district}`).includes(word)),
    )
    // Gives 1 or 0, so that names beginning with the first word come to the front. The sort is
    // stable and keeps the order of places otherwise.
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
    // The first part is either the wish to reorder or already a stop: 'optimize:true|a|b' and
    // 'a|b' both have the stops a and b, but the second keeps them as they are, with the order [0,
    // 1].
    const [first = '', ...others] = (query.get('waypoints') ?? '').split('|').filter(Boolean)
    const mayReorder = first === 'optimize:true'
    const stops = (mayReorder || !first ? others : [first, ...others]).map(readPoint)
    const order = mayReorder ? shortestOrder(origin, stops, destination) : stops.map((_, index) => index)
    // The order holds indexes into stops, as waypoint_order needs them. Two stops make four
    // stations and three ways; since slice(1) drops the origin, stations[index] below is where the
    // way to that station begins.
    const stations = [origin, ...order.map((index) => stops[index]!), destination]
    const ways = stations.slice(1).map((to, index) => findWay(stations[index]!, to))
    // The bounds enclose every point of the ways, not only the stops, because a way can lead
    // outside the box around its ends.
    const lats = ways.flatMap(({ points }) => points.map(({ lat }) => lat))
    const lngs = ways.flatMap(({ points }) => points.map(({ lng }) => lng))
    return {
      status: 'OK',
      routes: [
        {
          bounds: {
            southwest: { lat: Math.min(...lats), lng: Math.min(...lngs) },
            northeast: { lat: Math.max(...lats), lng: Math.max(...lngs) },
          },
          waypoint_order: order,
          legs: ways.map(describeLeg),
        },
      ],
    }
  }),
}

function withKey(answer: (request: Request) => object) {
  // The denial has both lists empty, so that it fits callers that read results as well as those
  // that read routes.
  return (request: Request) =>
    request.query.get('key') ? answer(request) : { status: 'REQUEST_DENIED', results: [], routes: [] }
}

function readPoint(text: string | null): Point {
  // Missing text or a missing part counts as 0, so no coordinates at all give the point 0, 0.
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
    // A street gets no street beside it, only its district; any other place is described by the
    // nearest street, if there is one.
    const [street] = isStreet ? [] : placesNear({ lat, lng }).filter((near) => near.isStreet)
    const vicinity = street ? `${street.name}, ${district}` : district
    return { name, vicinity, formatted_address: `${vicinity}, Panamá`, geometry: { location: { lat, lng } } }
  }),
})

/** Tries every order. Of the two directions of a round, the last way is the long one, since some don't go it at all. */
function shortestOrder(origin: Point, stops: Point[], destination: Point): number[] {
  // The stops keep their indexes and the two ends follow them: with two stops the origin is 2 and
  // the destination 3. The table is read as metres[from][to], since a way may differ from the way
  // back.
  const points = [...stops, origin, destination]
  const metres = points.map((from) => points.map((to) => findWay(from, to).metres))
  let [best, least] = [[] as number[], Infinity]
  const goOn = (order: number[], at: number, length: number) => {
    // Going on can only add length, so an order that is already longer than the best one is given
    // up here.
    if (length > least) return
    if (order.length === stops.length) {
      const last = metres[at]![stops.length + 1]!
      // Taking a thousandth of the last way off decides between equal lengths. Two rounds of 10000
      // with last ways of 4000 and 3000 count as 9996 and 9997, so the one with the longer last
      // way wins.
      const total = length + last - last / 1000
      if (total < least) [best, least] = [order, total]
    }
    for (const next of stops.keys())
      if (!order.includes(next)) goOn([...order, next], next, length + metres[at]![next]!)
  }
  goOn([], stops.length, 0)
  return best
}

const describeLeg = ({ points, metres, seconds }: Way) => ({
  distance: { value: metres, text: `${(metres / 1000).toFixed(1)} km` },
  duration: { value: seconds, text: `${Math.ceil(seconds / 60)} min` },
  steps: [{ polyline: { points: encodePolyline(points) } }],
})

/** Google's encoding of lines: the differences of the coordinates, five bits to a character. */
function encodePolyline(points: Point[]) {
  let text = ''
  let last = [0, 0]
  for (const { lat, lng } of points) {
    const point = [Math.round(lat * 1e5), Math.round(lng * 1e5)]
    for (const [index, value] of point.entries()) {
      // The difference is taken between rounded values, so that rounding errors don't add up along
      // the line.
      const difference = value - last[index]!
      // The lowest bit holds the sign: 3 becomes 6 and -3 becomes 5.
      let bits = difference < 0 ? ~(difference << 1) : difference << 1
      // The lowest five bits go first, and 32 marks that more follow. A difference of 100 gives
      // 200, which is written as 40 + 63 and 6 + 63, or 'gE'.
      for (; bits >= 32; bits >>= 5) text += String.fromCharCode((32 | (bits & 31)) + 63)
      text += String.fromCharCode(bits + 63)
    }
    last = point
  }
  return text
}
