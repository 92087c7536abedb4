import { formatInZone } from '@/core/dates/formatInZone'

const TIME = { dateStyle: 'medium', timeStyle: 'short' } as const

/** A moment on the viewer's own clock; "-" for one that is missing or none. */
export function timeText(timestamp: string | null | undefined): string {
  const text = formatInZone(timestamp, null, TIME)
  return !text || text === 'Invalid Date' ? '-' : text
}
