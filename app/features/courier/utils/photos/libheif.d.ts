/** The part of the decoder that we use. */
declare module 'libheif-js/libheif-wasm/libheif-bundle.mjs' {
  interface Picture {
    data: Uint8ClampedArray
    width: number
    height: number
  }
  interface HeifImage {
    get_width(): number
    get_height(): number
    /** Writes the dots, turned upright, into the picture. */
    display(picture: Picture, done: (picture: Picture | null) => void): void
  }
  const load: () => { HeifDecoder: new () => { decode(file: ArrayBuffer): HeifImage[] } }
  export default load
}
