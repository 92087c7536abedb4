/*
 * Draws two lists out of one readiness answer: employees whose leave needs attention, as a grid of
 * tiles, and the records that block payroll, as a column of red boxes. Each list is made an array
 * with toList, cut to a fixed length and replaced by an empty text when nothing is left. Missing
 * names and departments get fallback words, so an incomplete row is still drawn.
 */
import { hours } from '@/analytics/shared/analyticsFormats'
import { type ChipText, FigureChips } from '@/analytics/shared/Chips'
import type { LeaveAttention, LeaveReadiness } from '@/analytics/shared/workforce'
import { toList } from '@/core/toList'
import { EmptyState } from '@/core/ui/EmptyState'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { leaveName } from '../shared/leaveTypes'
import { allLeaveHours } from './insightFigures'
import { labelCase } from './insightLooks'
import { ToneBox } from './ToneBox'

/**
 * Keyed by the raw reason code, before labelCase turns it into words. A code without an entry gets
 * the 'default' chip.
 */
const REASON_TONES: Record<string, StatusColor> = { finalization_blocker: 'error', pending_review: 'warning' }

/**
 * The frame turns red for the row's own `blocked` flag or for a finalization_blocker reason,
 * whichever is present. A row with just pending_review keeps the plain frame and shows one amber
 * chip.
 */
function AttentionTile({ row }: { row: LeaveAttention }) {
  const reasons = toList(row.attention_reasons)
  return (
    <ToneBox tone={row.blocked || reasons.includes('finalization_blocker') ? 'error' : 'default'}>
      <Row justify="between">
        <strong>{row.employee || 'Unknown employee'}</strong>
        <span>{hours(allLeaveHours(row))}</span>
      </Row>
      <Muted variant="caption">{row.department_name || 'Unassigned'}</Muted>
      <FigureChips items={reasons.map((code): ChipText => [labelCase(code), REASON_TONES[code] ?? 'default'])} />
    </ToneBox>
  )
}

export function EmployeeLeaveAttentionGrid({ readiness }: { readiness: LeaveReadiness }) {
  // The first ten in the order received: of 14 rows the last four are dropped without a notice, so
  // the order of the answer decides who is seen. The tiles hold no state, which is why their index
  // can serve as key.
  const rows = toList(readiness.employee_attention).slice(0, 10)
  return (
    <SectionCard
      title="Employee attention visual summary"
      description="Employees with pending, estimated, preview-only, or blocked leave that may need action."
    >
      {rows.length ? (
        <AutoGrid min={230} sx={{ gap: 1.5 }}>
          {rows.map((row, index) => (
            <AttentionTile key={index} row={row} />
          ))}
        </AutoGrid>
      ) : (
        <EmptyState>No employee attention items in this range.</EmptyState>
      )}
    </SectionCard>
  )
}

/**
 * Every box is red here, since being in `blockers` is enough. The reason chip is left out when
 * there is no code, and the warning's message gives way to a general sentence when it is missing
 * or empty.
 */
export function PayrollBlockers({ readiness }: { readiness: LeaveReadiness }) {
  const rows = toList(readiness.blockers).slice(0, 12)
  return (
    <SectionCard
      title="Payroll readiness blockers"
      description="Leave records that need payroll review before finalization."
    >
      {!rows.length && <EmptyState>No payroll readiness blockers in this range.</EmptyState>}
      {rows.map((row, index) => (
        <ToneBox key={index} tone="error">
          <Row justify="between">
            <strong>{row.employee_name || 'Unknown employee'}</strong>
            {row.reason_code && <StatusChip color="error" label={labelCase(row.reason_code)} />}
          </Row>
          <span>{row.warning?.message || 'Leave overlaps worked time or needs payroll review.'}</span>
          <Muted variant="caption">
            {row.department_name || 'Unassigned'} · {leaveName(row)} · {hours(row.computed_hours)}
          </Muted>
        </ToneBox>
      ))}
    </SectionCard>
  )
}
