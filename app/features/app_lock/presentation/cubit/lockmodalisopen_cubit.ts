import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { record } from '@/app/core/model/value'

export class LockmodalisopenState extends record<{ isOpen: boolean }>() {}

/** Whether the customer is being told that something can't be ordered now. */
export class LockmodalisopenCubit extends Cubit<LockmodalisopenState> {
  constructor() {
    super(new LockmodalisopenState({ isOpen: false }))
  }

  changeLockModalisopen(isOpen: boolean): void {
    this.emit(new LockmodalisopenState({ isOpen }))
  }
}

injector.registerLazySingleton(LockmodalisopenCubit, () => new LockmodalisopenCubit())
