import { injector } from '@/app/core/DI/service_locator'
import { AppLocalDatabase } from '@/app/core/local_database/app_local_database'

export abstract class IOrdersLocalSource {
  abstract isOrderPreviuslyDelivered(externalOrderId: string): Promise<boolean>
  abstract insertDeliveredOrder(externalOrderId: string, deliveredAt: Date): Promise<void>
}

const keptMs = 600_000

/** Remembers for a while which orders have been delivered, so that each delivery is told once. */
export class OrdersLocalSource implements IOrdersLocalSource {
  constructor(private readonly database: AppLocalDatabase) {}

  async isOrderPreviuslyDelivered(externalOrderId: string): Promise<boolean> {
    const rows = await this.database.execute('SELECT id FROM orders WHERE id = ?', [externalOrderId])
    return rows.length > 0
  }

  async insertDeliveredOrder(externalOrderId: string, deliveredAt: Date): Promise<void> {
    await this.database.transaction(async (execute) => {
      await execute('DELETE FROM orders WHERE id = ? OR delivered_at <= ?', [externalOrderId, Date.now() - keptMs])
      await execute('INSERT INTO orders(id, delivered_at) VALUES(?, ?)', [externalOrderId, deliveredAt.getTime()])
    })
  }
}

injector.registerLazySingleton(IOrdersLocalSource, (get) => new OrdersLocalSource(get(AppLocalDatabase)))
