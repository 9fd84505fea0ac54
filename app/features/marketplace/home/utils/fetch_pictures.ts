/** Has the browser fetch pictures before the views come that show them. */
export function fetchPictures(urls: readonly (string | undefined)[]): void {
  for (const url of urls) if (url) new Image().src = url
}
