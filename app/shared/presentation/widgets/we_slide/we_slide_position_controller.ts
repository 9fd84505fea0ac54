import { StateHolder } from '@/app/core/cubit/cubit'

/** Where a sliding panel stands: 0 is low, 1 is high. */
export class WeSlidePositionController extends StateHolder<number> {
  constructor() {
    super(0)
  }

  get position(): number {
    return this.state
  }

  moveTo(position: number): void {
    this.emit(position)
  }
}
