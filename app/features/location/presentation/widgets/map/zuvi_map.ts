import { Rotate } from 'ol/control'
import type { Extent } from 'ol/extent'
import Feature from 'ol/Feature'
import LineString from 'ol/geom/LineString'
import { defaults } from 'ol/interaction/defaults'
import type BaseLayer from 'ol/layer/Base'
import VectorLayer from 'ol/layer/Vector'
import Map from 'ol/Map'
import Overlay from 'ol/Overlay'
import { fromLonLat, toLonLat } from 'ol/proj'
import VectorSource from 'ol/source/Vector'
import Stroke from 'ol/style/Stroke'
import Style from 'ol/style/Style'
import View from 'ol/View'
import { translate } from '@/app/core/localization/translate'
import { ZuviCoordinatesBounds } from '../../../data/models/zuvi_coordinates_bounds'
import { ZuviLatLng } from '../../../data/models/zuvi_lat_lng'
import type { ZuviPolylineModel } from '../../../data/models/zuvi_polyline_model'
import styles from './zuvi_map.module.css'
import type { ZuviMarkersInfo } from './zuvi_markers_info'

export interface Camera {
  /** The point in the middle of the map. */
  readonly target: ZuviLatLng
  /** 1 shows the world, 18 a few houses. */
  readonly zoom: number
}

/** As long as what a finger has let go takes to come to rest. */
const settleMs = 300

/** The first pictures of a map are patchy. So long it waits to be whole before it comes into sight. */
const patienceMs = 1000

interface Marker {
  readonly overlay: Overlay
  readonly picture: HTMLElement
  /** Where it is, or is gliding to. */
  place?: ZuviLatLng
  glide?: number
}

/** Pins stand on their points. */
const pinHeight = 50

/** Whatever covers the map, so much of it counts as free: what lies too low there shows when it is uncovered. */
const leastHeight = pinHeight + 60

/** A living map in an element. Browser tests find it there: `element.map.camera`. */
export class ZuviMap {
  readonly #map: Map
  readonly #lines = new VectorSource()
  readonly #markers: Record<string, Marker> = {}
  readonly #gone = new AbortController()
  #isTouched = false
  #hasLooked = false
  /** What the camera will do once the finger is gone. */
  #nextMove = () => {}
  /** Has the camera look anew at what it was last moved to. */
  #lookAgain = () => {}

  /** The ground is the map itself, under everything that the app draws on it. */
  constructor(element: HTMLElement, ground: readonly BaseLayer[], { target, zoom }: Camera) {
    this.#map = new Map({
      target: element,
      controls: [
        new Rotate({ className: styles.compass, label: document.createElement('i'), tipLabel: translate('map_north') }),
      ],
      interactions: defaults({ altShiftDragRotate: false, shiftDragZoom: false }),
      view: new View({ center: projected(target), zoom, maxZoom: 21 }),
      layers: [...ground, new VectorLayer({ source: this.#lines, updateWhileAnimating: true })],
      // Fingers tremble; only from here on do they drag.
      moveTolerance: 3,
    })
    Object.assign(element, { map: this })
    // Whatever covers the map may hear sooner than the map itself that the phone has been folded.
    this.#map.on('change:size', () => this.#lookAgain())
    const { signal } = this.#gone
    const show = () => (element.dataset['isPainted'] = 'true')
    this.#map.once('rendercomplete', show)
    setTimeout(show, patienceMs)
    for (const change of ['touchstart', 'touchend', 'touchcancel'] as const)
      addEventListener(change, (event) => this.#onTouch(event, element), { signal, capture: true, passive: true })
  }

  get camera(): Camera {
    const view = this.#map.getView()
    return { target: pointOf(view.getCenter()!), zoom: view.getZoom()! }
  }

  get markers(): Record<string, ZuviLatLng> {
    const entries = Object.entries(this.#markers)
    return Object.fromEntries(entries.map(([id, { overlay }]) => [id, pointOf(overlay.getPosition()!)]))
  }

  get lines(): Record<string, number> {
    const features = this.#lines.getFeatures() as Feature<LineString>[]
    return Object.fromEntries(features.map((line) => [line.getId(), line.getGeometry()!.getCoordinates().length]))
  }

  /** Calls back whenever the camera's target changes, in every frame of a movement. */
  onCameraMove(listener: (target: ZuviLatLng) => void): void {
    this.#map.getView().on('change:center', () => listener(this.camera.target))
  }

  /** Shows exactly these markers. Those that stay keep their element. */
  setMarkers(markers: readonly ZuviMarkersInfo[]): void {
    const ids = markers.map(({ id }) => id)
    for (const [id, { overlay, glide }] of Object.entries(this.#markers)) {
      if (ids.includes(id)) continue
      if (glide) cancelAnimationFrame(glide)
      this.#map.removeOverlay(overlay)
      delete this.#markers[id]
    }
    for (const info of markers) {
      const marker = (this.#markers[info.id] ??= this.#addMarker(info.id))
      drawMarker(marker.picture, info)
      moveMarker(marker, info)
    }
  }

  setLines(lines: readonly ZuviPolylineModel[]): void {
    this.#lines.clear()
    this.#lines.addFeatures(
      lines.map(({ id, color, points }) => {
        const line = new Feature(new LineString(points.map(projected)))
        line.setId(id)
        line.setStyle(new Style({ stroke: new Stroke({ color, width: 4, lineCap: 'butt', lineJoin: 'miter' }) }))
        return line
      }),
    )
  }

  /** Whether fingers can move the map. */
  setGestures(areOn: boolean): void {
    for (const interaction of this.#map.getInteractions().getArray()) interaction.setActive(areOn)
    this.#map.getOverlayContainer()!.inert = !areOn
  }

  /** Looks at another point at once. */
  updateCameraPosition(target: ZuviLatLng): void {
    this.#map.getView().setCenter(projected(target))
  }

  /**
   * Moves until the bounds fill the map, but for the padding, the pins and what something covers above and below. It
   * begins there. A finger that holds the map keeps it.
   */
  animateCamera(bounds: ZuviCoordinatesBounds, padding: number, { top = 0, bottom = 0 } = {}): void {
    this.#lookAgain = () => this.animateCamera(bounds, padding, { top, bottom })
    if (this.#isTouched) return void (this.#nextMove = this.#lookAgain)
    const [width = 0, height = 0] = this.#map.getSize() ?? []
    // A small map has no room for a wide margin.
    const free = Math.max(height - top - bottom, leastHeight)
    const [x, y] = [width, free].map((length) => Math.min(padding, length / 4)) as [number, number]
    const margins = [Math.max(y, pinHeight) + top, x, height - top - free + y, x]
    const view = this.#map.getView()
    // Of two movements at once, the older could end last.
    view.cancelAnimations()
    view.fit(extentOf(bounds), { padding: margins, duration: this.#hasLooked ? 400 : 0, maxZoom: 17 })
    this.#hasLooked = true
  }

  dispose(): void {
    this.#gone.abort()
    this.setMarkers([])
    this.#map.setTarget(undefined)
    this.#map.dispose()
  }

  /** Nothing moves by itself under a finger, nor beside one that needs the whole phone for what it pulls. */
  #onTouch({ touches, target }: TouchEvent, element: HTMLElement): void {
    this.#isTouched = touches.length > 0
    if (element.contains(target as Node)) this.#nextMove = () => {}
    if (this.#isTouched) return
    const move = this.#nextMove
    this.#nextMove = () => {}
    setTimeout(move, settleMs)
  }

  #addMarker(id: string): Marker {
    const element = document.createElement('div')
    const picture = element.appendChild(document.createElement('button'))
    picture.className = styles.marker!
    const overlay = new Overlay({ id, element, stopEvent: false })
    this.#map.addOverlay(overlay)
    return { overlay, picture }
  }
}

function drawMarker(
  picture: HTMLElement,
  { assetPath, title = '', anchor: [x, y] = [0.5, 1], onTap }: ZuviMarkersInfo,
) {
  const image = (picture.firstElementChild ?? picture.appendChild(new Image())) as HTMLImageElement
  if (image.getAttribute('src') !== assetPath) image.src = assetPath
  image.alt = title
  // As many of the screen's own dots as the phone gives one of ours, rounded.
  image.width = (30 * Math.round(devicePixelRatio)) / devicePixelRatio
  picture.style.translate = `${-100 * x}% ${-100 * y}%`
  picture.style.transformOrigin = `${100 * x}% ${100 * y}%`
  picture.onclick = onTap ?? null
  picture.inert = !onTap && !title
  picture.dataset['name'] = onTap ? '' : title
}

/** Moving a marker moves no more than its picture, so it can be done in every frame. */
function moveMarker(marker: Marker, { coordinates, glideMs = 0 }: ZuviMarkersInfo) {
  if (coordinates.equals(marker.place)) return
  marker.place = coordinates
  if (marker.glide) cancelAnimationFrame(marker.glide)
  const { overlay } = marker
  const to = projected(coordinates)
  const from = overlay.getPosition()
  if (!from || !glideMs || matchMedia('(prefers-reduced-motion: reduce)').matches) return overlay.setPosition(to)

  // In a layer of its own it is not painted anew in every frame.
  overlay.getElement()!.parentElement!.style.willChange = 'transform'
  const start = performance.now()
  const step = (now: number) => {
    const time = Math.min(1, Math.max(0, now - start) / glideMs)
    const way = (time * (3 - time)) / 2 // It slows down, but never as if it stopped.
    overlay.setPosition(to.map((end, axis) => from[axis]! + way * (end - from[axis]!)))
    if (time < 1) marker.glide = requestAnimationFrame(step)
  }
  marker.glide = requestAnimationFrame(step)
}

const projected = ({ latitude, longitude }: ZuviLatLng) => fromLonLat([longitude, latitude])

/** As exact as a centimetre. */
function pointOf(coordinates: number[]): ZuviLatLng {
  const [longitude = 0, latitude = 0] = toLonLat(coordinates).map((degrees) => Math.round(degrees * 1e7) / 1e7)
  return new ZuviLatLng({ latitude, longitude })
}

const extentOf = ({ southwest, northeast }: ZuviCoordinatesBounds): Extent => [
  ...projected(southwest),
  ...projected(northeast),
]
