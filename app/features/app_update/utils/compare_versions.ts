const pattern = /^(\d+(?:\.\d+)*)(?:-([\w.-]+))?(?:\+.*)?$/

/** Tells versions such as "2.3.0" apart: below 0 when the first is older. "2.4.0-beta.1" comes before "2.4.0". */
export function compareVersions(a: string, b: string): number {
  const [first, second] = [read(a), read(b)]
  for (const part of [0, 1, 2]) {
    const difference = (first.numbers[part] ?? 0) - (second.numbers[part] ?? 0)
    if (difference) return difference
  }
  if (!first.preRelease || !second.preRelease) return Number(!first.preRelease) - Number(!second.preRelease)
  return comparePreReleases(first.preRelease, second.preRelease)
}

function read(version: string) {
  const [, numbers, preRelease] = pattern.exec(version) ?? []
  if (numbers === undefined) throw new SyntaxError(`Not a version: ${version}`)
  return { numbers: numbers.split('.').map(Number), preRelease }
}

/** Part by part; numbers come before words, and what has parts left comes last. */
function comparePreReleases(a: string, b: string): number {
  const [first, second] = [a.split('.'), b.split('.')]
  for (const [index, part] of first.entries()) {
    const other = second[index]
    if (other === undefined) return 1
    if (part === other) continue
    const [isNumber, isOtherNumber] = [part, other].map((text) => /^\d+$/.test(text))
    if (isNumber && isOtherNumber) return Number(part) - Number(other)
    if (isNumber !== isOtherNumber) return isNumber ? -1 : 1
    return part < other ? -1 : 1
  }
  return first.length - second.length
}
