import { formatDate } from '@/core/dates/formatDate'
import { formatHours } from '@/core/format'

/** "7.5 h" */
export const hoursText = (hours: number) => formatHours(hours, { digits: 1, fixed: true, unit: ' h' })

export const monthText = (month: string) =>
  month ? formatDate(`${month}-01`, null, { month: 'long', year: 'numeric' }) : 'Current range'

/** "May 6" for each date, or with the years where two would read the same. */
export function shortDateLabels(dates: readonly string[]): string[] {
  const labels = dates.map((date) => formatDate(date, null, { month: 'short', day: 'numeric' }))
  return new Set(labels).size === labels.length ? labels : dates.map((date) => formatDate(date))
}
