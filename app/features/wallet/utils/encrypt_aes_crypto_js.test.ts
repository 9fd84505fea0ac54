import { expect, test } from 'vitest'
import type { Customer } from '@/backend/features/auth'
import { unseal } from '@/backend/features/wallet'
import { encryptAESCryptoJS } from './encrypt_aes_crypto_js'

const holder = (passphrase: string) => ({ settings: { access_token: passphrase } }) as Customer

test('only the passphrase opens what was encrypted, and no two encryptions are alike', async () => {
  const card = { ccnumber: '4111111111111111', name: 'José Ñáñez' }
  const [first, second] = await Promise.all([1, 2].map(() => encryptAESCryptoJS(JSON.stringify(card), 'secret')))
  expect(unseal(holder('secret'), first!)).toEqual(card)
  expect(unseal(holder('secret'), second!)).toEqual(card)
  expect(first).not.toBe(second)
  expect(() => unseal(holder('another'), first!)).toThrow()
})

test('salts hold only the bytes that the vault expects', async () => {
  const texts = await Promise.all(Array.from({ length: 300 }, () => encryptAESCryptoJS('', 'secret')))
  const salts = texts.flatMap((text) => Array.from(atob(text).slice(8, 16), (byte) => byte.charCodeAt(0)))
  expect(Math.min(...salts)).toBeGreaterThanOrEqual(1)
  expect(Math.max(...salts)).toBeLessThanOrEqual(245)
})
