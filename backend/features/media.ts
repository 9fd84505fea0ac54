import { readFile } from 'node:fs/promises'
import { mediaFolder } from '../data/catalogue.ts'
import { refuse, type Routes } from '../routes.ts'

export const media: Routes = {
  'GET /stand-in/media/:folder/:file': ({ params: { folder = '', file = '' } }) =>
    /^[\w-]+$/.test(folder) && /^[\w-]+\.webp$/.test(file)
      ? readFile(new URL(`${folder}/${file}`, mediaFolder)).catch(() => refuse(404, {}))
      : refuse(404, {}),
}
