import type { CardResponseModel } from '../data/models/card_response_model'

/** The default card comes first, the others keep their order. */
export function walletSortCards(cards: readonly CardResponseModel[]): readonly CardResponseModel[] {
  return [...cards.filter((card) => card.defaultCard), ...cards.filter((card) => !card.defaultCard)]
}
