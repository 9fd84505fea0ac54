interface Size {
  width: number
  height: number
}

const screenSize = (): Size => ({ width: innerWidth, height: innerHeight })

/** The space above and below the rows of a menu. */
export function getPaddingSize({ width } = screenSize()): number {
  return width < 400 ? 11 : 14
}

/** The text size of messages that should fill a line, not break it. */
export function getFontSize({ width, height } = screenSize()): number {
  if (width > 500 || (width > 400 && height > 900)) return 15
  return width < 400 && height > 700 ? 14 : 13
}

/** One of three sizes, by the height of the screen. */
export function utilSize(large: number, medium: number, small: number, { height } = screenSize()): number {
  if (height > 760) return large
  if (height > 670) return medium
  return height > 550 ? Math.max(0, medium - 1) : small
}
