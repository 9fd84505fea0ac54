import Feature from 'ol/Feature'
import Polyline from 'ol/format/Polyline'
import type Geometry from 'ol/geom/Geometry'
import type LineString from 'ol/geom/LineString'
import Point from 'ol/geom/Point'
import Polygon from 'ol/geom/Polygon'
import VectorLayer from 'ol/layer/Vector'
import VectorSource from 'ol/source/Vector'
import Fill from 'ol/style/Fill'
import Stroke from 'ol/style/Stroke'
import Style, { type StyleFunction } from 'ol/style/Style'
import Text from 'ol/style/Text'
import map from '@/assets/maps/panama.json'
import { buildHouses } from './houses'

const colors = {
  land: '#f4f3f8',
  quarter: '#ecebf3',
  house: '#e2e1ec',
  road: '#ffffff',
  avenue: '#fff3d2',
  avenueEdge: '#f4dfa4',
  sand: '#fbebcb',
  park: '#cdebcf',
  streetName: '#7d7f9c',
  avenueName: '#a78336',
  waterName: '#5c9fb8',
}

const format = new Polyline()
const project = { dataProjection: 'EPSG:4326', featureProjection: 'EPSG:3857' }
const readLine = (line: string) => format.readGeometry(line, project) as LineString

const lineOf = (line: string, name?: string) => new Feature({ geometry: readLine(line), name })
const areaOf = (line: string) => {
  const corners = readLine(line).getCoordinates()
  return new Polygon([[...corners, corners[0]!]])
}
const spotOf = (line: string, name?: string) =>
  new Feature({ geometry: new Point(readLine(line).getCoordinates()[0]!), name })

const layerOf = (shown: Feature[] | Geometry[] | VectorSource, style: StyleFunction | Style, options?: object) =>
  new VectorLayer({
    source: Array.isArray(shown) ? sourceOf(shown) : shown,
    style,
    updateWhileAnimating: true,
    updateWhileInteracting: true,
    ...options,
  })

const sourceOf = (shown: Feature[] | Geometry[]) =>
  new VectorSource({ features: shown.map((each) => (each instanceof Feature ? each : new Feature(each))) })

const filled = (color: string) => new Style({ fill: new Fill({ color }) })

/** A road is so many metres wide, and never too thin to be seen. */
const roadOf = (color: string, metres: number, thinnest: number): StyleFunction => {
  const stroke = new Stroke({ color, lineCap: 'round', lineJoin: 'round' })
  const style = new Style({ stroke })
  return (_, resolution) => {
    stroke.setWidth(Math.max(thinnest, metres / resolution))
    return style
  }
}

const nameOf = (color: string, font: string, placement: 'line' | 'point'): StyleFunction => {
  const fill = new Fill({ color })
  const halo = new Stroke({ color: 'rgb(255 255 255 / 70%)', width: 3 })
  return (feature) =>
    new Style({
      text: new Text({ text: String(feature.get('name')), font, fill, stroke: halo, placement, repeat: 350 }),
    })
}

/** Panama as a light picture: its coast, and the streets, parks and districts of the capital. */
export function createGround() {
  const lanes = map.lanes.map((line) => lineOf(line))
  const streets = map.streets.map(([name, line]) => lineOf(line!, name))
  const avenues = map.avenues.map(([name, line]) => lineOf(line!, name))
  const districts = map.districts.map(([name, point]) => spotOf(point!, name))
  const waters = map.waters.map(([name, point]) => spotOf(point!, name))
  const land = map.land.map(areaOf)
  const parks = map.parks.map(areaOf)
  const quarters = map.quarters.map(({ angle, area }) => ({ angle: (angle * Math.PI) / 180, area: areaOf(area) }))
  const houses = buildHouses({ quarters, streets: sourceOf([...lanes, ...streets, ...avenues]), parks, land })
  const named = { declutter: true }
  return [
    layerOf(
      land,
      new Style({ fill: new Fill({ color: colors.land }), stroke: new Stroke({ color: colors.sand, width: 3 }) }),
    ),
    layerOf(
      quarters.map(({ area }) => area),
      filled(colors.quarter),
      { minZoom: 11 },
    ),
    layerOf(houses, filled(colors.house), { minZoom: 16.5 }),
    layerOf(lanes, roadOf(colors.road, 9, 1), { minZoom: 14 }),
    layerOf(parks, filled(colors.park), { minZoom: 11 }),
    layerOf(streets, roadOf(colors.road, 12, 1.5), { minZoom: 13 }),
    layerOf(avenues, roadOf(colors.avenueEdge, 25, 3), { minZoom: 10 }),
    layerOf(avenues, roadOf(colors.avenue, 22, 1.5), { minZoom: 10 }),
    layerOf(streets, nameOf(colors.streetName, '700 13px "Nunito Sans"', 'line'), { minZoom: 16, ...named }),
    layerOf(avenues, nameOf(colors.avenueName, '700 14px "Nunito Sans"', 'line'), { minZoom: 14, ...named }),
    layerOf(districts, nameOf(colors.streetName, '700 12px "Nunito Sans"', 'point'), {
      minZoom: 12,
      maxZoom: 16,
      ...named,
    }),
    layerOf(waters, nameOf(colors.waterName, '700 15px "Nunito Sans"', 'point'), { minZoom: 9, ...named }),
  ]
}
