import type { Plugin } from 'vite'

/** What the start needs and, apart from that, what the home page needs. Each comes as a single file. */
const parts = { start: new Set<string>(), home: new Set<string>() }

export const homeInOneFile: Plugin = {
  name: 'home-in-one-file',
  apply: 'build',
  buildEnd() {
    const collect = (id: string, part: Set<string>) => {
      for (const imported of this.getModuleInfo(id)?.importedIds ?? []) {
        if (part.has(imported) || parts.start.has(imported)) continue
        part.add(imported)
        collect(imported, part)
      }
    }
    const ids = Array.from(this.getModuleIds())
    for (const id of ids) if (id.endsWith('/app/main.tsx')) collect(id, parts.start)
    for (const id of ids) if (id.endsWith('/home/presentation/pages/home_page.tsx')) collect(id, parts.home)
  },
}

export const codeSplitting = {
  groups: [
    { name: 'start', test: (id: string) => parts.start.has(id), priority: 2 },
    { name: 'home', test: (id: string) => parts.home.has(id), priority: 1 },
  ],
}
