// Which shifts take photos, and what is said about a batch of them.
import { daysBetween } from '@/core/dates/formatDate'
import { countOf } from '@/core/format'
import type { Shift } from '@/scheduling/shared/shift'
import { isOwnShift } from '../shifts/myShifts'

const MOST_FAILURES_LISTED = 3

/** One's own shifts, from two weeks back to one week ahead. */
export function canUploadShiftPhotos(shift: Shift, today: string, userId?: number): boolean {
  if (!shift.date || shift.on_leave || !isOwnShift(shift, userId)) return false
  const daysAhead = daysBetween(today, shift.date)
  return daysAhead >= -14 && daysAhead <= 7
}

export const fileKey = ({ name, size, lastModified }: File) => [name, size, lastModified].join()

/** Appends the picked files, leaving out those that are listed already. */
export const withPicked = (chosen: readonly File[], picked: readonly File[]) => [
  ...new Map([...chosen, ...picked].map((file) => [fileKey(file), file])).values(),
]

export interface BatchOutcome {
  uploaded: number
  failures: { file: File; message: string }[]
}

export function batchSummary({ uploaded, failures }: BatchOutcome): string {
  const done = `${countOf(uploaded, 'photo')} uploaded.`
  if (!failures.length) return `${done} Security check in progress.`
  const lines =
    failures.length > MOST_FAILURES_LISTED ? [] : failures.map(({ file, message }) => `${file.name}: ${message}`)
  return [`${done} ${countOf(failures.length, 'photo')} could not be uploaded.`, ...lines].join('\n')
}
