import type { CardResponseModel } from '../../data/models/card_response_model'

/** What became of a card that is added, changed or deleted. */
export type WalletState =
  | {
      readonly status:
        | 'initial'
        | 'loading'
        | 'deleted'
        /** It was refused. Whatever else has failed may work in a moment. */
        | 'refused'
        | 'not_saved'
        /** Nobody knows whether it was saved. */
        | 'unknown'
        | 'not_deleted'
        /** An order under way still needs it. */
        | 'in_use'
    }
  /** Only a new card is known. */
  | { readonly status: 'saved'; readonly card?: CardResponseModel }
  /** It stays while this much is owed. */
  | { readonly status: 'in_debt'; readonly amount: number }
