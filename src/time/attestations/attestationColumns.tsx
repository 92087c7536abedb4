/*
 * Defines the columns of the attestation table and the review action in its last one. The column
 * factory closes over the employee map, which the employee cell needs for names and pictures; the
 * other cells read the row alone. A review first loads the stored attestation again and asks for
 * confirmation if its answer differs from the one shown, then marks it reviewed and invalidates
 * the time entry queries.
 */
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
import { listTimeAttestations, reviewTimeAttestation, type ShiftAttestation } from '../shared/attestations'
import { allTimeEntryQueries } from '../shared/timeEntriesApi'
import { attestationStatusColor } from '../shared/timeEntryChips'

/**
 * Uses || so that an empty string reads as "Pending" just like null. Underscores become spaces:
 * "not_taken" is shown as "not taken".
 */
const responseText = (row: ShiftAttestation) => row.response_value?.replaceAll('_', ' ') || 'Pending'

/** An answer that came since the list was loaded has not been seen. */
async function answeredMeanwhile(shown: ShiftAttestation) {
  const { recruiter_id, date } = shown
  // Asks for one employee on one day to keep the list short, then picks the row by its id.
  const { items } = await listTimeAttestations({ recruiter_id, start_date: date, end_date: date })
  const stored = items.find(({ id }) => id === shown.id)
  // Null means there is nothing to ask: the row is gone, still has no answer, or has the answer
  // already on screen. Only the response value is compared.
  if (!stored?.response_value || stored.response_value === shown.response_value) return null
  const answer = [responseText(stored), stored.comment].filter(Boolean).join('. ')
  return { title: 'This has been answered meanwhile', text: answer, confirmLabel: 'Mark reviewed' }
}

function ReviewButton({ row }: { row: ShiftAttestation }) {
  const review = useAction({
    mutationFn: () => reviewTimeAttestation(row.id),
    questionBefore: () => answeredMeanwhile(row),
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
  // The loaded employee map wins over the record that came with the row. The name goes the other
  // way round, the row's own first, and ends at the id, such as "#42", when no name is known.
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
    // A missing figure counts as 0, so a break never recorded against 30 expected minutes reads
    // "0m / 30m".
    cell: (row) => <StatusChip label={`${row.break_recorded_minutes ?? 0}m / ${row.break_expected_minutes ?? 0}m`} />,
  },
  { label: 'Response', cell: responseText },
  { label: 'Comment', cell: (row) => <Muted>{row.comment || NO_VALUE}</Muted> },
  { label: 'Submitted', cell: (row) => formatDateTime(row.submitted_at) },
  {
    label: 'Status',
    cell: ({ status }) => status && <StatusChip label={humanizeCode(status)} color={attestationStatusColor(status)} />,
  },
  { label: 'Actions', isAction: true, cell: (row) => <ReviewButton row={row} /> },
]
