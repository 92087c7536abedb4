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
} from '../../common/timeEntryRules'
import { allTimeEntryQueries, approveTimeEntry, forceClockOut, rereadStatus } from '../../shared/timeEntriesApi'
import type { TimeEntry } from '../../shared/timeEntry'
import { approvedHoursNote } from './approvedHours'

export type OpenEntry = (what: 'history' | 'reject' | 'correct' | 'delete', entry: TimeEntry) => void

const APPROVAL = {
  label: 'Approve',
  busyLabel: 'Approving...',
  isAllowed: canApproveEntry,
  send: approveTimeEntry,
  isDone: (status: TimeEntry['status']) => status === 'approved',
  successText: 'Time entry approved.',
  variant: 'success',
  failureText: 'Approve failed.',
} as const

const FORCED_CLOCK_OUT = {
  label: 'Force clock-out',
  busyLabel: 'Forcing clock-out...',
  isAllowed: canForceClockOut,
  send: forceClockOut,
  isDone: (status: TimeEntry['status']) => Boolean(status) && status !== 'in_progress',
  successText: 'Clock-out forced.',
  variant: 'warning',
  failureText: 'Failed to force clock-out.',
} as const

/** What is done at once, without a dialog. */
type Step = typeof APPROVAL | typeof FORCED_CLOCK_OUT

export const EntryMenu = memo(({ entry, onOpen }: { entry: TimeEntry; onOpen: OpenEntry }) => {
  const queryClient = useQueryClient()
  const action = useAction({
    mutationFn: (step: Step) => step.send(entry.id),
    isRepeatable: true,
    findDone: async ({ isDone }) => isDone(await rereadStatus(queryClient, entry.id)),
    async onSuccess(_answer, { successText, variant }) {
      // The row stays busy until it shows its new state.
      await queryClient.invalidateQueries(allTimeEntryQueries)
      notify(successText + approvedHoursNote(queryClient, [entry]), { variant })
    },
    failureText: (_error, { failureText }) => failureText,
  })
  const running = action.isPending ? action.variables : undefined
  const item = (label: string, isAllowed: boolean, onClick: () => void) => ({
    label,
    onClick,
    disabled: !isAllowed || action.isPending,
  })
  const stepItem = (step: Step) =>
    item(step === running ? step.busyLabel : step.label, step.isAllowed(entry), () => action.run(step))

  return (
    <Row sx={{ gap: 0 }}>
      {running && <CircularProgress size={16} aria-label={running.busyLabel} />}
      <RowMenu
        label="Row actions"
        disabled={isLeaveEntry(entry)}
        actions={[
          { label: 'View history', onClick: () => onOpen('history', entry) },
          stepItem(APPROVAL),
          item('Reject', canRejectEntry(entry), () => onOpen('reject', entry)),
          item('Correct punch', canCorrectPunch(entry), () => onOpen('correct', entry)),
          entry.status === 'in_progress' && stepItem(FORCED_CLOCK_OUT),
          { ...item('Delete', canDeleteEntry(entry), () => onOpen('delete', entry)), isDangerous: true },
        ]}
      />
    </Row>
  )
})
