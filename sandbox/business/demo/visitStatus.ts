/** What became of a visit; `share` is its place among all, from 0 to 1. */
export function visitStatus(share: number, isPast: boolean) {
  if (share > 0.94) return 'cancelled'
  if (!isPast) return 'booked'
  return share > 0.91 ? 'no_show' : 'completed'
}
