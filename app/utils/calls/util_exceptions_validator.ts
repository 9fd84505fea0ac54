/** Reads the error codes of the backend: lists that may hold anything, with texts such as "orderId: 123". */
export const UtilExceptionsValidator = {
  /** The texts of a list; none at all when it holds anything else. */
  convertDynamicToListString(codes: unknown): readonly string[] {
    return Array.isArray(codes) && codes.every((code) => typeof code === 'string') ? codes : []
  },

  /** The first code that contains a text. */
  getErrorCodeFromList(codes: unknown, text: string): string | undefined {
    if (!Array.isArray(codes)) return undefined
    return codes.find((code) => UtilExceptionsValidator.utilDynamicStringContainsString(code, text))
  },

  getErrorCodeFromDynamicList(codes: unknown): string | undefined {
    return UtilExceptionsValidator.getErrorCodeFromList(codes, 'user_debt')
  },

  getValueFromErrorCode(codes: readonly string[]): string {
    return valueOfErrorCode(UtilExceptionsValidator.getErrorCodeFromList(codes, 'orderId')) ?? '-'
  },

  utilListDynamicContainsString(codes: unknown, text: string): boolean {
    return UtilExceptionsValidator.getErrorCodeFromList(codes, text) !== undefined
  },

  utilDynamicStringContainsString(code: unknown, text: string): boolean {
    return typeof code === 'string' && code.includes(text)
  },
}

/** Looks for texts in the message and the codes of an error answer. */
export function readAnswer(data: unknown) {
  const { message, errorCodes } = Object(data)
  return {
    says: (text: string) => UtilExceptionsValidator.utilDynamicStringContainsString(message, text),
    codeHas: (text: string) => UtilExceptionsValidator.utilListDynamicContainsString(errorCodes, text),
  }
}

/** What follows the last colon. */
export function valueOfErrorCode(code = ''): string | undefined {
  return code.includes(':') ? code.split(':').at(-1)!.trim() : undefined
}
