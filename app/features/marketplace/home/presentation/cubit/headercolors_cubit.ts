import { Cubit } from '@/app/core/cubit/cubit'
import { injector } from '@/app/core/DI/service_locator'
import { record } from '@/app/core/model/value'
import { HexColor } from '@/app/utils/text/hex_color'
import { wait } from '@/app/utils/time/wait'

export class HeadercolorsState extends record<{ selectedColor: string }>() {}

/** The colour of the selected home tab, which the header and the filters wear. */
export class HeadercolorsCubit extends Cubit<HeadercolorsState> {
  constructor() {
    super(new HeadercolorsState({ selectedColor: HexColor('#00C4B3') }))
  }

  async changeSelectedColor(selectedColor: string): Promise<void> {
    await wait(100)
    this.emit(new HeadercolorsState({ selectedColor }))
  }
}

injector.registerLazySingleton(HeadercolorsCubit, () => new HeadercolorsCubit())
