/*
 * Shortens links and finds them again: one route stores the full link under a code made from it,
 * the other looks that code up in the same world.
 */
import { idOf } from '../random.ts'
import type { Request, Routes } from '../routes.ts'
import { perWorld } from '../world.ts'

const path = '/customer/advertising/v2/api/urls'

/** The host by which the app knows a short link. */
const shortLinks = 'https://link.zuvi.example/'

const fullLinks = perWorld(() => new Map<string, string>())

export const links: Routes = {
  [`POST ${path}`]: ({ world, body }: Request<{ url: string }>) => {
    // The code comes from the link itself, so shortening it again only overwrites the same entry.
    const code = idOf(body.url).slice(0, 8)
    fullLinks(world).set(code, body.url)
    return { short_url: shortLinks + code }
  },

  [`GET ${path}`]: ({ world, where }: Request<never, { external_id: string }>) => {
    const url = fullLinks(world).get(where.external_id)
    return url ? [{ url }] : []
  },
}
