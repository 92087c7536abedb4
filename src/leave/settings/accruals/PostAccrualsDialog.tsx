/*
 * Asks for confirmation before accruals are posted, showing the month, the employees, the hours,
 * the skipped rows and the posting key. The key is built with the same two functions as in the
 * posting step, so the key shown is the key sent as long as both get the same filters and preview.
 * Props other than these two go on to FormDialog unchanged.
 */
import { formatDate } from '@/core/dates/formatDate'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { Muted } from '@/core/ui/Muted'
import type { LeaveAccrualPreview } from '../../common/leaveAccrualsApi'
import { formatLeaveHours } from '../../shared/leaveNumbers'
import { type AccrualFilters, accrualPostingKey } from '../postings/postingFilters'
import type { Confirmation } from '../postings/usePreviewedPosting'
import { Note } from '../settingsParts'
import { postableAccrualRows } from './accrualSteps'

interface Props extends Confirmation {
  preview: LeaveAccrualPreview
  filters: AccrualFilters
}

/**
 * Takes the first date that is filled in, and an empty string counts as not filled in. A period
 * from 15 March to 14 April is therefore shown as March.
 */
const monthOf = ({ period_start, period_end, as_of_date }: AccrualFilters) =>
  formatDate(period_start || period_end || as_of_date, null, { month: 'long', year: 'numeric' })

/**
 * The number of employees is counted here from the postable rows, while the hours and the skipped
 * rows are read from the summary. A row with 0 proposed hours is not counted as affected, even if
 * it is not marked as skipped.
 */
export const PostAccrualsDialog = ({ preview, filters, ...dialog }: Props) => (
  <FormDialog {...dialog} title="Post accruals now?" submitLabel="Confirm and post" busyLabel="Posting...">
    <Note severity="warning">
      This will create real leave balance ledger entries. It does not change payroll formulas and does not schedule
      future automation.
    </Note>
    <Note>
      The posting key is built from the selected leave type, employee/department filters, period dates, and who is due.
      Reusing the same key for the same period replays the previous posting instead of creating duplicates.
    </Note>
    <div>
      <div>
        Month: <strong>{monthOf(filters)}</strong>
      </div>
      <div>
        Employees affected: <strong>{postableAccrualRows(preview).length}</strong>
      </div>
      <div>
        Total hours to post: <strong>{formatLeaveHours(preview.summary?.total_proposed_accrual_hours)}</strong>
      </div>
      <div>
        Skipped rows: <strong>{preview.summary?.employees_skipped ?? 0}</strong>
      </div>
    </div>
    <Muted variant="caption" sx={{ overflowWrap: 'anywhere' }}>
      Posting key: {accrualPostingKey(filters, postableAccrualRows(preview))}
    </Muted>
  </FormDialog>
)
