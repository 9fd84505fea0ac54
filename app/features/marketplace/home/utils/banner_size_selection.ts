import type { Media } from '@/app/features/marketplace/merchants/data/models/banners'

/** The address of the picture for a screen that is so many physical pixels wide. A missing size leaves the next best. */
export function bannerSizeSelection({ high, half, low }: Media, width: number): string | undefined {
  const sizes = width < 800 ? [low, half, high] : width < 1300 ? [half, high, low] : [high, half, low]
  return sizes.find((size) => size?.url)?.url
}
