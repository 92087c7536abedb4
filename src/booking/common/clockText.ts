import { formatInZone } from '@/core/dates/formatInZone'
import { formatLongDate } from '@/core/dates/zonedMoment'

const CLOCK = { hour: 'numeric', minute: '2-digit' } as const

/** A time of day such as "14:30" as people here write it; another text stays as it is. */
export const clockText = (time: string): string =>
  /^\d\d:\d\d(:\d\d)?$/.test(time) ? formatInZone(`2000-01-01T${time}Z`, 'UTC', CLOCK) : time

function readMoment(text: string) {
  const [, date = '', time = text] = text.match(/^(\d{4}-\d\d-\d\d)[T ](\d\d:\d\d)/) ?? []
  return { date, clock: clockText(time) }
}

/** A span of wall-clock texts such as "2026-03-04 14:30" in words. A day is named once. */
export function spanText(start = '', end = ''): string {
  const [from, to] = [readMoment(start), readMoment(end)]
  const endDate = to.date === from.date ? '' : to.date
  const words = ({ date, clock }: typeof from) => [formatLongDate(date), clock].filter(Boolean).join(', ')
  return `${words(from)} – ${words({ ...to, date: endDate })}`
}
