import { injector } from '@/app/core/DI/service_locator'
import { AppLocalDatabase } from '@/app/core/local_database/app_local_database'

/** What customers have searched for, apart for each business type. Without one, they have searched in all. */
export abstract class ISearchHomeLocalSource {
  /** The latest first. */
  abstract getQueries(businessTypeId: string | undefined): Promise<readonly string[]>
  abstract insertQuery(businessTypeId: string | undefined, query: string): Promise<void>
}

const maxQueries = 7

export class SearchHomeLocalSource implements ISearchHomeLocalSource {
  constructor(private readonly database: AppLocalDatabase) {}

  async getQueries(businessTypeId = 'home'): Promise<readonly string[]> {
    const rows = await this.database.execute('SELECT query FROM searches WHERE businessTypeId = ? ORDER BY id DESC', [
      businessTypeId,
    ])
    return rows.map(({ query }) => String(query))
  }

  /** A text that is searched for again moves to the top; a new one takes the place of the oldest. */
  async insertQuery(businessTypeId = 'home', query: string): Promise<void> {
    await this.database.transaction(async (execute) => {
      const rows = await execute('SELECT id, query FROM searches WHERE businessTypeId = ? ORDER BY id', [
        businessTypeId,
      ])
      const outdated = rows.find((row) => row['query'] === query) ?? (rows.length >= maxQueries ? rows[0] : undefined)
      if (outdated) await execute('DELETE FROM searches WHERE id = ?', [outdated['id']!])
      await execute('INSERT INTO searches(query, businessTypeId) VALUES(?, ?)', [query, businessTypeId])
    })
  }
}

injector.registerLazySingleton(ISearchHomeLocalSource, (get) => new SearchHomeLocalSource(get(AppLocalDatabase)))
