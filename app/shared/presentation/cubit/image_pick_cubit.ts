import { injector } from '@/app/core/DI/service_locator'
import { Cubit } from '@/app/core/cubit/cubit'
import { wait } from '@/app/utils/time/wait'
import {
  ImagePickStateDownloaded,
  ImagePickStateInitial,
  ImagePickStateLoaded,
  type ImagePickState,
} from './image_pick_state'

/** Tells that the photos of an errand have changed, or that one of an order was saved. */
export class ImagePickCubit extends Cubit<ImagePickState> {
  /** Whether the last photo was of a kind that can't be sent. */
  imageExtensionError = false

  constructor() {
    super(new ImagePickStateInitial())
  }

  async emitInitial(): Promise<void> {
    this.emit(new ImagePickStateInitial())
  }

  emitLoaded(): Promise<void> {
    return this.#announce(new ImagePickStateLoaded())
  }

  imagedowloaded(): Promise<void> {
    return this.#announce(new ImagePickStateDownloaded())
  }

  async #announce(state: ImagePickState): Promise<void> {
    this.emit(new ImagePickStateInitial())
    await wait(10)
    this.emit(state)
  }

  override begin(): void {
    void this.emitLoaded()
  }
}

injector.registerLazySingleton(ImagePickCubit, () => new ImagePickCubit())
