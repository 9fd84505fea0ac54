import { model } from '@/app/core/model/model'
import { text } from '@/app/core/model/readers'

/** The bank account that the customer's Yappy wallet draws on. */
export class CardYappiRequestModel extends model({
  accountName: ['account_name', text],
  accountNumber: ['account_number', text],
  /** The text that names it in the form, such as "Ahorros". */
  accountType: ['account_type', text],
}) {}
