// Bookable hours are opened day by day, one request each.
import { notify } from '@/core/ui/notify'
import { bookableUntil } from './recurrence'
import { shortDay } from './slot_calendar/slotDay'

/** Whether it opened anything: what was open already is not opened again, and nothing is ever closed. */
export const opens = async (request: Promise<{ data: { created?: number } | null }>) =>
  (await request).data?.created !== 0

interface Day {
  date: string
  /** Sends it, and tells whether that opened anything. */
  open: () => Promise<boolean>
}

/** Opens them until one is refused. Gives the words of its success; none when that opened nothing. */
export async function openDays(days: readonly Day[], savedText: (count: number) => string) {
  let opened = 0
  for (const { date, open } of days)
    try {
      if (await open()) opened++
    } catch (error) {
      // Clients can book those by now.
      if (opened) notify(`The days before ${shortDay(date)} are saved.`, { variant: 'warning' })
      throw error
    }
  const rest = days.length - opened
  if (!opened) return ''
  const others = rest ? ` ${rest} other day(s) stay as they were.` : ''
  return `${savedText(opened)}${others}${bookableUntil(days.at(-1)?.date)}`
}
