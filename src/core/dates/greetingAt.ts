/**
 * Picks a greeting by hour: 12 starts the afternoon, 18 the evening.
 */
export function dayPartAt(hour: number) {
  if (hour < 12) return 'morning'
  return hour < 18 ? 'afternoon' : 'evening'
}

export const greetingAt = (hour: number) => `Good ${dayPartAt(hour)}`
