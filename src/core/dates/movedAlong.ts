const DAY_MS = 24 * 60 * 60 * 1000
const millisOf = (time: string) => Date.parse(`1970-01-01T${time}Z`)

/** The last day once the first has moved: one that would come before it, or that only followed it, goes along. */
export const lastDayAlong = (last: string, from: string, to: string) => (last === from || last < to ? to : last)

/** The end of something that has a length, moved by as much as its start was; past midnight it begins anew. */
export function movedAlong(end: string, from: string, to: string): string {
  const moved = new Date((millisOf(end) + millisOf(to) - millisOf(from) + DAY_MS) % DAY_MS)
  return Number.isNaN(moved.getTime()) ? end : moved.toISOString().slice(11, 16)
}
