// Hours that two shifts of one employee both hold, which payroll would pay twice. Mostly somebody forgot to clock out of
// the first, and its end was entered later than the second began.
import { shortList } from '@/core/format'
import type { StepQuestion } from '@/core/ui/ask'
import { isLeaveEntry } from '../../common/timeEntryRules'
import { toEntryLocalInput } from '../../shared/punchTimes'
import type { TimeEntry } from '../../shared/timeEntry'
import { employeeOfEntry } from '../entryEmployee'
import { changedHours } from './decidedHours'
import { LEEWAY_MS, reading, spanText } from './punchCorrection'

/** On the clock of the entry's zone. */
interface WorkedSpan {
  entry: TimeEntry
  from: string
  until: string
}

/** A shift that still runs has no hours yet, and rejected ones are not paid. */
const workedSpans = (entries: readonly TimeEntry[]): WorkedSpan[] =>
  entries.flatMap((entry) => {
    const { clock_in, clock_out, status } = entry
    if (!clock_in || !clock_out || status === 'rejected' || isLeaveEntry(entry)) return []
    return { entry, from: toEntryLocalInput(entry, clock_in), until: toEntryLocalInput(entry, clock_out) }
  })

/** Which of these hours another shift of the same employee holds, too: "Mar 5, 12:30 - Mar 5, 17:00". */
export function doubledHours(worked: readonly WorkedSpan[], stored: readonly TimeEntry[]) {
  const byEmployee = new Map<number | undefined, WorkedSpan[]>()
  for (const span of workedSpans(stored)) {
    const own = byEmployee.get(span.entry.recruiter_id)
    if (own) own.push(span)
    else byEmployee.set(span.entry.recruiter_id, [span])
  }
  return worked.flatMap(({ entry, from, until }) => {
    for (const other of byEmployee.get(entry.recruiter_id) ?? []) {
      const start = other.from > from ? other.from : from
      const end = other.until < until ? other.until : until
      if (other.entry.id !== entry.id && +reading(end) - +reading(start) > LEEWAY_MS)
        return { entry, hours: spanText('utc', start, end) }
    }
    return []
  })
}

/** The last look at hours before payroll has them. */
export function approvalQuestion(shown: readonly TimeEntry[], stored: readonly TimeEntry[]): StepQuestion | null {
  const changed = changedHours(shown, stored, 'Approve')
  const doubled = doubledHours(workedSpans(shown), stored)
  if (!doubled.length) return changed
  const whose = doubled.map(({ entry, hours }) => `${employeeOfEntry(entry, new Map()).name} (${hours})`)
  return {
    title: 'Pay these hours twice?',
    text: `${changed ? `${changed.text}\n` : ''}Two shifts of the same employee hold them: ${shortList([...new Set(whose)])}. “Correct punch” shortens one of them, “Reject” leaves it out.`,
    confirmLabel: 'Approve all the same',
  }
}
