import { readFileSync } from 'node:fs'
import type { Routes } from '../routes.ts'

const read = (name: string) => readFileSync(new URL(`../pages/${name}.html`, import.meta.url), 'utf8')

/** The pages of the service's web site that the app shows. */
export const webPages: Routes = {
  'GET /stand-in/pages/terms': () => read('terms'),
}
