import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { device } from '@/app/core/device/device'
import type { HttpClient } from '@/app/core/http/http_client'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'
import { formDataOf } from './form_data_of'

/** Tells the backend which phone the customer uses, and which version of the app. */
export function sendSettingsUser(httpClient: HttpClient): Promise<void> {
  return serviceGenericFunction(async () => {
    const { appVersion, buildNumber, osVersion, model, buildId } = await device.information.read()
    void device.crashReports.setKey('device_id', buildId)
    const settings = {
      platform: 'mobile',
      device_name: model,
      device_os: 'android',
      device_id: buildId,
      device_os_version: osVersion,
      app_version: `${appVersion}+${buildNumber}`,
    }
    await httpClient.send({ method: 'PUT', url: AppEndpoints.customerUser, body: formDataOf({ settings }) })
  }, 'SEND_SETTINGS_USER')
}
