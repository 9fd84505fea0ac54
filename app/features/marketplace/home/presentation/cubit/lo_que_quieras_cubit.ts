import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { record } from '@/app/core/model/value'

export class LoQueQuierasState extends record<{ expanded: boolean }>() {}

/** Whether the home page's errand button shows its label. */
export class LoQueQuierasCubit extends Cubit<LoQueQuierasState> {
  constructor() {
    super(new LoQueQuierasState({ expanded: true }))
  }

  expandedButton(): void {
    this.emit(new LoQueQuierasState({ expanded: true }))
  }

  contractButton(): void {
    this.emit(new LoQueQuierasState({ expanded: false }))
  }
}

injector.registerFactory(LoQueQuierasCubit, () => new LoQueQuierasCubit())
