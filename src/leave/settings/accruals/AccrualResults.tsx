/*
 * Shows the outcome of an accrual run, either a dry run that changed nothing or a real posting.
 * Both parts only draw the answer they are given, with a message above a table of rows. They are
 * memoized, so they are drawn again only when given another answer.
 */
import Alert from '@mui/material/Alert'
import { memo } from 'react'
import { toList } from '@/core/toList'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import type { LeaveAccrualPostResult, LeaveAccrualPreview } from '../../common/leaveAccrualsApi'
import { formatLeaveHours } from '../../shared/leaveNumbers'
import { PostingTable } from '../postings/PostingParts'
import { dryRunColumns, postingColumns } from './accrualColumns'

export const AccrualDryRun = memo(({ preview: { summary, rows } }: { preview: LeaveAccrualPreview }) => {
  // Used in both the message and the chip, so the two agree. Counts missing from the summary read
  // as 0.
  const receiving = summary?.employees_receiving_accrual ?? 0
  return (
    <>
      <Alert severity="success" variant="outlined">
        Dry run complete. {receiving} employee(s) would receive{' '}
        {formatLeaveHours(summary?.total_proposed_accrual_hours)}. No balances were changed.
      </Alert>
      <Row>
        <StatusChip label={`Considered: ${summary?.employees_considered ?? 0}`} />
        <StatusChip color="success" label={`Receiving: ${receiving}`} />
        <StatusChip color="warning" label={`Skipped: ${summary?.employees_skipped ?? 0}`} />
        <StatusChip label={`Capped: ${formatLeaveHours(summary?.total_capped_hours)}`} />
      </Row>
      <PostingTable label="Accrual dry run" columns={dryRunColumns} rows={toList(rows)} />
    </>
  )
})

export const AccrualPostResult = memo(({ result }: { result: LeaveAccrualPostResult }) => {
  // A replay means that the same posting key was used before. It gets an information tone and its
  // own sentence instead of the posted totals, so nobody takes it for a second posting.
  const { idempotent_replay: isReplay, summary } = result
  // Made a list first, because its length decides whether the table is drawn. The dry run draws
  // its table even without rows.
  const rows = toList(result.rows)
  const hours = formatLeaveHours(summary?.total_posted_accrual_hours)
  return (
    <>
      <Alert severity={isReplay ? 'info' : 'success'} variant="outlined">
        {isReplay
          ? 'This period/filter combination was already posted with the same posting key. Showing the existing ledger entries; no duplicate posting was created.'
          : `Posted ${hours} across ${summary?.employees_posted ?? 0} employee(s). Payroll formulas were not changed.`}
      </Alert>
      {rows.length > 0 && <PostingTable label="Posted accruals" columns={postingColumns} rows={rows} />}
    </>
  )
})
