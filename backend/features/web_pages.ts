import { readFileSync } from 'node:fs'
import type { Routes } from '../routes.ts'

const fonts = new URL('../../node_modules/@fontsource-variable/', import.meta.url)

/** A page brings the app's font along, since it may be shown where the app's own files are out of reach. */
export function readPage(name: string): string {
  const font = readFileSync(new URL('nunito-sans/files/nunito-sans-latin-wght-normal.woff2', fonts), 'base64')
  const face = `@font-face { font-family: 'Nunito Sans'; font-weight: 400 900; src: url(data:font/woff2;base64,${font}) }`
  return readFileSync(new URL(`../pages/${name}.html`, import.meta.url), 'utf8').replace('<style>', `$&${face}`)
}

/** The pages of the web that the app shows. */
export const webPages: Routes = {
  'GET /stand-in/pages/terms': () => readPage('terms'),
  'GET /stand-in/pages/film/:id': () => readPage('film'),
}
