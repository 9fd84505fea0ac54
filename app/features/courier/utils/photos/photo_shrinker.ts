// Works beside the thread that follows the fingers.

/** How wide photos of parcels are sent. */
const width = 512

async function shrink(photo: File): Promise<Blob> {
  const picture = await createImageBitmap(/hei[cf]$/i.test(photo.name) ? await decodeHeif(photo) : photo)
  const canvas = new OffscreenCanvas(width, Math.round((width * picture.height) / picture.width))
  const context = canvas.getContext('2d')!
  // What can be seen through is white on paper, too.
  context.fillStyle = 'white'
  context.fillRect(0, 0, canvas.width, canvas.height)
  context.imageSmoothingQuality = 'high'
  context.drawImage(picture, 0, 0, canvas.width, canvas.height)
  picture.close()
  return canvas.convertToBlob({ type: 'image/jpeg', quality: 1 })
}

/** Browsers don't know the format of many phones. Its decoder is large and comes only with such a photo. */
async function decodeHeif(photo: File): Promise<ImageData> {
  const { default: load } = await import('libheif-js/libheif-wasm/libheif-bundle.mjs')
  const [image] = new (load().HeifDecoder)().decode(await photo.arrayBuffer())
  if (!image) throw new Error('No picture')
  const size = { width: image.get_width(), height: image.get_height() }
  const data = new Uint8ClampedArray(size.width * size.height * 4)
  await new Promise<void>((resolve, reject) =>
    image.display({ data, ...size }, (shown) => (shown ? resolve() : reject(new Error('No picture')))),
  )
  return new ImageData(data, size.width)
}

addEventListener('message', ({ data }: MessageEvent<File>) => {
  shrink(data).then(
    (small) => postMessage(small),
    () => postMessage(undefined),
  )
})
