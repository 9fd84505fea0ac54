import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import {
  TabsnavigationStateInitial,
  TabsnavigationStateNavigate,
  type TabsnavigationState,
} from './tabsnavigation_state'

/** Lets any screen ask the home page to switch to another tab. */
export class TabsnavigationCubit extends Cubit<TabsnavigationState> {
  constructor() {
    super(new TabsnavigationStateInitial())
  }

  navigateToIndex(index: number): void {
    this.emit(new TabsnavigationStateNavigate(true, index))
    this.emit(new TabsnavigationStateInitial())
  }

  /** Also lets the merchants of the tabs load anew, out of all categories. */
  navigateToIndexAndRebuildFeature(index: number): void {
    this.emit(new TabsnavigationStateNavigate(true, index, true))
    this.emit(new TabsnavigationStateInitial())
  }

  /** Tells that the merchants of a tab have loaded anew as asked. */
  emitNotRebuild(index: number): void {
    this.emit(new TabsnavigationStateNavigate(false, index, false))
  }
}

injector.registerLazySingleton(TabsnavigationCubit, () => new TabsnavigationCubit())
