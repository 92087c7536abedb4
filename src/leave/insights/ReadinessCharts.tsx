/*
 * Shows the readiness mix twice: over time as stacked bars, and for the whole range as a ring with
 * a legend. MIX ties the two together, giving each state one label and colour, a field in the
 * trend rows and a field in the summary. The trend reads the former, the ring the latter, so a
 * state added to MIX appears in both.
 */
import Box from '@mui/material/Box'
import type { LeaveReadiness } from '@/analytics/shared/workforce'
import { toList } from '@/core/toList'
import { Chart } from '@/core/ui/charts/Chart'
import { EmptyState } from '@/core/ui/EmptyState'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { summaryFigure } from './insightFigures'
import { leaveInsightColors as colors } from './insightLooks'

const BUCKETS_SHOWN = 14

/** Each record is in one of these. Approved leave is either ready or estimated; a blocker is ready leave. */
const MIX = [
  ['Pending', 'pending', 'pending_leave_requests', colors.pending],
  ['Ready for payroll', 'payroll_ready', 'payroll_ready_leave_requests', colors.ready],
  ['Estimated for review', 'preview_only', 'preview_only_estimated_leave_requests', colors.estimated],
  ['Cancelled', 'cancelled', 'cancelled_leave_count', colors.cancelled],
] as const

export function LeaveReadinessTrendChart({ readiness }: { readiness: LeaveReadiness }) {
  // Counts from the end, so of 20 buckets the 7th to the 20th remain. This shows the latest ones
  // as long as the trend runs from old to new.
  const rows = toList(readiness.trend).slice(-BUCKETS_SHOWN)
  return (
    <SectionCard title="Leave readiness trend" description="Volume and readiness mix by selected day, week, or month.">
      <Chart
        kind="bar"
        stacked
        height={230}
        label="Leave readiness trend"
        categoryLabel="Period"
        emptyText="No leave readiness trend data in this range."
        format={(count) => `${count} leave records`}
        categories={rows.map(({ bucket }) => bucket)}
        series={MIX.map(([label, field, _, color]) => ({
          label,
          color,
          values: rows.map((row) => row[field] ?? 0),
        }))}
      />
    </SectionCard>
  )
}

interface Slice {
  label: string
  value: number
  color: string
}

/**
 * Serves for the whole ring and, given just the slices before one, for the point where that one
 * starts.
 */
const totalOf = (slices: Slice[]) => slices.reduce((total, { value }) => total + value, 0)

/**
 * For slices of 5, 3 and 2 the total is 10. The second circle has the dashes "3 7" and an offset
 * of -5, so it is drawn for three tenths, starting halfway round where the first ends. The
 * rotation moves the start from three o'clock to twelve. The total must be above zero, which the
 * caller ensures by passing at least one positive slice.
 */
function Ring({ slices }: { slices: Slice[] }) {
  const total = totalOf(slices)
  return (
    <svg role="img" aria-label="Readiness breakdown chart" width={132} height={132} viewBox="-66 -66 132 132">
      {/* With the total as the circle's length, an arc is as long as its value. */}
      {slices.map(({ label, value, color }, index) => (
        <circle
          key={label}
          r={48}
          fill="none"
          stroke={color}
          strokeWidth={18}
          pathLength={total}
          strokeDasharray={`${value} ${total - value}`}
          strokeDashoffset={-totalOf(slices.slice(0, index))}
          transform="rotate(-90)"
        />
      ))}
      <g fill="currentColor" textAnchor="middle">
        <text y={3} fontSize={22} fontWeight={700}>
          {total}
        </text>
        <text y={19} fontSize={11}>
          records
        </text>
      </g>
    </svg>
  )
}

export function LeaveReadinessDonut({ readiness }: { readiness: LeaveReadiness }) {
  // States at zero are dropped before both ring and legend are drawn, so the two list the same
  // slices. When none is left, the empty text takes the ring's place. Adding up the values is
  // sound because MIX puts each record in one state.
  const slices = MIX.map(([label, _, field, color]) => ({
    label,
    color,
    value: summaryFigure(readiness, field),
  })).filter(({ value }) => value > 0)
  return (
    <SectionCard title="Readiness breakdown" description="Current readiness mix for the selected team and date range.">
      {slices.length ? (
        <Row sx={{ gap: 3, justifyContent: 'center', py: { lg: 4 } }}>
          <Ring slices={slices} />
          <Box component="ul" sx={{ flex: '1 1 160px', display: 'grid', gap: 1, m: 0, p: 0, typography: 'body2' }}>
            {slices.map(({ label, value, color }) => (
              <Row key={label} component="li">
                <Box sx={{ width: 10, height: 10, borderRadius: '50%', bgcolor: color }} />
                <Box sx={{ flex: 1 }}>{label}</Box>
                <strong>{value}</strong>
              </Row>
            ))}
          </Box>
        </Row>
      ) : (
        <EmptyState>No readiness mix to chart in this range.</EmptyState>
      )}
    </SectionCard>
  )
}
