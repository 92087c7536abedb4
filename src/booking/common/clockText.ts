import { formatInZone } from '@/core/dates/formatInZone'

const CLOCK = { hour: 'numeric', minute: '2-digit' } as const

/** A time of day such as "14:30" as people here write it; another text stays as it is. */
export const clockText = (time: string): string =>
  /^\d\d:\d\d(:\d\d)?$/.test(time) ? formatInZone(`2000-01-01T${time}Z`, 'UTC', CLOCK) : time
