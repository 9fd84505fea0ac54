/** That of the earth at the equator, in metres. */
const diameter = 12756274

export const radians = (degrees: number): number => (degrees * Math.PI) / 180

export class Haversine {
  /** The distance in metres between two points that are given in radians. */
  static distance(latitude1: number, longitude1: number, latitude2: number, longitude2: number): number {
    const a =
      Math.sin((latitude2 - latitude1) / 2) ** 2 +
      Math.cos(latitude1) * Math.cos(latitude2) * Math.sin((longitude2 - longitude1) / 2) ** 2
    // Rounding can lift it a little over 1 for points that lie opposite each other.
    return diameter * Math.asin(Math.min(1, Math.sqrt(a)))
  }
}
