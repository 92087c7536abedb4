/** A number from 0 to 1 that follows from its place, so that every start shows the same demo data. */
export function chance(...place: number[]): number {
  const mixed = place.reduce((seed, part) => Math.imul(seed ^ part, 0x9e3779b1) ^ (seed >>> 13), 0x51ed270b)
  return ((mixed ^ (mixed >>> 15)) >>> 0) / 4294967296
}

export const pick = <T>(list: readonly T[], share: number) => list[Math.floor(share * list.length)] as T
