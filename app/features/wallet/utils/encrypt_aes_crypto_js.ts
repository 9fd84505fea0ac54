import { md5 } from '@noble/hashes/legacy.js'

/**
 * Encrypts a text in the format of the card vault, which `openssl enc -d -aes-256-cbc -md md5 -a` opens with the same
 * passphrase.
 */
export async function encryptAESCryptoJS(plainText: string, passphrase: string): Promise<string> {
  const salt = genRandomWithNonZero()
  const { key, iv } = deriveKeyAndIV(passphrase, salt)
  const aes = await crypto.subtle.importKey('raw', key, 'AES-CBC', false, ['encrypt'])
  const encrypted = await crypto.subtle.encrypt({ name: 'AES-CBC', iv }, aes, new TextEncoder().encode(plainText))
  const bytes = [...createUint8ListFromString('Salted__'), ...salt, ...new Uint8Array(encrypted)]
  return btoa(String.fromCharCode(...bytes))
}

function deriveKeyAndIV(passphrase: string, salt: Uint8Array) {
  const secret = [...createUint8ListFromString(passphrase), ...salt]
  const derived: number[] = []
  let digest = new Uint8Array()
  while (derived.length < 48) {
    digest = md5(Uint8Array.from([...digest, ...secret]))
    derived.push(...digest)
  }
  return { key: Uint8Array.from(derived.slice(0, 32)), iv: Uint8Array.from(derived.slice(32)) }
}

/** The vault expects salts of bytes from 1 to 245. */
function genRandomWithNonZero(): Uint8Array {
  const salt: number[] = []
  while (salt.length < 8) salt.push(...crypto.getRandomValues(new Uint8Array(8)).filter((byte) => byte && byte <= 245))
  return Uint8Array.from(salt.slice(0, 8))
}

/** The low byte of each character. */
function createUint8ListFromString(text: string): Uint8Array {
  return Uint8Array.from(text, (character) => character.charCodeAt(0))
}
