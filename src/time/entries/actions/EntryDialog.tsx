import { formatHours } from '@/core/format'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { canRejectEntry, entryHours } from '../../common/timeEntryRules'
import { deleteTimeEntry } from '../../shared/timeEntriesApi'
import type { TimeEntry } from '../../shared/timeEntry'
import { employeeOfEntry } from '../entryEmployee'
import type { TimeEntriesState } from '../useTimeEntries'
import { CorrectPunchDialog } from './CorrectPunchDialog'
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
  if (kind === 'correct') return <CorrectPunchDialog {...{ entry, subtitle, onClose }} />
  if (kind === 'reject') {
    const isStillOpen = canRejectEntry(list.entries.find(({ id }) => id === entry.id))
    return <RejectEntryDialog {...{ entry, subtitle, isStillOpen, onClose }} />
  }
  return (
    <ConfirmAction
      title={subtitle}
      confirmLabel="Delete"
      busyLabel="Deleting..."
      isDangerous
      failureText="Failed to delete entry."
      action={{
        mutationFn: () => deleteTimeEntry(entry.id),
        successText: 'Time entry deleted.',
        onSuccess: () => list.dropEntry(entry.id),
      }}
      onClose={onClose}
    >
      {entry.status === 'approved'
        ? `Delete this time entry? Its ${formatHours(entryHours(entry))} are approved, and payroll will no longer count them. This cannot be undone.`
        : 'Delete this time entry? This cannot be undone.'}
    </ConfirmAction>
  )
}
