import { beforeEach, expect, test, vi } from 'vitest'

beforeEach(() => {
  vi.resetModules()
  vi.stubEnv('VITE_HOST', 'https://prod.example')
  vi.stubEnv('VITE_V3_HOST', 'https://prod.example')
  vi.stubEnv('VITE_HOST_SANDBOX', 'https://sandbox.example')
})

test.each([
  ['prod', 'https://prod.example'],
  ['sandbox', 'https://sandbox.example'],
])('a build for %s reaches the older services on %s', async (environment, host) => {
  vi.stubEnv('VITE_ENVIRONMENT', environment)
  const { AppEndpoints } = await import('./app_endpoints')
  expect(AppEndpoints).toMatchObject({
    getOrders: `${host}/customer/order/v2/api/orders`,
    lockStatus: `${host}/configurations/v2/api/app/status`,
    v3GetOrders: 'https://prod.example/customer/order/v3/api/orders',
    customerBankAccountEdit: 'https://prod.example/customer/auth/v3/api/customer-user/bank_account/#client_id#/edit',
    socketJWToken: 'guest',
  })
})
