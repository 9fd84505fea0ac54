import TileLayer from 'ol/layer/Tile'
import ImageTile from 'ol/source/ImageTile'
import { settings } from '@/app/core/constanst/app_environment'

/** The map as a server draws it. */
export function createGround() {
  return [new TileLayer({ source: new ImageTile({ url: settings.mapTiles, maxZoom: 19 }) })]
}
