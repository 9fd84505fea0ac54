import { AppEndpoints } from '@/app/core/constanst/app_endpoints'

/** What a link into the app opens. */
export type Deeplink =
  | { kind: 'home' | 'courier' }
  | { kind: 'banner' | 'merchant' | 'corporate' | 'order'; id: string }
  | { kind: 'corporate_item'; corporateId: string; parentItemId: string }
  | { kind: 'category'; businessTypeId: string; categoryId: string }

const { deeplinkBaseUrl } = AppEndpoints

export const linkToMerchant = (id = '') => `${deeplinkBaseUrl}/merchant/detail/${encodeURIComponent(id)}`

export const linkToItem = (corporateId: string, parentItemId: string) =>
  `${deeplinkBaseUrl}/corporate/${encodeURIComponent(corporateId)}/${encodeURIComponent(parentItemId)}/merchants`

/** Links are known by words that they hold, wherever those stand; the first that fits decides. */
export function readDeeplink(link: string): Deeplink | undefined {
  const text = decode(link)
  // As an id, dots would climb up the address that it is asked for at.
  if (text.split(/[/?#&=]/).some((part) => part === '.' || part === '..')) return undefined
  const has = (word: string) => text.includes(word)
  const [id, previous] = idsOf(text).toReversed()

  if ([deeplinkBaseUrl, `${deeplinkBaseUrl}/`, `${deeplinkBaseUrl}?path=/`].includes(text)) return { kind: 'home' }
  if (has('corporate')) {
    if (!has('merchant') || !id) return undefined
    if (!has('merchants')) return { kind: 'corporate', id }
    return previous ? { kind: 'corporate_item', corporateId: previous, parentItemId: id } : undefined
  }
  if (has('stepper-whatever')) return { kind: 'courier' }
  if (has('banner')) return id ? { kind: 'banner', id } : undefined
  if (has('merchant/detail')) return id && !has('item') ? { kind: 'merchant', id } : undefined
  if (has('yappy')) return has('success') ? paidOrderOf(text) : undefined
  if (!has('merchant') || !id) return undefined
  return { kind: 'category', businessTypeId: previous ?? id, categoryId: previous ? id : 'all' }
}

/** The parts of a link's path that are not words of the app. The path may also be a value of the query. */
function idsOf(text: string): string[] {
  const [path = '', query = ''] = text.replace(/^\w+:\/\/[^/?#]*/, '').split(/[?#]/)
  const parts = (/path=([^&]*)/.exec(query)?.[1] ?? path).split('/')
  return parts.filter((part) => part && part !== 'corporate' && !part.includes('merchant'))
}

/** The bank's own page names the order within the address to return to. */
function paidOrderOf(text: string): Deeplink | undefined {
  const id = (/return_url=([^&]*)/.exec(text)?.[1] ?? text).split('/').at(-1)
  return id && id !== '0' ? { kind: 'order', id } : undefined
}

/** Whatever stands in the query, the path is a link. What can't be decoded is none. */
const decode = (link: string): string => link.replaceAll(/[^?&#]+/g, decodePart)

function decodePart(part: string): string {
  try {
    return decodeURIComponent(part)
  } catch {
    return ''
  }
}
