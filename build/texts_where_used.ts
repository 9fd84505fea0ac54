import { readFileSync } from 'node:fs'
import type { Plugin } from 'vite'

/**
 * Sends each text to the phone with the code that names its key, so that the start holds those of the first pages only.
 * A key counts as named where it stands as a string, or where one begins with it: `step_${number}`. One that begins with
 * a placeholder would arrive without its text, so the build refuses it.
 */
export const textsWhereUsed: Plugin = {
  name: 'texts-where-used',
  apply: 'build',
  enforce: 'pre',
  load: (id) => (id.endsWith('/langs/es.json') ? { code: 'export default {}', moduleType: 'js' } : undefined),
  transform(code, id) {
    if (!/\/(app|zuvi_ds|e2e)\/.*\.tsx?$/.test(id)) return
    if (/\btranslate\([^),`]*`\$\{/.test(code)) this.error('A key of es.json begins with a placeholder')
    const words = new Set(Array.from(code.matchAll(/'(\w+)'|"(\w+)"/g), ([, single, double]) => single ?? double))
    const beginnings = Array.from(code.matchAll(/`(\w+_)\$\{/g), ([, beginning]) => beginning!)
    const named = texts.filter(([key]) => words.has(key) || beginnings.some((beginning) => key.startsWith(beginning)))
    if (named.length === 0) return
    const own = JSON.stringify(Object.fromEntries(named))
    return { code: `import texts$ from '@/assets/langs/es.json'; Object.assign(texts$, ${own}); ${code}`, map: null }
  },
}

const texts: [key: string, text: string][] = Object.entries(JSON.parse(readFileSync('assets/langs/es.json', 'utf8')))
