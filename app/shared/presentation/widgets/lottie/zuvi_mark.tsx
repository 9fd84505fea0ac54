import type { ComponentProps } from 'react'
import zuvi from '@/assets/lottie/zuvi.json'
import { ShapeFilm, type Film } from '@/zuvi_ds/animations/shape_film'

/** The moving mark of the app, in one colour. */
export function ZuviMark(props: Omit<ComponentProps<typeof ShapeFilm>, 'film'>) {
  return <ShapeFilm film={zuvi as unknown as Film} {...props} />
}
