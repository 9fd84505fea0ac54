/**
 * Reads a line of latitudes and longitudes in Google's encoding: the differences between the numbers, five bits to a
 * character.
 */
export function decodePolyline(text: string): [latitude: number, longitude: number][] {
  const line: [number, number][] = []
  const place: [number, number] = [0, 0]
  let [axis, difference, shift] = [0, 0, 0]
  for (const character of text) {
    const bits = character.charCodeAt(0) - 63
    difference |= (bits & 31) << shift
    shift += 5
    if (bits >= 32) continue
    place[axis]! += difference & 1 ? ~(difference >> 1) : difference >> 1
    if (axis === 1) line.push([place[0] / 1e5, place[1] / 1e5])
    ;[axis, difference, shift] = [1 - axis, 0, 0]
  }
  return line
}
