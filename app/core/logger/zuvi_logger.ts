/** Tells developers what the app does. In the builds that customers get it writes nothing. */
export class AppLogger {
  static info(message: string): void {
    if (import.meta.env.DEV) console.info(boxOf(` ${message}`))
  }

  /** Of the error only its text is written: its fields may hold a token. */
  static error(message: string, error?: unknown): void {
    if (import.meta.env.DEV) console.error(boxOf(` ${message}`, ...(error === undefined ? [] : [String(error)])))
  }

  /** Writes also where it was called from, and when. */
  static dLog(message: string): void {
    if (import.meta.env.DEV) console.debug(describe(message, new Error().stack))
  }
}

function describe(message: string, stack = ''): string {
  const caller = /(\S+?):(\d+:\d+)\)?$/.exec(stack.split('\n')[2] ?? '')
  if (!caller) return message
  const [, file, position] = caller
  const now = new Date()
  const time = `${now.toLocaleTimeString('en-GB')}.${String(now.getMilliseconds()).padStart(3, '0')}`
  return boxOf(`#0  ${file} ${position}:${position}`, time, message)
}

function boxOf(...parts: string[]): string {
  const separator = `\n├${'┄'.repeat(119)}\n| `
  const edge = '─'.repeat(119)
  return `[com.zuvi.customer]\n┌${edge}\n|${parts.join(separator)} \n└${edge}\n    `
}
