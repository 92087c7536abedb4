// Approving or rejecting many entries, for which the back end takes one request each.
import { countOf, formatHours } from '@/core/format'
import { errorMessage, UserError } from '@/core/http/errorMessage'
import type { Question } from '@/core/ui/ask'
import { canApproveEntry, canForceClockOut, canRejectEntry, isPlannedEndPast } from '../../common/timeEntryRules'
import { approveTimeEntry, entriesAround, rejectTimeEntry, storedEntries } from '../../shared/timeEntriesApi'
import type { TimeEntry } from '../../shared/timeEntry'
import { sumHours } from '../entryFigures'
import { changedHours } from './decidedHours'
import { approvalQuestion } from './doubledHours'

/** Every rejection is a mail, and is taken back by a correction of its own. */
function rejectionQuestion(entries: readonly TimeEntry[]): Question {
  const people = countOf(new Set(entries.map(({ recruiter_id }) => recruiter_id)).size, 'employee')
  const what = countOf(entries.length, 'entry', 'entries')
  return {
    title: `Reject ${what}?`,
    text: `${formatHours(sumHours(entries))} of ${people} will not be paid until each entry is corrected and approved. Whoever worked them is told by e-mail.`,
    confirmLabel: `Reject ${what}`,
    isDangerous: true,
  }
}

export const BULK_DECISIONS = [
  {
    label: 'Approve selected',
    busyLabel: 'Approving...',
    color: 'primary',
    adjective: 'approvable',
    outcome: 'approved',
    failureText: 'Bulk approve failed.',
    isAllowed: canApproveEntry,
    send: approveTimeEntry,
    pressQuestion: null,
    read: entriesAround,
    questionBefore: approvalQuestion,
  },
  {
    label: 'Reject selected',
    busyLabel: 'Rejecting...',
    color: 'error',
    adjective: 'rejectable',
    outcome: 'rejected',
    failureText: 'Bulk reject failed.',
    isAllowed: canRejectEntry,
    send: rejectTimeEntry,
    pressQuestion: rejectionQuestion,
    read: storedEntries,
    questionBefore: (shown: readonly TimeEntry[], stored: readonly TimeEntry[]) =>
      changedHours(shown, stored, 'Reject'),
  },
] as const

export type BulkDecision = (typeof BULK_DECISIONS)[number]

/** "3 selected · 2 approvable · 2 rejectable" */
export function selectionText(selected: readonly TimeEntry[]): string {
  const narrower = BULK_DECISIONS.flatMap(({ isAllowed, adjective }) => {
    const count = selected.filter(isAllowed).length
    return count === selected.length ? [] : [`${count} ${adjective}`]
  })
  return [`${selected.length} selected`, ...narrower].join(' · ')
}

/** A forgotten clock-out is easily overlooked among many entries, and its hours would stay unpaid. */
function withoutClockOut(selected: readonly TimeEntry[]): string {
  const count = selected.filter((entry) => canForceClockOut(entry) && isPlannedEndPast(entry)).length
  if (!count) return ''
  return ` ${countOf(count, 'has', 'have')} no clock-out yet: see the status “In progress”.`
}

export function decidedText({ outcome, isAllowed }: BulkDecision, selected: readonly TimeEntry[]): string {
  const count = selected.filter(isAllowed).length
  if (count === selected.length) return `Selected entries ${outcome}.`
  return `${countOf(count, 'selected entry was', 'selected entries were')} ${outcome}.${withoutClockOut(selected)}`
}

/** Browsers refuse thousands of open requests. */
const AT_ONCE = 100

/** Sends the decision for every entry that allows it, and gives the failures by entry. */
export async function decideAll({ send, isAllowed, outcome }: BulkDecision, selected: readonly TimeEntry[]) {
  const ids = selected.filter(isAllowed).map(({ id }) => id)
  const failures = new Map<TimeEntry['id'], unknown>()
  for (let start = 0; start < ids.length; start += AT_ONCE)
    await Promise.all(ids.slice(start, start + AT_ONCE).map((id) => send(id).catch((error) => failures.set(id, error))))
  if (!failures.size) return failures
  // Only the answer was lost, or a colleague has decided the same.
  const stored = await storedEntries(selected.filter(({ id }) => failures.has(id))).catch(() => [])
  for (const { id, status } of stored) if (status === outcome) failures.delete(id)
  return failures
}

/** What to throw when some entries failed: a part that was decided is no failure. */
export function failureOf({ outcome, failureText }: BulkDecision, doneCount: number, failures: readonly unknown[]) {
  if (!doneCount) return failures[0]
  const done = `${countOf(doneCount, 'entry was', 'entries were')} ${outcome}`
  const rest = `${failures.length} ${failures.length === 1 ? 'stays' : 'stay'} selected`
  return new UserError(`${done}, ${rest}: ${errorMessage(failures[0], failureText)}`)
}
