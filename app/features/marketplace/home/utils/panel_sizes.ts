/** How a home tab divides its box between the banners and the panel before them. */
export function panelSizes(width: number, height: number) {
  const usable = height - (height < 700 ? 10 : 40)
  const banners = Math.min(Math.floor(width * (width < 700 ? 0.85 : 0.7)), usable / 2)
  // The lowered panel lies over the end of the banners.
  const overlap = height < 700 ? 25 : height <= 800 ? 55 : 60
  return { banners, lowered: usable - banners + overlap, raised: Math.floor(usable - 110) }
}
