/*
 * Defines the columns of the balance impact table for the rows of an entitlement preview. Plain
 * hour figures come from the shared hoursColumn, and cells with a second line are built here. The
 * last column joins the status worked out in entitlementImpact with the impact type and reason
 * sent for the row.
 */
import Box from '@mui/material/Box'
import { NO_VALUE } from '@/core/format'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/DataTable'
import { formatLeaveHours } from '../../shared/leaveNumbers'
import type { LeaveEntitlementPreviewRow } from '../leaveEntitlementsApi'
import { hoursColumn, periodOf, rowEmployee, skipReasonLabel } from '../postings/postingRows'
import { Caption } from '../settingsParts'
import { entitlementImpactStatus, impactColor, impactLabel } from './entitlementImpact'

/** The back end's impact and reason are shown wherever they add something to the status. */
function Impact({ row }: { row: LeaveEntitlementPreviewRow }) {
  // What remains after detail is taken out is the label and color, exactly what the first chip
  // needs.
  const { detail, ...status } = entitlementImpactStatus(row)
  // An unskipped 'top_up' row with 8 proposed hours shows 'Needs initialization' and a second
  // chip, 'Top up'. A 'skip_existing_balance' row has the same label from both sources and gets
  // one chip.
  const impact = impactLabel(row.impact_type)
  // An eligible row's message is already used as its detail, so the comparison below keeps it from
  // appearing twice.
  const reason = row.skipped ? `Reason: ${skipReasonLabel(row.skip_reason)}` : row.message
  return (
    // On a phone's card it stands alone in the last line, and takes its width.
    <Box sx={{ minWidth: { xs: 230, sm: 0 } }}>
      <Row sx={{ gap: 0.5, mb: 0.5 }}>
        <StatusChip {...status} />
        {impact !== status.label && <StatusChip label={impact} color={impactColor(row)} />}
      </Row>
      <Caption>{detail}</Caption>
      {reason && reason !== detail && <Caption>{reason}</Caption>}
    </Box>
  )
}

export const entitlementColumns: Column<LeaveEntitlementPreviewRow>[] = [
  { label: 'Employee', cell: (row) => <strong>{rowEmployee(row)}</strong> },
  { label: 'Hire date', noWrap: true, cell: (row) => row.hire_date || NO_VALUE },
  {
    label: 'Eligibility',
    noWrap: true,
    cell: (row) => (
      <div>
        {row.eligible_now ? 'Eligible' : 'Not eligible'}
        <Caption>{row.eligibility_date || 'No waiting period'}</Caption>
      </div>
    ),
  },
  { label: 'Period', cell: periodOf },
  hoursColumn('Current', 'current_balance_hours'),
  {
    label: 'Period allowance',
    numeric: true,
    // The default turns undefined into null, so one test covers both. A period allowance of 0 is
    // still shown, which a plain truth test would hide.
    cell: ({ allowance_hours, grant_period_allowance_hours: ofPeriod = null }) => (
      <div>
        {formatLeaveHours(allowance_hours)}
        {ofPeriod !== null && <Caption>Period: {formatLeaveHours(ofPeriod)}</Caption>}
      </div>
    ),
  },
  hoursColumn('Proposed', 'proposed_ledger_delta_hours'),
  hoursColumn('Projected', 'projected_balance_hours'),
  { label: 'Impact', cell: (row) => <Impact row={row} /> },
]
