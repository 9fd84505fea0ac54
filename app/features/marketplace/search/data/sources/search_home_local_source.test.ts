import { expect, test } from 'vitest'
import { MemoryDatabase } from '@/app/core/local_database/memory_database'
import { SearchHomeLocalSource } from './search_home_local_source'

test('the last seven searches of each business type are kept, each once', async () => {
  const source = new SearchHomeLocalSource(new MemoryDatabase())
  for (const query of ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'b', 'B']) await source.insertQuery(undefined, query)
  await source.insertQuery('super', 'b')
  expect(await source.getQueries(undefined)).toEqual(['B', 'b', 'g', 'f', 'e', 'd', 'c'])
  expect(await source.getQueries('super')).toEqual(['b'])
  expect(await source.getQueries('other')).toEqual([])
})
