import { record } from '@/app/core/model/value'

export class InternetState extends record<{
  /** What was last known; until the first answer the app counts as connected. */
  hasConnection: boolean
  /** Nothing is known yet, and whoever shows the banner should ask. */
  checkConnection: boolean
  /** The no-connection banner may be shown. */
  showWidget: boolean
}>() {}
