import type { ErrorCodesModel } from '@/app/features/global_settings/data/models/error_codes_model'

/** What the remote configuration knows of errors; nothing until it has loaded. */
export class ErrorSettings {
  readonly errorCodesMessages: readonly { readonly key?: string; readonly text?: string }[] = []
  /** For each payment provider, the names of its refusals and the response codes that mean them. */
  readonly paymentErrorCodes: Readonly<Record<string, unknown>> = {}
  /** The dialogs that explain error codes of the backend. */
  readonly modalErrorCodes: ReadonlyMap<string, ErrorCodesModel> = new Map()
}
