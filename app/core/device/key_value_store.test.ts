import { expect, test } from 'vitest'
import { KeyValueStore } from './key_value_store'

class MemoryStore extends KeyValueStore {
  constructor(readonly texts: Map<string, string>) {
    super()
  }
  protected load = async () => this.texts
  protected async save(key: string, text: string | undefined) {
    if (key === 'full') throw new Error('No space left')
    if (text === undefined) this.texts.delete(key)
    else this.texts.set(key, text)
  }
}

test('one damaged value costs none of the others, and can be written again', async () => {
  const texts = new Map([
    ['damaged', '"Aveni'],
    ['sound', '8.9'],
  ])
  const store = new MemoryStore(texts)
  expect(() => store.read('sound')).toThrow('not open')
  await store.open()
  expect([store.read('damaged'), store.read('sound')]).toEqual([undefined, 8.9])
  expect(texts.get('damaged')).toBe('"Aveni')

  const writing = store.write('damaged', 'Avenida Balboa')
  expect(store.read('damaged')).toBe('Avenida Balboa')
  expect([await writing, await store.write('full', 1)]).toEqual([true, false])
  const reopened = new MemoryStore(texts)
  await reopened.open()
  expect(reopened.read('damaged')).toBe('Avenida Balboa')
})
