// The product's own mark.
import { circle, line, svg } from './kit.mjs'

/** The word, on a grid of 4 for each pixel of its smallest use. */
export const zuvi = (colour) =>
  svg(
    117,
    52,
    line('M6.5 7 H26 L6.5 45 H26 M42 7 V32 Q42 45 51.5 45 T61 32 V7 M76 7 L86 45 L96 7 M110 24 V45', colour, 10.5) +
      circle(110, 7.5, 6.6, colour),
  )
/** The Z alone: a way with its end. */
export const zuviMark = (colour) => svg(72, 72, line('M14 16 H58 L14 56 H36', colour, 15) + circle(58, 56, 8.5, colour))
