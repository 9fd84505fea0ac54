import { Haversine, radians } from './haversine'

interface Degrees {
  latitude1: number
  longitude1: number
  latitude2: number
  longitude2: number
}

/** The way between two points over the earth's surface. */
export class GreatCircleDistance {
  private constructor(
    readonly latitude1: number,
    readonly longitude1: number,
    readonly latitude2: number,
    readonly longitude2: number,
  ) {}

  static fromDegrees({ latitude1, longitude1, latitude2, longitude2 }: Degrees): GreatCircleDistance {
    if (!isValid(latitude1, longitude1)) throw invalid('latitude1|longitude1')
    if (!isValid(latitude2, longitude2)) throw invalid('latitude2|longitude2')
    return new GreatCircleDistance(radians(latitude1), radians(longitude1), radians(latitude2), radians(longitude2))
  }

  haversineDistance(): number {
    return Haversine.distance(this.latitude1, this.longitude1, this.latitude2, this.longitude2)
  }
}

const isValid = (latitude: number, longitude: number) => Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180

function invalid(point: string): SyntaxError {
  return new SyntaxError(`Invalid coordinates at ${point}
            A coordinate is considered invalid if it meets at least one of the following criteria:
            - Its latitude is greater than 90 degrees or less than -90 degrees.
            - Its longitude is greater than 180 degrees or less than -180 degrees.

            see https://en.wikipedia.org/wiki/Decimal_degrees${' '}
        `)
}
