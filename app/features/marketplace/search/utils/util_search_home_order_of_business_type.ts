import { BusinessTypeConstanst } from '@/app/core/constanst/business_type_constants'

const { home, restaurants, supermarkets, shopping } = BusinessTypeConstanst
const ranks = new Map([home, restaurants, supermarkets, shopping].map((id, rank) => [id, rank]))

/** The place of a business type among the results. Those that the app doesn't know stand beside the restaurants. */
export function utilSearchHomeOrderOfBusinessType(id: string): number {
  return ranks.get(id) ?? 1
}
