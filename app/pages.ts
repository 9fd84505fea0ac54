import type { Route } from './core/routes/route'

const tables = import.meta.glob<{ pages: readonly Route[] }>('./features/**/pages.tsx', { eager: true })

/** The pages of all features, each of which lists its own. */
export const pages = Object.values(tables).flatMap((table) => table.pages)
