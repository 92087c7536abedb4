/*
 * Defines the columns of the leave request table, from the employee's name to the button that
 * opens a request. Cells derive what they show from the row alone; pay, readiness and warnings
 * come from the same readiness summary, so these columns cannot contradict each other. Most of the
 * cells stack a main line over a smaller one.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { NO_VALUE } from '@/core/format'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/DataTable'
import { firstPresentValue } from '../shared/leaveNumbers'
import { summarizeLeaveRequestReadiness as readinessOf } from '../shared/leaveReadiness'
import { leaveDurationLabel } from '../shared/leaveRequest'
import { LeavePayChip, LeaveReadinessChip, LeaveStatusChip, LeaveWarnings } from './LeaveChips'
import { leaveDateRangeLabel, leaveRequestEmployeeName, type ManagedLeave } from './managedLeave'

/**
 * Hours may arrive as text: '7.50' shows as 7.5h. The check for a missing value has to come first,
 * because Number(null) is 0 and would pass for zero hours.
 */
const plainHours = (hours: unknown) => (firstPresentValue(hours) === undefined ? NO_VALUE : `${Number(hours)}h`)

const Lines = ({ children }: { children: ReactNode }) => (
  <Stack spacing={0.5} sx={{ alignItems: 'flex-start', minWidth: 0 }}>
    {children}
  </Stack>
)

/** A narrow cell breaks between two dates, not inside one. */
const unbroken = (word: string, place: number) => [
  place > 0 && ' ',
  <Box key={word} component="span" sx={{ whiteSpace: 'nowrap' }}>
    {word}
  </Box>,
]

/**
 * A closed request shows no readiness at all. A pending one gets no confirmation chip even if
 * action is needed, since its status already stands in the first column. An approved request that
 * is not ready for payroll asks for its hours; any other one that needs action asks for the
 * manager's confirmation.
 */
function ReadinessCell({ row }: { row: ManagedLeave }) {
  const readiness = readinessOf(row)
  if (readiness.isClosed) return NO_VALUE
  const lacksHours = readiness.status === 'approved' && !readiness.payrollReady
  return (
    <Lines>
      <LeaveReadinessChip readiness={readiness} />
      {readiness.estimated && <StatusChip color="warning" label="Estimated" />}
      {readiness.actionNeeded && readiness.status !== 'pending' && (
        <StatusChip color="warning" label={lacksHours ? 'Confirm hours' : 'Needs manager confirmation'} />
      )}
    </Lines>
  )
}

/**
 * The button hands the whole row to onOpen, so the caller needs no lookup by id.
 */
export const leaveRequestColumns = (onOpen: (row: ManagedLeave) => void): Column<ManagedLeave>[] => [
  {
    label: 'Employee',
    cell: (row) => (
      <Lines>
        <strong>{leaveRequestEmployeeName(row)}</strong>
        <LeaveStatusChip row={row} />
      </Lines>
    ),
  },
  {
    label: 'Dates',
    // A label such as "2026-03-10 → 2026-03-12" is split into three words, and a line can break
    // only at the spaces between them. The words serve as keys, which works because the label
    // names the end only when it differs from the start.
    cell: (row) => (
      <Lines>
        <span>{leaveDateRangeLabel(row).split(' ').flatMap(unbroken)}</span>
        <Muted variant="caption">{leaveDurationLabel(row.duration_mode)}</Muted>
      </Lines>
    ),
  },
  {
    label: 'Type',
    cell: (row) => (
      <Lines>
        <Box sx={{ textTransform: 'capitalize' }}>{row.leave_type || 'Leave'}</Box>
        <Muted variant="caption">{row.leave_subtype || NO_VALUE}</Muted>
      </Lines>
    ),
  },
  {
    label: 'Pay / hours',
    noWrap: true,
    cell: (row) => (
      <Lines>
        <LeavePayChip readiness={readinessOf(row)} />
        <Muted variant="caption">
          Approved: {plainHours(row.approved_hours)} · Requested: {plainHours(row.requested_hours)}
        </Muted>
      </Lines>
    ),
  },
  { label: 'Readiness', cell: (row) => <ReadinessCell row={row} /> },
  { label: 'Warnings', cell: (row) => <LeaveWarnings readiness={readinessOf(row)} /> },
  {
    label: 'Action',
    isAction: true,
    // Each row's button reads Details, so the label for screen readers adds the employee and the
    // dates.
    cell: (row) => (
      <Button
        size="small"
        variant="outlined"
        aria-label={`Details: ${leaveRequestEmployeeName(row)}, ${leaveDateRangeLabel(row)}`}
        onClick={() => onOpen(row)}
      >
        Details
      </Button>
    ),
  },
]
