import type { MediaPlugin } from '@capacitor-community/media'
import type { CameraPlugin, CameraResultType, CameraSource, ImageOptions } from '@capacitor/camera'
import { registerPlugin } from '@capacitor/core'
import type { Photos } from '../photos'
import { base64Of } from './requests'

const camera = registerPlugin<CameraPlugin>('Camera')
const media = registerPlugin<MediaPlugin>('Media')

const album = 'ZUVI'
/** The plugin tells this from a refusal by its text alone. */
const turnedBack = 'User cancelled photos app'

export class AndroidPhotos implements Photos {
  async take(): Promise<File | undefined> {
    return (await this.#one('CAMERA'))[0]
  }

  async choose(most: number): Promise<readonly File[]> {
    // The gallery knows no limit of one.
    if (most === 1) return this.#one('PHOTOS')
    const { photos } = (await unlessTurnedBack(camera.pickImages({ limit: most }))) ?? { photos: [] }
    return Promise.all(photos.slice(0, most).map(({ webPath, format }) => fileOf(webPath, format)))
  }

  async save(photo: Blob, name: string): Promise<void> {
    await media.createAlbum({ name: album }).catch(() => {}) // it may stand already
    const { albums } = await media.getAlbums()
    await media.savePhoto({
      path: `data:${photo.type || 'image/jpeg'};base64,${await base64Of(photo)}`,
      albumIdentifier: albums.find(({ name }) => name === album)?.identifier,
      fileName: name.replace(/\.\w+$/, ''), // the plugin adds the ending
    })
  }

  async #one(source: `${CameraSource}`): Promise<readonly File[]> {
    const options = { source: source as CameraSource, resultType: 'uri' as CameraResultType } satisfies ImageOptions
    const photo = await unlessTurnedBack(camera.getPhoto(options))
    return photo?.webPath ? [await fileOf(photo.webPath, photo.format)] : []
  }
}

async function unlessTurnedBack<T>(choice: Promise<T>): Promise<T | undefined> {
  try {
    return await choice
  } catch (error) {
    if (Object(error).message !== turnedBack) throw error
  }
}

/** Every photo has a name of its own, since two can be chosen that the gallery calls alike. */
async function fileOf(address: string, format: string): Promise<File> {
  const photo = await (await fetch(address)).blob()
  return new File([photo], `${crypto.randomUUID()}.${format}`, { type: photo.type || `image/${format}` })
}
