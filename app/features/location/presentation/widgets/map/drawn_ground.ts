import Feature from 'ol/Feature'
import LineString from 'ol/geom/LineString'
import Point from 'ol/geom/Point'
import TileLayer from 'ol/layer/Tile'
import VectorLayer from 'ol/layer/Vector'
import ImageTile from 'ol/source/ImageTile'
import VectorSource from 'ol/source/Vector'
import Fill from 'ol/style/Fill'
import Stroke from 'ol/style/Stroke'
import Style from 'ol/style/Style'
import Text from 'ol/style/Text'
import map from '@/assets/maps/panama.json'
import type { Square } from './ground_painter'
import { readLine } from './paths'

const painter = new Worker(new URL('./ground_painter.ts', import.meta.url), { type: 'module' })
painter.postMessage(map)

/** The length of a square's sides on the screen. */
const side = 512

function paint(zoom: number, column: number, row: number): Promise<ImageBitmap> {
  return new Promise((resolve) => {
    const { port1, port2 } = new MessageChannel()
    port1.onmessage = ({ data }: MessageEvent<ImageBitmap>) => {
      port1.close()
      resolve(data)
    }
    // Nobody sees the difference that more dots would make.
    const sharpness = Math.min(2, devicePixelRatio)
    painter.postMessage({ zoom, column, row, side, sharpness } satisfies Square, [port2])
  })
}

interface Look {
  color: string
  size: number
  minZoom: number
  maxZoom?: number
}

const namesOf = (named: string[][], { color, size, ...zooms }: Look) => {
  const fill = new Fill({ color })
  const stroke = new Stroke({ color: 'rgb(255 255 255 / 70%)', width: 3 })
  const features = named.map(([name, place]) => {
    const points = readLine(place!)
    const isSpot = points.length === 1
    const feature = new Feature(isSpot ? new Point(points[0]!) : new LineString(points))
    const font = `700 ${size}px "Nunito Sans"`
    const text = new Text({ text: name, font, fill, stroke, placement: isSpot ? 'point' : 'line', repeat: 350 })
    feature.setStyle(new Style({ text }))
    return feature
  })
  const source = new VectorSource({ features })
  return new VectorLayer({
    source,
    declutter: true,
    updateWhileAnimating: true,
    updateWhileInteracting: true,
    ...zooms,
  })
}

/**
 * Panama as a light picture: its coast, and the streets, parks and districts of the capital. It is painted once, square
 * by square and beside the thread that follows the fingers; only the names are written anew while the map turns.
 */
export function createGround() {
  return [
    // Fading in would write all names again in every frame.
    new TileLayer({
      source: new ImageTile({ loader: paint, tileSize: side, maxZoom: 18, transition: 0 }),
      cacheSize: 24,
    }),
    namesOf(map.streets, { color: '#7d7f9c', size: 13, minZoom: 16 }),
    namesOf(map.avenues, { color: '#a78336', size: 14, minZoom: 14 }),
    namesOf(map.districts, { color: '#7d7f9c', size: 12, minZoom: 12, maxZoom: 16 }),
    namesOf(map.waters, { color: '#5c9fb8', size: 15, minZoom: 9 }),
  ]
}
