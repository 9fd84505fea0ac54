import { settings } from '@/app/core/constanst/app_environment'

/** The id of a film, given as such or by one of the addresses that its site has for it. */
export function convertUrlToId(text: string): string | undefined {
  if (!text.includes('http') && text.length === 11) return text

  const [site, siteWithoutCookies, shortLinks] = settings.filmHosts
  const [, host, path = '', query] = /^https:\/\/(?:www\.|m\.)?([^/?#]+)([^?#]*)\??([^#]*)/.exec(text.trim()) ?? []
  const [, first, second] = path.split('/')
  const id =
    host === site && path === '/watch'
      ? new URLSearchParams(query).get('v')
      : (host === site || host === siteWithoutCookies) && first === 'embed'
        ? second
        : host === shortLinks && first
  return /^[\w-]{11}/.exec(id || '')?.[0]
}
