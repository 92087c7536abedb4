import Button from '@mui/material/Button'
import { formatDateTime } from '@/core/dates/formatDate'
import { humanizeCode, NO_VALUE } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { Chips } from '@/core/ui/Chips'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/DataTable'
import { EmployeeCell } from '@/manager/shared/EmployeeAvatar'
import { pictureOf } from '../entries/entryEmployee'
import type { EmployeesById } from '../filters/useTimeFilters'
import { reviewTimeAttestation, type ShiftAttestation } from '../shared/attestations'
import { allTimeEntryQueries } from '../shared/timeEntriesApi'
import { attestationStatusColor } from '../shared/timeEntryChips'

function ReviewButton({ row }: { row: ShiftAttestation }) {
  const review = useAction({
    mutationFn: () => reviewTimeAttestation(row.id),
    invalidates: [allTimeEntryQueries],
    successText: 'Attestation reviewed.',
    failureText: 'Unable to review attestation.',
    isRepeatable: true,
  })
  return (
    <Button
      size="small"
      variant="outlined"
      disabled={row.status === 'reviewed'}
      loading={review.isPending}
      onClick={() => review.run()}
    >
      Mark reviewed
    </Button>
  )
}

function employeeCell(row: ShiftAttestation, employees: EmployeesById) {
  const record = employees.get(row.recruiter_id) ?? row.employee
  const name = row.employee_name || record?.name || `#${row.recruiter_id}`
  return <EmployeeCell employee={{ id: row.recruiter_id, name, profile_image_url: pictureOf(record) }} />
}

const shiftTime = (row: ShiftAttestation) => (
  <>
    <div>{`In ${row.actual_start_local || NO_VALUE}`}</div>
    <Muted>{`Out ${row.actual_end_local || NO_VALUE}`}</Muted>
  </>
)

export const attestationColumns = (employees: EmployeesById): Column<ShiftAttestation>[] => [
  { label: 'Employee', cell: (row) => employeeCell(row, employees) },
  { label: 'Date', noWrap: true, cell: (row) => row.date || NO_VALUE },
  { label: 'Trigger', cell: (row) => <Chips chips={[{ label: row.trigger_label || row.trigger_type || NO_VALUE }]} /> },
  { label: 'Shift time', width: '9%', cell: shiftTime },
  {
    label: 'Breaks',
    cell: (row) => <StatusChip label={`${row.break_recorded_minutes ?? 0}m / ${row.break_expected_minutes ?? 0}m`} />,
  },
  { label: 'Response', cell: (row) => row.response_value?.replaceAll('_', ' ') || 'Pending' },
  { label: 'Comment', cell: (row) => <Muted>{row.comment || NO_VALUE}</Muted> },
  { label: 'Submitted', cell: (row) => formatDateTime(row.submitted_at) },
  {
    label: 'Status',
    cell: ({ status }) => status && <StatusChip label={humanizeCode(status)} color={attestationStatusColor(status)} />,
  },
  { label: 'Actions', isAction: true, cell: (row) => <ReviewButton row={row} /> },
]
