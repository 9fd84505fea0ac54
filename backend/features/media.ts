/*
 * Serves pictures from the media folder, and keeps uploaded photos in memory under new names. The
 * photos are shared between all worlds and are gone when the process ends.
 */
import { readFile } from 'node:fs/promises'
import { mediaFolder } from '../data/catalogue.ts'
import { newId } from '../random.ts'
import { refuse, type Request, type Routes } from '../routes.ts'

/**
 * The patterns for folder and file allow no slash and no dot except in the ending, so a request
 * can't reach outside mediaFolder. A file that can't be read gives the same 404 as a name that
 * doesn't fit.
 */
export const media: Routes = {
  'GET /stand-in/media/:folder/:file': ({ params: { folder = '', file = '' } }) =>
    /^[\w-]+$/.test(folder) && /^[\w-]+\.webp$/.test(file)
      ? readFile(new URL(`${folder}/${file}`, mediaFolder)).catch(() => refuse(404, {}))
      : refuse(404, {}),

  'POST /media/v2/api/file/upload': async ({ body }: Request<{ file: File }>) => {
    const name = `${newId()}.jpg`
    uploads.set(name, new Uint8Array(await body.file.arrayBuffer()))
    return { url: `/stand-in/uploads/${name}` }
  },

  'GET /stand-in/uploads/:name': ({ params }) => uploads.get(params['name'] ?? '') ?? refuse(404, {}),
}

/** The photos that customers have sent, by their names. */
const uploads = new Map<string, Uint8Array>()
