import { ZuviRouter } from '@/app/core/routes/router'

export const ratingSheetName = 'rating'

export function closeRatingSheet(): void {
  const { router } = ZuviRouter
  for (const entry of router.state) if (entry.name === ratingSheetName) router.remove(entry)
}
