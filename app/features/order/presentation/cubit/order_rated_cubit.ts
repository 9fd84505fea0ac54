import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'

/** Tells whoever shows an order that it has just been rated; the state is its id. */
export class OrderRatedCubit extends Cubit<string | undefined> {
  constructor() {
    super(undefined)
  }

  tell(orderId: string): void {
    this.emit(orderId)
  }
}

injector.registerLazySingleton(OrderRatedCubit, () => new OrderRatedCubit())
