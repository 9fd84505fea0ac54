import { record } from '@/app/core/model/value'
import type { BankAccounts, CustomerUserModel } from '../../data/models/customer_user_model'

interface Fields {
  status: 'initial' | 'loading' | 'loaded' | 'failed' | 'logged_out'
  /** As last fetched. */
  user?: CustomerUserModel
}

export class UserProfileState extends record<Fields>() {
  /** The one of the Yappy wallet. */
  get bankAccount(): BankAccounts | undefined {
    return this.user?.billing?.bankAccounts?.[0]
  }
}
