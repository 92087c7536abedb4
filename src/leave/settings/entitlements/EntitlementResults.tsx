/*
 * Shows the outcome of an entitlement preview and of an apply. A preview becomes a notice, summary
 * cards, status chips and a table of its rows; an apply becomes one notice whose words depend on
 * whether the request was a replay. Cards take their totals from the summary, while the chips are
 * counted from the rows.
 */
import Alert from '@mui/material/Alert'
import { memo } from 'react'
import { toList } from '@/core/toList'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { formatLeaveHours } from '../../shared/leaveNumbers'
import type { LeaveEntitlementApplyResult, LeaveEntitlementPreview } from '../leaveEntitlementsApi'
import { accruesOverTime } from '../policies/entitlementPolicy'
import { PostingTable } from '../postings/PostingParts'
import { Caption, Note } from '../settingsParts'
import { entitlementColumns } from './entitlementColumns'
import { entitlementImpactCounts } from './entitlementImpact'

/**
 * Counting goes over the rows once per chip, and memo avoids repeating that while the preview
 * object is unchanged.
 */
export const EntitlementPreviewResult = memo(({ preview }: { preview: LeaveEntitlementPreview }) => {
  const { summary, policy, rows } = preview
  // Without a summary or its count, the notice and the card both read 0.
  const eligible = summary?.employees_postable ?? 0
  const hours = formatLeaveHours(summary?.total_proposed_ledger_delta_hours)
  // These groups can overlap, so the chips need not add up to the number of rows. A row with
  // impact type 'conflict_existing_manual_balance' and skip reason 'existing_balance' adds one to
  // both manual conflicts and already initialized.
  const counts = entitlementImpactCounts(preview)
  return (
    <>
      <Alert severity="success" variant="outlined">
        Preview complete. {eligible} employee(s) eligible for {hours}. No balances were changed.
      </Alert>
      <StatGrid>
        <StatCard label="Eligible employees" value={eligible} />
        <StatCard label="Skipped / blocked" value={summary?.employees_skipped ?? 0} />
        <StatCard label="Proposed ledger hours" value={hours} />
      </StatGrid>
      <Row>
        <StatusChip color="success" label={`Needs initialization: ${counts.needsInitialization}`} />
        <StatusChip label={`Already initialized: ${counts.alreadyInitialized}`} />
        <StatusChip color="warning" label={`Eligibility pending: ${counts.eligibilityPending}`} />
        <StatusChip
          color={counts.manualConflicts ? 'warning' : 'default'}
          label={`Manual conflicts: ${counts.manualConflicts}`}
        />
        <StatusChip label={`No action: ${counts.noAction}`} />
      </Row>
      {accruesOverTime(policy?.grant_method) && (
        <Note severity="warning">
          This policy accrues over time. Use Accrual preview / manual posting below to create accrual ledger entries.
        </Note>
      )}
      <PostingTable label="Balance impact" columns={entitlementColumns} rows={toList(rows)} />
    </>
  )
})

export function EntitlementApplyResult({ result }: { result: LeaveEntitlementApplyResult }) {
  // An absent or false flag counts as a fresh apply. Only then are posted hours and employees
  // shown, because a replay created no new entries to report.
  const { idempotent_replay: isReplay, summary } = result
  // The chip and the alert need separate values: a replay is 'primary' for the chip but 'info' for
  // the alert, which has no primary severity.
  const color = isReplay ? 'primary' : 'success'
  return (
    <Alert severity={isReplay ? 'info' : 'success'} variant="outlined" icon={false}>
      <Row sx={{ mb: 0.5 }}>
        <StatusChip color={color} label={isReplay ? 'Idempotent replay' : 'Ledger entries created'} />
        <span>
          {isReplay
            ? 'This apply was already completed. No duplicate ledger entries were created.'
            : `Applied ${formatLeaveHours(summary?.total_posted_hours)} for ${summary?.employees_posted ?? 0} employee(s).`}
        </span>
      </Row>
      <Caption>
        Payroll formulas were not changed. Review ledger history for employee-level balance audit details.
      </Caption>
    </Alert>
  )
}
