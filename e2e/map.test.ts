import { expect, test } from 'vitest'
import type { ZuviMap } from '../app/features/location/presentation/widgets/map/zuvi_map'
import { openPhone } from './phone'

type MapElement = HTMLElement & { map: ZuviMap }

test('markers stand on their places, take taps and glide', async () => {
  const page = await openPhone('e2e/kit.html#maps')
  const element = page.getByRole('application', { name: 'Mapa' }).last()
  const read = () =>
    element.evaluate((element: MapElement) => {
      const { camera, markers, lines } = element.map
      return { camera, markers, lines }
    })
  await element.locator('canvas').first().waitFor()
  await page.waitForFunction((element) => (element as MapElement).map.camera.zoom > 13, await element.elementHandle())

  const { markers, lines } = await read()
  expect(lines).toEqual({ 'Ruta Total': 3 })
  /** How far the marker stands from its place, in px. */
  const miss = async () => {
    const box = (await element.boundingBox())!
    const marker = (await page.getByRole('button', { name: 'Punto B' }).boundingBox())!
    const { camera } = await read()
    const pixel = 360 / (256 * 2 ** camera.zoom)
    const east = (markers['B']!.longitude - camera.target.longitude) / pixel
    const north = (markers['B']!.latitude - camera.target.latitude) / Math.cos((8.98 * Math.PI) / 180) / pixel
    return Math.hypot(
      marker.x + marker.width / 2 - box.x - box.width / 2 - east,
      marker.y + marker.height - box.y - box.height / 2 + north,
    )
  }
  await expect.poll(miss).toBeLessThan(0.7)

  await page.getByRole('button', { name: 'Punto B' }).tap()
  await page.getByText('B', { exact: true }).waitFor()
  await page.getByRole('button', { name: 'Conducir' }).tap()
  await expect.poll(async () => (await read()).markers['driver']).toEqual(markers['B'])
})
