import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'

/** Whether a page draws its map. It hides it before it goes, so that leaving is smooth. */
export class MapRenderCubit extends Cubit<boolean> {
  constructor() {
    super(true)
  }

  showMap(): void {
    this.emit(true)
  }

  hideMap(): void {
    this.emit(false)
  }
}

injector.registerFactory(MapRenderCubit, () => new MapRenderCubit())
