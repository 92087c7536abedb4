/*
 * Compares departments by their leave hours, one bar for each, with chips for pending, ready and
 * blocked counts below it. DepartmentLeaveBars picks the rows and works out one common scale,
 * which it hands to each LeaveSegmentBar; the bar's width then stands for the department's total
 * and its segments for the paid and unpaid parts.
 */
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { hours } from '@/analytics/shared/analyticsFormats'
import { FigureChips } from '@/analytics/shared/Chips'
import type { LeaveCounts, LeaveReadiness } from '@/analytics/shared/workforce'
import { toList } from '@/core/toList'
import { EmptyState } from '@/core/ui/EmptyState'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { ifAny } from '@/core/ui/StatusChip'
import { allLeaveHours } from './insightFigures'
import { leaveInsightColors } from './insightLooks'

/** Paid and unpaid hours side by side; the smallest share still shows. */
function LeaveSegmentBar({ row, scale }: { row: LeaveCounts; scale: number }) {
  const total = allLeaveHours(row)
  // With a scale of 40, a total of 10 gives 25%, while a total of 2 would give 5% and is raised to
  // 8%. A total of zero leaves a 2% stub of plain background.
  const size = total > 0 ? { width: `${Math.max((total / scale) * 100, 8)}%`, minWidth: 80 } : { width: '2%' }
  const segments = [
    { label: 'Paid', value: row.paid_leave_hours ?? 0, color: leaveInsightColors.ready },
    { label: 'Unpaid', value: row.unpaid_leave_hours ?? 0, color: leaveInsightColors.unpaid },
  ]
  // Names both kinds even at zero hours, because an element with the role img is read out by its
  // label and not by its segments.
  const caption = segments.map(({ label, value }) => `${label} ${hours(value)}`).join(', ')
  return (
    <Box
      role="img"
      aria-label={caption}
      title={caption}
      style={size}
      sx={{ display: 'flex', height: 14, borderRadius: 4, overflow: 'hidden', bgcolor: 'action.selected' }}
    >
      {segments.map(
        ({ label, value, color }) =>
          value > 0 && <div key={label} style={{ flex: value / total, minWidth: '2%', background: color }} />,
      )}
    </Box>
  )
}

export function DepartmentLeaveBars({ readiness }: { readiness: LeaveReadiness }) {
  const rows = toList(readiness.department_breakdown).slice(0, 10)
  // The largest total among the rows shown, so a department cut off above has no effect. The 1
  // keeps the divisor above zero when all totals are zero, and gives Math.max a value when there
  // are no rows.
  const scale = Math.max(1, ...rows.map(allLeaveHours))
  return (
    <SectionCard
      title="Department leave breakdown"
      description="Paid and unpaid leave hours with payroll-readiness signals by department."
    >
      {!rows.length && <EmptyState>No department leave data in this range.</EmptyState>}
      {rows.map((row, index) => (
        <Stack key={row.department_id ?? `row-${index}`} spacing={0.75}>
          <Row justify="between" sx={{ typography: 'subtitle2' }}>
            <span>{row.department_name || 'Unassigned'}</span>
            <span>{hours(allLeaveHours(row))}</span>
          </Row>
          <LeaveSegmentBar row={row} scale={scale} />
          <FigureChips
            items={[
              [`Pending ${row.pending ?? 0}`, ifAny(row.pending, 'warning')],
              [`Ready ${row.payroll_ready ?? 0}`, 'success'],
              [`Blocked ${row.blocked ?? 0}`, ifAny(row.blocked, 'error')],
            ]}
          />
        </Stack>
      ))}
    </SectionCard>
  )
}
