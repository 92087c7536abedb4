// The hours of entries just before and just after they are decided.
import { countOf, formatHours } from '@/core/format'
import type { Question } from '@/core/ui/ask'
import { canApproveEntry } from '../../common/timeEntryRules'
import { storedEntries } from '../../shared/timeEntriesApi'
import type { TimeEntry } from '../../shared/timeEntry'
import { sumHours, withStatus } from '../entryFigures'

const totalOf = (entries: readonly TimeEntry[]) =>
  `${countOf(entries.length, 'entry', 'entries')} with ${formatHours(sumHours(entries))}`

/** For `changedMeanwhile`: a colleague may have corrected or decided some of them. */
export async function hoursMeanwhile(shown: readonly TimeEntry[]): Promise<Partial<Question> | null> {
  const [before, now] = [shown, (await storedEntries(shown)).filter(canApproveEntry)].map(totalOf)
  return before === now ? null : { text: `This page showed ${before}. Awaiting a decision by now: ${now}.` }
}

/** What an approval has made of the clocked hours; empty when it left them as they were, or when that cannot be read. */
export async function approvedHoursNote(decided: readonly TimeEntry[]): Promise<string> {
  const stored = await storedEntries(decided).catch(() => [])
  const approved = withStatus(stored, 'approved').filter(({ hours_worked }) => Number.isFinite(hours_worked))
  const clocked = formatHours(sumHours(approved, ({ hours_worked }) => Number(hours_worked)))
  const paid = formatHours(sumHours(approved))
  if (clocked === paid) return ''
  return ` Payroll counts ${paid} for ${clocked} clocked: your clock-in policy takes off missing breaks and rounds.`
}
