/*
 * Picks the dialog for a row's chosen action: correct, reject or delete. Rejecting and deleting
 * prefer the list's current version of the entry and fall back on the one the menu was opened
 * with. Deleting states its consequences in a text, builds that text again from the stored entry,
 * and asks once more if the two differ. A deleted entry is then dropped from the list.
 */
import { useLeftBehind } from '@/busy/shared/visits'
import { formatHours } from '@/core/format'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { shiftSpan } from '@/scheduling/shared/shiftTimes'
import { canRejectEntry, entryHours, isScheduledOnlyEntry } from '../../common/timeEntryRules'
import { deleteTimeEntry, storedEntries } from '../../shared/timeEntriesApi'
import type { TimeEntry } from '../../shared/timeEntry'
import { employeeOfEntry } from '../entryEmployee'
import type { TimeEntriesState } from '../useTimeEntries'
import { CorrectPunchDialog } from './CorrectPunchDialog'
import { punchesOf } from './punchCorrection'
import { RejectEntryDialog } from './RejectEntryDialog'

export type EntryDialogKind = 'reject' | 'correct' | 'delete'

export interface OpenEntryDialog {
  kind: EntryDialogKind
  entry: TimeEntry
}

interface Props extends OpenEntryDialog {
  list: TimeEntriesState
  onClose: () => void
}

/** The dialog that a row's menu has opened. */
export function EntryDialog({ kind, entry, list, onClose }: Props) {
  const subtitle = `${employeeOfEntry(entry, list.filters.employeesById).name} · ${entry.date_label || entry.date}`
  // Returns before the lookup, so the correction keeps the entry as opened. Its dialog compares
  // those punches with the stored ones to notice a change made in between.
  if (kind === 'correct') return <CorrectPunchDialog {...{ entry, subtitle, onClose }} />
  // Undefined once the entry has left the list. `isStillOpen` is judged by this value, not by the
  // fallback below.
  const listed = list.entries.find(({ id }) => id === entry.id)
  const latest = { entry: listed ?? entry, subtitle, onClose }
  if (kind === 'reject') return <RejectEntryDialog {...latest} isStillOpen={canRejectEntry(listed)} />
  return <DeleteEntryQuestion {...latest} list={list} />
}

/**
 * The order matters: entries that are only scheduled are handled before the status is looked at,
 * and the last text is reached by approved entries alone.
 */
function whatGoes(entry: TimeEntry): string {
  if (isScheduledOnlyEntry(entry)) return 'Nobody has clocked in, and the planned shift leaves the schedule with it.'
  if (entry.status !== 'approved') return `Its punches go with it: ${punchesOf(entry)}.`
  const hours = formatHours(entryHours(entry))
  return `Its ${hours} are approved, and payroll counts none until the shift is assigned again and its punches are entered with “Correct punch”.`
}

/**
 * Serves both as the question shown and as the measure of change in `deletionMeanwhile`, so it
 * must give the same text for the same entry.
 */
const deletionText = (entry: TimeEntry) => `Delete this time entry? ${whatGoes(entry)} This cannot be undone.`

/** While the question stood open, somebody may have clocked in, or a colleague entered or approved the hours. */
async function deletionMeanwhile(shown: TimeEntry) {
  const [stored] = await storedEntries([shown])
  // Comparing texts means that only changes the user would read about raise a second question. If
  // somebody clocks in on a planned shift, the text turns from an unworked shift to its punches
  // and is asked again. An entry no longer stored raises none.
  if (!stored || deletionText(stored) === deletionText(shown)) return null
  return { text: deletionText(stored), confirmLabel: 'Delete', isDangerous: true }
}

interface QuestionProps extends Omit<Props, 'kind'> {
  subtitle: string
}

/** The entry's shift goes with it, also from the hours that are still to come. */
function DeleteEntryQuestion({ entry, subtitle, list, onClose }: QuestionProps) {
  // The planned times go in under the punch names that `shiftSpan` takes, so the check covers the
  // scheduled hours even if nobody has clocked in.
  const planned = shiftSpan({ clock_in: entry.scheduled_start, clock_out: entry.scheduled_end })
  const lines = useLeftBehind([entry.recruiter_id, planned], 'this shift')
  return (
    <ConfirmAction
      title={subtitle}
      busyLabel="Deleting..."
      isDangerous
      failureText="Failed to delete entry."
      action={{
        mutationFn: () => deleteTimeEntry(entry.id),
        questionBefore: () => deletionMeanwhile(entry),
        successText: 'Time entry deleted.',
        // Takes the row out by id after a successful deletion; a failed one leaves the list as it
        // is.
        onSuccess: () => list.dropEntry(entry.id),
      }}
      onClose={onClose}
    >
      {[deletionText(entry), ...lines].join('\n')}
    </ConfirmAction>
  )
}
