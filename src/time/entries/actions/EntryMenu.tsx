/*
 * Offers the actions for one time entry in a row menu. Approval and forced clock-out are sent from
 * here, each described by a constant that one shared action reads at every stage: the question
 * beforehand, the request, the check for being done, and the message. History, rejection,
 * correction and deletion go to the parent through onOpen. While a step is pending, a spinner
 * shows and the other changes are disabled.
 */
import CircularProgress from '@mui/material/CircularProgress'
import { useQueryClient } from '@tanstack/react-query'
import { memo } from 'react'
import { useAction } from '@/core/http/useAction'
import { Row } from '@/core/ui/layout/Row'
import { notify } from '@/core/ui/notify'
import { RowMenu } from '@/core/ui/table/RowMenu'
import {
  canApproveEntry,
  canCorrectPunch,
  canDeleteEntry,
  canForceClockOut,
  canRejectEntry,
  isLeaveEntry,
  isPlannedEndPast,
} from '../../common/timeEntryRules'
import { allTimeEntryQueries, approveTimeEntry, entriesAround, forceClockOut } from '../../shared/timeEntriesApi'
import type { TimeEntry } from '../../shared/timeEntry'
import { correctedHoursNote, earlyEndQuestion } from './decidedHours'
import { approvalQuestion } from './doubledHours'

export type OpenEntry = (what: 'history' | 'reject' | 'correct' | 'delete', entry: TimeEntry) => void

const APPROVAL = {
  label: 'Approve',
  busyLabel: 'Approving...',
  isAllowed: canApproveEntry,
  send: approveTimeEntry,
  // An entry missing from the stored list arrives as undefined and so does not pass for approved.
  isDone: (status: TimeEntry['status']) => status === 'approved',
  successText: 'Time entry approved.',
  // Has the shape of correctedHoursNote, so that onSuccess can treat both steps alike.
  note: () => '',
  variant: 'success',
  failureText: 'Approve failed.',
} as const

const FORCED_CLOCK_OUT = {
  label: 'Force clock-out',
  busyLabel: 'Forcing clock-out...',
  isAllowed: canForceClockOut,
  send: forceClockOut,
  // Without the Boolean check, an entry that was not found would have the status undefined, differ
  // from 'in_progress' and count as clocked out.
  isDone: (status: TimeEntry['status']) => Boolean(status) && status !== 'in_progress',
  successText: 'Clock-out forced.',
  note: correctedHoursNote,
  variant: 'warning',
  failureText: 'Failed to force clock-out.',
} as const

/** What is done at once, without a dialog. */
type Step = typeof APPROVAL | typeof FORCED_CLOCK_OUT

interface Props {
  entry: TimeEntry
  /** Whose entry it is, and of which day. */
  name: string
  onOpen: OpenEntry
}

/**
 * memo compares props shallowly: a parent that passes a new onOpen on each render makes the menu
 * render again, too.
 */
export const EntryMenu = memo(({ entry, name, onOpen }: Props) => {
  const queryClient = useQueryClient()
  const action = useAction({
    // approvalQuestion searches the stored entries for other shifts of the same employee, so this
    // entry alone would not be enough.
    read: () => entriesAround([entry]),
    mutationFn: (step: Step) => step.send(entry.id),
    // Approval compares the entry with what is stored; a clock-out asks about visits in the rest
    // of the shift instead.
    questionBefore: (step, stored) =>
      step === APPROVAL ? approvalQuestion([entry], stored) : earlyEndQuestion(queryClient, entry),
    isRepeatable: true,
    findDone: ({ isDone }, stored) => isDone(stored.find(({ id }) => id === entry.id)?.status),
    async onSuccess(_answer, { successText, note, variant }) {
      // A note brings its own leading space. For a clock-out it reads the entry again, so the
      // message waits for that.
      notify(successText + (await note(entry)), { variant })
      // The row stays busy until it shows its new state.
      await queryClient.invalidateQueries(allTimeEntryQueries)
    },
    failureText: (_error, { failureText }) => failureText,
  })
  const running = action.isPending ? action.variables : undefined
  // Even permitted items are disabled while a step is pending; “View history” is built without
  // this helper and stays usable.
  const item = (label: string, isAllowed: boolean, onClick: () => void) => ({
    label,
    onClick,
    disabled: !isAllowed || action.isPending,
  })
  const stepItem = (step: Step) =>
    item(step === running ? step.busyLabel : step.label, step.isAllowed(entry), () => take(step))

  // Past the planned end, a clock-out sends nothing from here but goes to onOpen as a correction.
  function take(step: Step) {
    // Clocked out now, a shift that was forgotten days ago would count every hour since.
    if (step === FORCED_CLOCK_OUT && isPlannedEndPast(entry)) onOpen('correct', entry)
    else action.run(step)
  }

  return (
    <Row sx={{ gap: 0 }}>
      {running && <CircularProgress size={16} aria-label={running.busyLabel} />}
      <RowMenu
        label={`Row actions for ${name}`}
        disabled={isLeaveEntry(entry)}
        actions={[
          { label: 'View history', onClick: () => onOpen('history', entry) },
          stepItem(APPROVAL),
          item('Reject', canRejectEntry(entry), () => onOpen('reject', entry)),
          {
            ...item('Correct punch', canCorrectPunch(entry), () => onOpen('correct', entry)),
            reason:
              entry.status === 'approved' &&
              !entry.is_locked &&
              'To change approved hours, delete the entry and assign the shift again.',
          },
          entry.status === 'in_progress' && stepItem(FORCED_CLOCK_OUT),
          { ...item('Delete', canDeleteEntry(entry), () => onOpen('delete', entry)), isDangerous: true },
        ]}
      />
    </Row>
  )
})
