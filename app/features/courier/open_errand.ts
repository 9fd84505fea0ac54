/** Begins an errand, or goes on with the one there is. Its code stays away from the app's start. */
export async function openErrand(): Promise<void> {
  const { mapRouteRouter } = await import('./utils/map_route_router')
  return mapRouteRouter()
}
