import { formatTime } from '@/core/dates/formatDate'
import { formatLongDate } from '@/core/dates/zonedMoment'

function readMoment(text: string) {
  const [, date = '', time = text] = text.match(/^(\d{4}-\d\d-\d\d)[T ](\d\d:\d\d)/) ?? []
  return { date, clock: time && formatTime(time) }
}

/** A span of wall-clock texts such as "2026-03-04 14:30" in words. A day is named once. */
export function spanText(start = '', end = ''): string {
  const [from, to] = [readMoment(start), readMoment(end)]
  const endDate = to.date === from.date ? '' : to.date
  const words = ({ date, clock }: typeof from) => [formatLongDate(date), clock].filter(Boolean).join(', ')
  return `${words(from)} – ${words({ ...to, date: endDate })}`
}
