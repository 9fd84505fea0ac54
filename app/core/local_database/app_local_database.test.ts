import { expect, test } from 'vitest'
import { MemoryDatabase } from './memory_database'

test('a changed location becomes the most recently used', async () => {
  const database = new MemoryDatabase()
  await database.execute("INSERT INTO recent_locations(name, last_used_time) VALUES ('home', '2000-01-01')")
  await database.execute('UPDATE recent_locations SET type = ? WHERE name = ?', ['other', 'home'])
  const [row] = await database.execute('SELECT last_used_time FROM recent_locations')
  expect(row?.['last_used_time']).toMatch(/^20[2-9]/)
})

test('transactions take effect whole or not at all, one after the other', async () => {
  const database = new MemoryDatabase()
  const addNext = () =>
    database.transaction(async (execute) => {
      const [row] = await execute('SELECT count(*) AS count FROM orders')
      await execute('INSERT INTO orders(id) VALUES (?)', [`${row?.['count']}`])
    })
  const failing = database.transaction(async (execute) => {
    await execute('DELETE FROM orders')
    await execute('not SQL')
  })
  await Promise.all([addNext(), expect(failing).rejects.toThrow('syntax error'), addNext(), addNext()])
  expect(await database.execute('SELECT id FROM orders')).toEqual([{ id: '0' }, { id: '1' }, { id: '2' }])
})

test('of a damaged file, all that can still be read is kept, and so is the file', async () => {
  const files = new Map<string, Uint8Array>()
  const fill = `WITH RECURSIVE n(i) AS (SELECT 1 UNION SELECT i + 1 FROM n WHERE i < 5000)
    INSERT INTO orders(id, delivered_at) SELECT 'order ' || i, i FROM n`
  await new MemoryDatabase(files).execute(fill)
  const [[name, file]] = [...files] as [[string, Uint8Array]]
  const damaged = file.slice().fill(7, file.length - 4 * 4096, file.length - 3 * 4096)

  files.set(name, damaged)
  const [kept] = await new MemoryDatabase(files).execute(
    'SELECT count(*) AS count, min(delivered_at) AS first, max(delivered_at) AS last FROM orders',
  )
  expect(kept).toMatchObject({ first: 1, last: 5000 })
  expect(kept?.['count']).toBeGreaterThan(4000)
  expect([...files.values()]).toContain(damaged)

  files.set(name, new Uint8Array([1, 2, 3]))
  expect(await new MemoryDatabase(files).execute('SELECT * FROM orders')).toEqual([])
})

test('of what is deleted nothing stays in the file', async () => {
  const files = new Map<string, Uint8Array>()
  const database = new MemoryDatabase(files)
  const holdsText = () =>
    [...files.values()].some((file) => new TextDecoder('latin1').decode(file).includes('Timbre 4B'))
  await database.execute("INSERT INTO cart(cart) VALUES ('Timbre 4B')")
  expect(holdsText()).toBe(true)
  await database.execute('DELETE FROM cart')
  expect(holdsText()).toBe(false)
})

test('of a customer who leaves, neither searches nor places stay', async () => {
  const database = new MemoryDatabase()
  await database.execute("INSERT INTO searches(query) VALUES ('prueba de embarazo')")
  await database.execute("INSERT INTO recent_locations(address) VALUES ('Apto. 12B')")
  await database.forgetCustomer()
  const left = await database.execute('SELECT query FROM searches UNION SELECT address FROM recent_locations')
  expect(left).toEqual([])
})

test('a file of an older version gets what it lacks and keeps its rows', async () => {
  const files = new Map<string, Uint8Array>()
  await new MemoryDatabase(files).transaction(async (execute) => {
    await execute("INSERT INTO searches(query) VALUES ('pizza')")
    await execute('DROP TABLE orders')
    await execute('PRAGMA user_version = 1')
  })
  const database = new MemoryDatabase(files)
  expect(await database.execute('SELECT query FROM searches, (SELECT count(*) FROM orders)')).toEqual([
    { query: 'pizza' },
  ])
})
