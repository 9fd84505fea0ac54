import { expect, onTestFinished, test, vi } from 'vitest'
import { AppLogger } from './zuvi_logger'

test('a debug text names its caller and the time, or stands alone', () => {
  vi.useFakeTimers({ now: new Date(2024, 0, 1, 9, 5, 7, 42) })
  const debug = vi.spyOn(console, 'debug').mockReturnValue()
  AppLogger.dLog('Order\naccepted')
  const lines = String(debug.mock.calls[0]).split('\n')
  expect(lines[2]).toMatch(/^\|#0 {2}\S*zuvi_logger\.test\.ts (\d+:\d+):\1$/)
  expect(lines.slice(4)).toEqual(['| 09:05:07.042', lines[3], '| Order', 'accepted ', `└${'─'.repeat(119)}`, '    '])

  const { stackTraceLimit } = Error
  onTestFinished(() => void (Error.stackTraceLimit = stackTraceLimit))
  Error.stackTraceLimit = 1
  AppLogger.dLog('Alone')
  expect(debug).toHaveBeenLastCalledWith('Alone')
})

test('a release writes nothing', () => {
  vi.stubEnv('DEV', false)
  const writes = (['info', 'error', 'debug'] as const).map((level) => vi.spyOn(console, level))
  AppLogger.info('a')
  AppLogger.error('b', new Error('c'))
  AppLogger.dLog('d')
  for (const write of writes) expect(write).not.toHaveBeenCalled()
})
