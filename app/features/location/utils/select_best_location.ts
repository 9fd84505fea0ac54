import type { GeoCodeResponse } from '../data/models/geo_code_response'

const parts = ['street', 'route', 'sublocality', 'locality']

/** The address in words. What lies on a road without a name is told by its district and city. */
export function selectBestLocation({ results = [] }: GeoCodeResponse): string {
  const { formattedAddress = '', addressComponents = [] } = results[0] ?? {}
  if (!formattedAddress.split(',', 1)[0]?.includes('Unnamed')) return formattedAddress

  const nameOf = (type: string) => addressComponents.find(({ types }) => types?.includes(type))?.longName ?? ''
  const names = parts.map(nameOf).filter(Boolean)
  return [...names, nameOf('administrative_area_level_2')].join(', ').replaceAll('Unnamed Road,', '')
}
