// The app's mark, on a ground of 72 by 72: a line, and a dot at its end.
export const zuviLine = { path: 'M14 16 H58 L14 56 H36', width: 15 }
export const zuviDot = { x: 58, y: 56, radius: 8.5 }
