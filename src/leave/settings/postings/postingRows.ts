// Labels and columns that the tables of both postings share.
import { NO_VALUE } from '@/core/format'
import type { Column } from '@/core/ui/table/DataTable'
import { formatLeaveHours } from '../../shared/leaveNumbers'
import { labelledBy } from '../settingsFormats'
import type { PostingRow } from './postings'

/**
 * A code outside this table still gets a readable label: "some_new_reason" becomes "some new
 * reason". Null, undefined and an empty code read "Not skipped".
 */
export const skipReasonLabel = labelledBy(
  {
    accrual_disabled: 'Accrual disabled',
    accrual_frequency_none: 'Frequency is none',
    accrual_rate_zero: 'Accrual rate is zero',
    cap_already_reached: 'Cap already reached',
    entitlement_disabled: 'Paid entitlement is off',
    blocked_by_waiting_period: 'Waiting period active',
    allowance_zero: 'No allowance configured',
    existing_balance: 'Already initialized',
    no_current_period_entitlement: 'No current-period entitlement',
    not_selected: 'Excluded by current apply mode',
  },
  'Not skipped',
)

/**
 * An empty name falls back just as a missing one does, so employee 7 reads "Employee #7".
 */
export const rowEmployee = ({ employee_name, recruiter_id }: PostingRow) => employee_name || `Employee #${recruiter_id}`

/**
 * Each end falls back by itself, so an open period still shows the date it has.
 */
export const periodOf = ({ period_start, period_end }: { period_start?: string | null; period_end?: string | null }) =>
  `${period_start || NO_VALUE} to ${period_end || NO_VALUE}`

/**
 * `field` may be any key of the row, so the compiler does not check that it holds hours.
 */
export const hoursColumn = <Row>(label: string, field: keyof Row): Column<Row> => ({
  label,
  numeric: true,
  cell: (row) => formatLeaveHours(row[field]),
})
