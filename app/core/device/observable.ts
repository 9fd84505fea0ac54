import { Cubit } from '@/app/core/cubit/cubit'

/** Something of the phone that changes by itself. */
export type Observable<T> = Pick<Cubit<T>, 'state' | 'listen'>

/** What a browser reports, or what a test says that it does. */
export class BrowserObservable<T> extends Cubit<T> {
  set(state: T): void {
    if (state !== this.state) this.emit(state)
  }
}
