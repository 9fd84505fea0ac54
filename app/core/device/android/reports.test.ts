import { registerPlugin } from '@capacitor/core'
import { expect, test, vi } from 'vitest'

test('requests are measured under the name of what they ask for, not of the one thing', async () => {
  const names: unknown[] = []
  const startTrace = async ({ traceName }: { traceName: string }) => void names.push(traceName)
  registerPlugin('FirebasePerformance', { web: { startTrace, stopTrace: async () => {} } })
  vi.stubGlobal('location', { href: 'https://localhost/' })
  const { AndroidTraces } = await import('./reports')
  const traces = new AndroidTraces()
  for (const id of ['6650a1f2c9e77b0012ab34cd', '48176']) {
    const trace = await traces.start(`https://a.pa/customer/order/v3/api/orders/${id}/rating?key=1`, 'GET')
    await trace.stop({})
  }
  const name = 'GET /customer/order/v3/api/orders/:id/rating'
  expect(names).toEqual([name, name])
})
