/*
 * Shows one accrual run in a drawer: its facts, its totals and its rows per employee. The run
 * passed in from the list fills the facts and chips at first, while a query by its id fetches the
 * detailed run, which takes its place on arrival. Only the table depends on that query alone, and
 * so it is the one part wrapped in Loaded.
 */
import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { NO_VALUE } from '@/core/format'
import { toList } from '@/core/toList'
import { DetailDrawer } from '@/core/ui/dialogs/DetailDrawer'
import { Fact, Facts } from '@/core/ui/Facts'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { type LeaveAccrualRun, leaveAccrualRunQuery } from '../../common/leaveAccrualsApi'
import { formatLeaveHours } from '../../shared/leaveNumbers'
import { leaveTypeLabel } from '../../shared/leaveTypes'
import { PostingTable } from '../postings/PostingParts'
import { periodOf } from '../postings/postingRows'
import { formatRunTime } from '../settingsFormats'
import { runRowColumns } from './accrualColumns'
import { accrualRunChip, triggerTypeLabel } from './accrualRunLabels'

/** What the list knows of the run is shown at once, and stays when its rows fail to load. */
export function LeaveAccrualRunDrawer({ listed, onClose }: { listed: LeaveAccrualRun; onClose: () => void }) {
  // The id is all that the query takes, so a run has to have one before this drawer is opened for
  // it.
  const details = useQuery(leaveAccrualRunQuery(listed.id))
  // One run or the other is taken as a whole, with no merging of fields. Once the details are in,
  // a field that they lack shows as missing even if the listed run had it.
  const run = details.data ?? listed
  // The summary may be absent. The two row counts then fall back to 0, while the hours hand the
  // missing value to formatLeaveHours.
  const { summary } = run
  // The alert on top tells why the run itself went wrong; a failure to fetch its rows is told by
  // Loaded further down, so the two can appear together.
  return (
    <DetailDrawer
      width={720}
      title="Accrual run details"
      subtitle="Row-level balance posting results. Payroll formulas are not affected."
      onClose={onClose}
    >
      {run.error_message && <Alert severity="error">{run.error_message}</Alert>}
      <Facts>
        <Fact label="Leave type">{leaveTypeLabel(run.leave_type)}</Fact>
        <Fact label="Status">
          <StatusChip {...accrualRunChip(run)} />
        </Fact>
        <Fact label="Period">{periodOf(run)}</Fact>
        <Fact label="Trigger">{triggerTypeLabel(run.trigger_type)}</Fact>
        <Fact label="Idempotency key">{run.idempotency_key || NO_VALUE}</Fact>
        <Fact label="Started">{formatRunTime(run.started_at)}</Fact>
        <Fact label="Completed">{formatRunTime(run.completed_at)}</Fact>
      </Facts>
      <Row>
        <StatusChip label={`Posted: ${formatLeaveHours(summary?.total_posted_accrual_hours)}`} />
        <StatusChip label={`Capped: ${formatLeaveHours(summary?.total_capped_hours)}`} />
        <StatusChip color="success" label={`Rows posted: ${summary?.employees_posted ?? 0}`} />
        <StatusChip color="warning" label={`Skipped: ${summary?.employees_skipped ?? 0}`} />
      </Row>
      <Loaded query={details} what="the run's rows" failureText="Unable to load accrual run details.">
        {({ rows }) => (
          <PostingTable
            label="Rows of the run"
            columns={runRowColumns}
            rows={toList(rows)}
            emptyText="No row-level results were recorded for this run."
          />
        )}
      </Loaded>
    </DetailDrawer>
  )
}
