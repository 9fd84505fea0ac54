import { AppEndpoints } from '@/app/core/constanst/app_endpoints'
import { settings } from '@/app/core/constanst/app_environment'
import { device } from '@/app/core/device/device'
import { injector } from '@/app/core/DI/service_locator'
import { genToken, HttpClient } from '@/app/core/http/http_client'
import { field, text } from '@/app/core/model/readers'
import { serviceGenericFunction } from '@/app/utils/calls/service_generic_function'

export abstract class IMediaRemoteSource {
  /** Gives the address under which the photo is kept. */
  abstract uploadImage(photo: File): Promise<string>
  abstract getImage(address: string): Promise<File>
}

/** Where photos of parcels are kept. It knows the app, and no customer. */
export class MediaRemoteSource implements IMediaRemoteSource {
  constructor(private readonly httpClient: HttpClient) {}

  uploadImage(photo: File): Promise<string> {
    const body = new FormData()
    body.append('file', photo)
    body.append('bucket', settings.getCdnEnv)
    body.append('source', 'app-customer-courier-order')
    const headers = { Authorization: genToken(settings.getJwtMediaEnv) }
    return serviceGenericFunction(async () => {
      const { data } = await this.httpClient.send({ method: 'POST', url: AppEndpoints.uploadImage, headers, body })
      return field('url', text)(data)
    }, 'PICTURE_UPLOAD_AMAZON')
  }

  getImage(address: string): Promise<File> {
    return serviceGenericFunction(async () => {
      const photo = await device.requests.download(address)
      const name = new URL(address, location.href).pathname.split('/').at(-1) || 'photo.jpg'
      return new File([photo], name)
    }, 'PICTURE_DONWLOAD_AMAZON')
  }
}

injector.registerLazySingleton(IMediaRemoteSource, () => new MediaRemoteSource(new HttpClient()))
