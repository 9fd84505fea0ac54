import { injector } from '@/app/core/DI/service_locator'
import { AppLocalDatabase } from '@/app/core/local_database/app_local_database'

export abstract class IOrdersLocalSource {
  abstract isOrderPreviuslyDelivered(externalOrderId: string): Promise<boolean>
  abstract insertDeliveredOrder(externalOrderId: string, deliveredAt: Date): Promise<void>
  abstract deleteOrderRegisters(): Promise<void>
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
    await this.database.execute(
      'INSERT INTO orders(id, delivered_at) SELECT ?1, ?2 WHERE NOT EXISTS (SELECT 1 FROM orders WHERE id = ?1)',
      [externalOrderId, deliveredAt.getTime()],
    )
  }

  async deleteOrderRegisters(): Promise<void> {
    await this.database.execute('DELETE FROM orders WHERE delivered_at <= ?', [Date.now() - keptMs])
  }
}

injector.registerLazySingleton(IOrdersLocalSource, (get) => new OrdersLocalSource(get(AppLocalDatabase)))
