import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'

/** A tab of home that some screen has asked for. */
export interface TabsnavigationState {
  readonly index?: number
  /** Whether the merchants of the tabs are to load anew, out of all categories. */
  readonly rebuild?: boolean
}

/** Lets any screen ask the home page to switch to another tab. */
export class TabsnavigationCubit extends Cubit<TabsnavigationState> {
  constructor() {
    super({})
  }

  navigateToIndex(index: number): void {
    this.emit({ index })
  }

  navigateToIndexAndRebuildFeature(index: number): void {
    this.emit({ index, rebuild: true })
  }
}

injector.registerLazySingleton(TabsnavigationCubit, () => new TabsnavigationCubit())
