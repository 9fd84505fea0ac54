import type Panama from '@/assets/maps/panama.json'
import { areaOf, edge, Lines, pathOf, readLine, type Extent, type Line } from './paths'
import { buildSurroundings } from './surroundings'

/** A part of the map. */
export interface Square {
  /** The whole world is one square at zoom 0; each further one halves the sides. */
  zoom: number
  column: number
  row: number
  /** How long its sides are on the screen. */
  side: number
  /** How many dots the picture has for each of the screen's. */
  sharpness: number
}

const colors = {
  water: '#bfe6f2',
  sand: '#fbebcb',
  land: '#f4f3f8',
  quarter: '#ecebf3',
  house: '#e2e1ec',
  roof: '#d9d8e5',
  road: '#ffffff',
  avenue: '#fff3d2',
  avenueEdge: '#f4dfa4',
  park: '#cdebcf',
  tree: '#aeddb4',
}

/** Canvases count exactly only near zero, so all is measured from the middle of the capital, to the east and south. */
const [east, north] = [-8_852_100, 1_003_200]
const read = (line: string): Line => readLine(line).map(([x = 0, y = 0]) => [x - east, north - y])

function createPainter(map: typeof Panama) {
  const land = new Lines(map.land.map(read))
  const parks = new Lines(map.parks.map(read))
  const lanes = new Lines(map.lanes.map(read))
  const streets = new Lines(map.streets.map(([, line]) => read(line!)))
  const avenues = new Lines(map.avenues.map(([, line]) => read(line!)))
  const quarters = map.quarters.map(({ angle, area }) => ({
    angle: (-angle * Math.PI) / 180,
    area: areaOf([read(area)]),
  }))
  const surroundingsIn = buildSurroundings({ land, quarters, parks, ways: [lanes, streets, avenues] })

  return ({ zoom, column, row, side, sharpness }: Square): ImageBitmap => {
    const canvas = new OffscreenCanvas(side * sharpness, side * sharpness)
    const context = canvas.getContext('2d', { alpha: false })!
    const metres = (2 * edge) / 2 ** zoom
    const [left, top] = [column * metres - edge - east, row * metres - edge + north]
    const extent: Extent = [left, top, left + metres, top + metres]
    const scale = canvas.width / metres
    context.setTransform(scale, 0, 0, scale, -left * scale, -top * scale)
    context.lineCap = context.lineJoin = 'round'

    /** One dot of the screen. */
    const dot = metres / side
    const fill = (path: Path2D, color: string) => {
      context.fillStyle = color
      context.fill(path)
    }
    const stroke = (path: Path2D, color: string, width: number) => {
      context.strokeStyle = color
      context.lineWidth = width
      context.stroke(path)
    }
    /** A road is so many metres wide, and never too thin to be seen. */
    const pave = (roads: Lines, color: string, width: number, dots: number) =>
      stroke(pathOf(roads.near(extent, 30 * dot)), color, Math.max(width, dots * dot))

    context.fillStyle = colors.water
    context.fillRect(left, top, metres, metres)
    const coast = areaOf(land.near(extent, 3 * dot))
    fill(coast, colors.land)
    stroke(coast, colors.sand, 3 * dot)
    if (dot > 80) return canvas.transferToImageBitmap()

    for (const { area } of quarters) fill(area, colors.quarter)
    fill(areaOf(parks.near(extent, 0)), colors.park)
    if (dot < 1.5) {
      for (const { houses, roofs, trees } of surroundingsIn(extent)) {
        fill(houses, colors.house)
        fill(roofs, colors.roof)
        fill(trees, colors.tree)
      }
    }
    if (dot < 14) pave(lanes, colors.road, 9, 1)
    if (dot < 28) pave(streets, colors.road, 12, 1.5)
    pave(avenues, colors.avenueEdge, 25, 3)
    pave(avenues, colors.avenue, 22, 1.5)
    return canvas.transferToImageBitmap()
  }
}

let paint: ReturnType<typeof createPainter>

addEventListener('message', ({ data, ports: [port] }: MessageEvent<typeof Panama | Square>) => {
  if ('land' in data) {
    paint = createPainter(data)
    return
  }
  const picture = paint(data)
  port?.postMessage(picture, [picture])
})
