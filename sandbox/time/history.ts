/*
 * Answers with one employee's time entries and their totals, either as JSON or as a PDF table. The
 * entries come from the same listing that the manager sees, and the totals are then computed from
 * the stored shifts behind those entries, so both follow the same filters.
 */
import { entryHours } from '@/time/common/timeEntryRules'
import { formatShortPunchTime } from '@/time/shared/punchTimes'
import type { TimeEntry, TimeHistory } from '@/time/shared/timeEntry'
import type { StaffRequest } from '../business/staffRoutes'
import { timePolicyOf } from '../business/timeRecords'
import type { Backend } from '../core/backend'
import { pdfAnswer } from '../core/fileAnswers'
import { totalsOf } from '../employee/historyRoutes'
import { listTimeEntries } from './entries'

/**
 * The columns must stay in the order in which pdfRow fills them.
 */
const PDF_HEAD = ['Date', 'Clock in', 'Clock out', 'Hours', 'Break minutes', 'Status', 'Approved by']

/**
 * Leave has no punches, so its label takes the place of the clock-in time, and its date label
 * covers several days where there is one.
 */
const pdfRow = (entry: TimeEntry) => [
  entry.date_label || entry.date,
  entry.leave_label ?? formatShortPunchTime(entry.clock_in, entry.timezone),
  formatShortPunchTime(entry.clock_out, entry.timezone),
  entryHours(entry),
  entry.break_minutes,
  entry.status,
  entry.approved_by_name,
]

/** One employee's entries with their totals, as JSON or as a document. */
export function timeHistory(backend: Backend, request: StaffRequest): TimeHistory | Promise<Response> {
  const { recruiter_id, start_date, end_date, format } = request.query
  const member = request.find('staff', recruiter_id)
  const entries = listTimeEntries(backend, request).time_entries
  // Leave ids are strings such as 'leave-7' and can't equal a shift's number, so this set picks
  // out shifts only.
  const listed = new Set(entries.map(({ id }) => id))
  const shifts = request.rows('shifts', ({ id }) => listed.has(id))
  const summary = totalsOf(request, member, shifts, timePolicyOf(backend, request.company.id))
  if (format !== 'pdf') return { entries, summary }
  return pdfAnswer('time_entries.pdf', {
    title: `Time history: ${member.full_name}`,
    lines: [`${start_date} to ${end_date}`, `Hours: ${summary.hours_worked}, overtime: ${summary.overtime_hours}`],
    tables: [[PDF_HEAD, ...entries.map(pdfRow)]],
  })
}
