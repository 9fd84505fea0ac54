import type { ErrorCodesModel } from '@/app/core/error/error_codes_model'
import { fromDynamicToDouble } from '@/app/core/model/readers'
import { valueOfErrorCode } from '@/app/utils/calls/util_exceptions_validator'

/** What the error codes of a refusal say under a name, as in "user_debt: 12.5"; "-" when they say nothing. */
export function parserKey({ errorCodes = [] }: ErrorCodesModel, key: string): string {
  return valueOfErrorCode(errorCodes.find((code) => code.includes(key) && code.includes(':'))) ?? '-'
}

/** The debt that a refusal names, if it is about one. */
export function parserDebt(model: ErrorCodesModel): number | undefined {
  return isAbout(model, 'debt') ? fromDynamicToDouble(parserKey(model, 'user_debt')) : undefined
}

export function isAbout({ codeName }: ErrorCodesModel, matter: 'debt' | 'minorder'): boolean {
  return codeName?.toLowerCase().includes(matter) ?? false
}
