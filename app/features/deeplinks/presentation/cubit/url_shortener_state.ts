export class URLShortenerStateInitial {}
export class URLShortenerStateLoading {}
export class URLShortenerStateLoaded {
  constructor(readonly shortUrl: string) {}
}
export class URLShortenerStateError {}

export type URLShortenerState =
  | URLShortenerStateInitial
  | URLShortenerStateLoading
  | URLShortenerStateLoaded
  | URLShortenerStateError
