import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { AnimatedButtonModel, LoQueQuierasState } from './lo_que_quieras_state'

const stateOf = (expanded: boolean) =>
  new LoQueQuierasState({ buttonState: new AnimatedButtonModel({ open: false, expanded }) })

/** Whether the home page's errand button shows its label. */
export class LoQueQuierasCubit extends Cubit<LoQueQuierasState> {
  constructor() {
    super(stateOf(true))
  }

  expandedButton(): void {
    this.emit(stateOf(true))
  }

  contractButton(): void {
    this.emit(stateOf(false))
  }
}

injector.registerFactory(LoQueQuierasCubit, () => new LoQueQuierasCubit())
