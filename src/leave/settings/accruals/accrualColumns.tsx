// The columns of the three tables of employees: a dry run, a posting's answer, and a saved run.
import { NO_VALUE } from '@/core/format'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/DataTable'
import type { PostedAccrualRow, ProposedAccrualRow } from '../../common/leaveAccrualsApi'
import { formatLeaveHours, numberOrNull } from '../../shared/leaveNumbers'
import { hoursColumn, rowEmployee, skipReasonLabel } from '../postings/postingRows'
import type { PostingRow } from '../postings/postings'

/**
 * Typed by the general PostingRow, so that one column serves proposed and posted rows alike.
 */
const employeeColumn: Column<PostingRow> = { label: 'Employee', cell: rowEmployee }

/**
 * The label is what a row says when it was not skipped; a skipped row shows its reason instead.
 */
const statusColumn = (label: string): Column<PostingRow> => ({
  label: 'Status',
  cell: ({ skipped, skip_reason }) =>
    skipped ? (
      <StatusChip color="warning" label={skipReasonLabel(skip_reason)} />
    ) : (
      <StatusChip color="success" label={label} />
    ),
})

/**
 * An applied cap comes first and tells the hours it cut off. Otherwise the limit itself is shown,
 * and the comparison with null, rather than a test for truth, lets a numeric limit of 0 count as a
 * cap.
 */
function proposedCap({ max_balance_applied, capped_amount, max_balance_hours }: ProposedAccrualRow) {
  if (max_balance_applied) return `Applied (${formatLeaveHours(capped_amount)} capped)`
  return numberOrNull(max_balance_hours) === null ? 'No cap' : formatLeaveHours(max_balance_hours)
}

export const dryRunColumns: Column<ProposedAccrualRow>[] = [
  employeeColumn,
  hoursColumn('Current', 'current_balance_hours'),
  hoursColumn('Proposed', 'proposed_accrual_hours'),
  hoursColumn('Projected', 'projected_balance_hours'),
  { label: 'Cap', cell: proposedCap },
  statusColumn('Would accrue'),
]

const postedHoursColumns: Column<PostedAccrualRow>[] = [
  employeeColumn,
  hoursColumn('Posted', 'posted_accrual_hours'),
  hoursColumn('Projected', 'projected_balance_hours'),
]

/**
 * The answer to a posting names its entry created_ledger_entry_id, while a saved run uses
 * ledger_entry_id, so the two tables share the hours but not the ledger column.
 */
export const postingColumns: Column<PostedAccrualRow>[] = [
  ...postedHoursColumns,
  { label: 'Ledger entry', cell: (row) => row.created_ledger_entry_id ?? NO_VALUE },
  statusColumn('Posted'),
]

export const runRowColumns: Column<PostedAccrualRow>[] = [
  ...postedHoursColumns,
  {
    label: 'Cap',
    // No cap means here that no cap was applied to the row. Unlike proposedCap, this cell does not
    // look at max_balance_hours.
    cell: (row) => (row.max_balance_applied ? `${formatLeaveHours(row.capped_amount)} capped` : 'No cap'),
  },
  { label: 'Ledger', cell: (row) => row.ledger_entry_id ?? NO_VALUE },
  statusColumn('Posted'),
]
