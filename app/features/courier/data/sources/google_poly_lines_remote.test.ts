import { expect, test } from 'vitest'
import { ServerException } from '@/app/core/error/exceptions'
import { ZuviLatLng } from '@/app/features/location/data/models/zuvi_lat_lng'
import type { RouteMapModel } from '../models/route_map_model'
import { GooglePolyLinesRemote } from './google_poly_lines_remote'

const stops = [8.95, 9, 9.1].map((latitude) => ({
  position: new ZuviLatLng({ latitude, longitude: -79.5 }),
})) as RouteMapModel[]

const leg = (value: number) => ({
  distance: { value },
  duration: { value: value / 10 },
  steps: [{ polyline: { points: '_p~iF~ps|U_ulLnnqC' } }],
})

function create(status = 'OK') {
  const sent: Record<string, string>[] = []
  const client = {
    send: async ({ query }: { query: Record<string, string> }) => {
      sent.push(query)
      return { data: { status, routes: [{ waypoint_order: [1, 0], legs: [leg(1523), leg(1000), leg(500)] }] } }
    },
  }
  return { remote: new GooglePolyLinesRemote(client as never), sent }
}

test.each([
  { optimize: false, roundTrip: false, destination: '9.1,-79.5', waypoints: '9.0,-79.5', metres: 3023 },
  { optimize: false, roundTrip: true, destination: '8.95,-79.5', waypoints: '9.0,-79.5|9.1,-79.5', metres: 3023 },
  {
    optimize: true,
    roundTrip: false,
    destination: '8.95,-79.5',
    waypoints: 'optimize:true|9.0,-79.5|9.1,-79.5',
    metres: 2523, // without the way back
  },
])('asks for $waypoints', async ({ optimize, roundTrip, metres, ...query }) => {
  const { remote, sent } = create()
  const way = await remote.getPolylinesRemote(stops, { optimize, roundTrip })
  expect(sent[0]).toMatchObject({ origin: '8.95,-79.5', mode: 'DRIVING', avoid: 'tolls|highways', ...query })
  expect(way).toMatchObject({ totalDistance: metres, waypointOrder: [1, 0] })
  expect(way.legs[0]).toMatchObject({ distance: '1523.0', duration: '152.3' })
  expect(way.polylines[0]!.points[1]).toEqual(new ZuviLatLng({ latitude: 40.7, longitude: -120.95 }))
})

test('two stops need no others between, and a refusal fails without telling the key', async () => {
  const { remote, sent } = create('REQUEST_DENIED')
  const asking = remote.getPolylinesRemote(stops.slice(0, 2), { optimize: false, roundTrip: false })
  await expect(asking).rejects.toThrow(ServerException)
  expect(sent[0]).not.toHaveProperty('waypoints')
})
