import startSqlite, { type Database, type Sqlite3Static } from '@sqlite.org/sqlite-wasm'
import type { Execute, Row } from './app_local_database'
import { rescue } from './rescue'
import { upgrade } from './schema'

interface Storage {
  get(name: string): Promise<Uint8Array | undefined>
  /** Replaces a file whole or not at all. */
  set(name: string, file: Uint8Array): Promise<void>
}

const name = 'zuvi_customer.db'
const starting = startSqlite()

/**
 * SQLite on a small file, which is read when a transaction begins and replaced when it has changed something. So no tab
 * ever holds the file against another, and one that closes half-way leaves it as it was.
 */
export class DatabaseFile {
  #file: Uint8Array | undefined
  #database: Database | undefined

  constructor(private readonly storage: Storage) {}

  readonly run: Execute = async (sql, parameters = []) => {
    const sqlite = await starting
    if (sql === 'BEGIN') this.#database = await this.#read(sqlite)
    const rows = this.#database!.exec({ sql, bind: [...parameters], rowMode: 'object', returnValue: 'resultRows' })
    if (sql === 'COMMIT') await this.#write(sqlite.capi.sqlite3_js_db_export(this.#database!.pointer!))
    return rows as Row[]
  }

  async #read(sqlite: Sqlite3Static): Promise<Database> {
    this.#database?.close()
    this.#file = await this.storage.get(name)
    let database = open(sqlite, this.#file)
    if (this.#file && !isSound(database)) {
      await this.storage.set(`${name}.damaged`, this.#file)
      database = rescue(database, open(sqlite))
    }
    // What is deleted must not stay readable in the file.
    database.exec('PRAGMA secure_delete = ON')
    upgrade(database)
    return database
  }

  async #write(file: Uint8Array): Promise<void> {
    if (file.some((byte, index) => byte !== this.#file?.[index])) await this.storage.set(name, file)
  }
}

function open({ capi, oo1, wasm }: Sqlite3Static, file?: Uint8Array): Database {
  const database = new oo1.DB()
  if (!file) return database
  const { length } = file
  const flags = capi.SQLITE_DESERIALIZE_FREEONCLOSE | capi.SQLITE_DESERIALIZE_RESIZEABLE
  const memory = wasm.allocFromTypedArray(file)
  database.checkRc(capi.sqlite3_deserialize(database.pointer!, 'main', memory, length, length, flags))
  return database
}

function isSound(database: Database): boolean {
  try {
    return database.selectValue('PRAGMA quick_check(1)') === 'ok'
  } catch {
    return false
  }
}
