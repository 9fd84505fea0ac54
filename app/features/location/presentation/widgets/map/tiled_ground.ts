import TileLayer from 'ol/layer/Tile'
import XYZ from 'ol/source/XYZ'
import { settings } from '@/app/core/constanst/app_environment'

/** The map as a server draws it. */
export function createGround() {
  return [new TileLayer({ source: new XYZ({ url: settings.mapTiles }) })]
}
