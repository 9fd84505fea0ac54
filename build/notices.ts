/*
 * Collects package names from the app's dependencies and from the modules in the finished chunks,
 * then emits their licence texts as one asset, sorted by name. It works on the generated bundle
 * because only that tells which modules ship.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import type { Plugin } from 'vite'
import app from '../package.json' with { type: 'json' }

/** Lays the notices of everything that ships beside the app. */
export const notices: Plugin = {
  name: 'notices',
  apply: 'build',
  generateBundle(_, bundle) {
    const packages = new Set(Object.keys(app.dependencies))
    for (const chunk of Object.values(bundle)) {
      const ids = chunk.type === 'chunk' ? Object.keys(chunk.modules) : []
      for (const id of ids) packages.add(/.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(id)?.[1] ?? '')
    }
    const parts = Array.from(packages, (name) => ({ name, folder: `node_modules/${name}` }))
      .filter(({ name, folder }) => name && existsSync(folder))
      .concat({ name: 'Icons', folder: 'zuvi_ds/icons' })
      .toSorted((a, b) => a.name.localeCompare(b.name))
    const source = parts.map(({ name, folder }) => `${name}\n\n${noticeIn(folder)}`).join(`\n\n${'='.repeat(80)}\n\n`)
    this.emitFile({ type: 'asset', fileName: 'notices.txt', source })
  },
}

function noticeIn(folder: string): string {
  const files = readdirSync(folder).filter((file) => /^(licen[cs]e|copying|notice)/i.test(file))
  if (files.length > 0) return files.map((file) => readFileSync(`${folder}/${file}`, 'utf8').trim()).join('\n\n')
  const { license, author } = JSON.parse(readFileSync(`${folder}/package.json`, 'utf8'))
  // In package.json an author is either a record with a name or a plain string.
  return `${license}, ${author?.name ?? author ?? ''}`
}
