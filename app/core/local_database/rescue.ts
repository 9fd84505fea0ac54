import type { Database } from '@sqlite.org/sqlite-wasm'
import type { Row } from './app_local_database'

/** Moves what can still be read of a damaged database into a new one. */
export function rescue(damaged: Database, rescued: Database): Database {
  const tables = "SELECT name, sql FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite_%'"
  for (const { name, sql } of readableRows(damaged, tables)) {
    rescued.exec(String(sql))
    // Reading ends at the damage, so what lies behind it is read from the other end.
    for (const order of ['ASC', 'DESC']) {
      for (const row of readableRows(damaged, `SELECT rowid, * FROM "${name}" ORDER BY rowid ${order}`)) {
        const columns = Object.keys(row)
        const values = columns.map(() => '?').join()
        const sql = `INSERT OR IGNORE INTO "${name}"(${columns.join()}) VALUES (${values})`
        rescued.exec({ sql, bind: Object.values(row) })
      }
    }
  }
  damaged.close()
  return rescued
}

function readableRows(damaged: Database, sql: string): Row[] {
  const resultRows: Row[] = []
  try {
    damaged.exec({ sql, rowMode: 'object', resultRows })
  } catch {
    // The rows before the damage have been read.
  }
  return resultRows
}
