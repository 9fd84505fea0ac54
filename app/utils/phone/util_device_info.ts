import { device } from '@/app/core/device/device'

/** Tells the backend in the body of a request which app and phone send it. Gives the same body. */
export async function utilSetDeviceInfoToQuery<Body extends Record<string, unknown>>(body: Body) {
  const { appVersion, osVersion, manufacturer, model, buildId } = await device.information.read()
  return Object.assign(body, {
    app: {
      app_name: 'customer',
      client_language: 'es',
      app_version: appVersion,
      os: 'android',
      os_version: osVersion,
      device_manufacturer: manufacturer,
      device_model: model,
      device_unique_id: buildId,
    },
  })
}
