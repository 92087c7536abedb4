// The hours of entries just before and just after they are decided.
import type { QueryClient } from '@tanstack/react-query'
import { visitsDuring } from '@/busy/shared/visits'
import { countOf, formatHours } from '@/core/format'
import { utcMillis } from '@/scheduling/shared/shiftTimes'
import { canApproveEntry } from '../../common/timeEntryRules'
import { storedEntries } from '../../shared/timeEntriesApi'
import type { TimeEntry } from '../../shared/timeEntry'
import { sumHours, withStatus } from '../entryFigures'

const totalOf = (entries: readonly TimeEntry[]) =>
  `${countOf(entries.length, 'entry', 'entries')} with ${formatHours(sumHours(entries))}`

/** A colleague may have corrected or decided some of them. */
export function changedHours(shown: readonly TimeEntry[], stored: readonly TimeEntry[], confirmLabel: string) {
  const ids = new Set(shown.map(({ id }) => id))
  const waiting = stored.filter((entry) => ids.has(entry.id) && canApproveEntry(entry))
  const [before, now] = [shown, waiting].map(totalOf)
  if (before === now) return null
  const state = waiting.length ? `Awaiting a decision by now: ${now}.` : 'By now none awaits a decision.'
  return { text: `This page showed ${before}. ${state}`, confirmLabel }
}

/** Asked before somebody is clocked out whom clients still expect. */
export async function earlyEndQuestion(client: QueryClient, { recruiter_id, scheduled_end }: TimeEntry) {
  const rest = [0, utcMillis(scheduled_end) ?? 0] as const
  const visits = await visitsDuring(client, [[recruiter_id, rest]], 'the rest of this shift')
  return visits.length ? { title: 'End this shift now?', text: visits.join('\n'), confirmLabel: 'Clock out' } : null
}

/** Asked before new breaks, which change what payroll counts, reach entries that are approved already. */
export function approvedHoursQuestion(stored: readonly TimeEntry[]) {
  const approved = withStatus(stored, 'approved')
  if (!approved.length) return null
  return {
    title: 'Change approved hours?',
    text: `Already approved: ${totalOf(approved)}. Payroll will count them with the new breaks.`,
    confirmLabel: 'Apply',
  }
}

/** What a change has made of the hours that entries showed; empty when it left them as they were, or cannot be read. */
export async function changedHoursNote(shown: readonly TimeEntry[]): Promise<string> {
  const stored = await storedEntries(shown).catch(() => [])
  const [before, now] = [shown, stored].map((entries) => formatHours(sumHours(entries)))
  return stored.length && before !== now ? ` Their hours add up to ${now} by now, instead of ${before}.` : ''
}

/** What an entry counts once a manager has ended it: a break that nobody ended goes on until then. Empty when it cannot be read. */
export async function correctedHoursNote(corrected: TimeEntry): Promise<string> {
  const [entry] = await storedEntries([corrected]).catch(() => [])
  if (!entry) return ''
  if (!entry.clock_out) return ' The shift goes on until it is clocked out.'
  const breaks = entry.break_taken_minutes ? ` and ${countOf(entry.break_taken_minutes, 'minute')} of break` : ''
  return ` The shift comes to ${formatHours(entry.hours_worked)} of work${breaks}.`
}
