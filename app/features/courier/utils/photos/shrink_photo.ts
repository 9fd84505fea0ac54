/** Makes a photo as small as it is sent, under its own name; nothing comes of what is no picture. */
export function shrinkPhoto(photo: File): Promise<File | undefined> {
  const shrinker = new Worker(new URL('./photo_shrinker.ts', import.meta.url), { type: 'module' })
  return new Promise<File | undefined>((resolve) => {
    shrinker.onmessage = ({ data }: MessageEvent<Blob | undefined>) =>
      resolve(data && new File([data], photo.name, { type: data.type }))
    shrinker.onerror = () => resolve(undefined)
    shrinker.postMessage(photo)
  }).finally(() => shrinker.terminate())
}
