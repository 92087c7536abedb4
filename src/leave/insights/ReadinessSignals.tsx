// Three views of where the pressure on managers lies.
import { hours } from '@/analytics/shared/analyticsFormats'
import type { LeaveReadiness } from '@/analytics/shared/workforce'
import { EmptyState } from '@/core/ui/EmptyState'
import { type Bar, BarList } from '@/core/ui/figures/BarList'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { ifAny, StatusChip } from '@/core/ui/StatusChip'
import { employeesWithReason, leaveTypeDistribution, riskBase, summaryFigure } from './insightFigures'
import { labelCase } from './insightLooks'
import { ToneBox } from './ToneBox'

interface Props {
  readiness: LeaveReadiness
}

/**
 * Three figures are summary fields; the one for manager confirmation is looked up by its reason
 * code, through employeesWithReason. The tone given here is the colour for a row that has
 * something to show, and PressureSummary weighs it against the value.
 */
const pressuresOf = (readiness: LeaveReadiness): Bar[] => [
  {
    label: 'Pending manager review',
    value: summaryFigure(readiness, 'pending_leave_requests'),
    hint: 'Requests that still need an approve/reject decision.',
    tone: 'warning',
  },
  {
    label: 'Estimated for review',
    value: summaryFigure(readiness, 'preview_only_estimated_leave_requests'),
    hint: 'Records visible for review, not finalized payroll truth.',
    tone: 'primary',
  },
  {
    label: 'Awaiting manager confirmation',
    value: employeesWithReason(readiness, 'manager_confirmation_needed'),
    hint: 'Approved leave that still needs payroll-ready hour confirmation.',
    tone: 'info',
  },
  {
    label: 'Finalization blockers',
    value: summaryFigure(readiness, 'leave_blockers_count'),
    hint: 'Worked-time overlap or other blockers before payroll close.',
    tone: 'error',
  },
]

/**
 * Blockers and pending requests use the same summary fields as in pressuresOf, so the two cards
 * agree on them. The two estimated bars each ask for a reason code of their own, 'estimated_hours'
 * and 'preview_only', and so can differ from the summary's count of estimated requests.
 */
const risksOf = (readiness: LeaveReadiness): Bar[] => [
  {
    label: 'Payroll blocker risk',
    value: summaryFigure(readiness, 'leave_blockers_count'),
    hint: 'Resolve these before finalizing payroll for the selected range.',
    tone: 'error',
  },
  {
    label: 'Pending decision load',
    value: summaryFigure(readiness, 'pending_leave_requests'),
    hint: 'Manager action is still required.',
    tone: 'warning',
  },
  {
    label: 'Estimated hour review',
    value: employeesWithReason(readiness, 'estimated_hours'),
    hint: 'Estimated records should be confirmed before payroll close when they affect pay.',
    tone: 'primary',
  },
  {
    label: 'Estimated review',
    value: employeesWithReason(readiness, 'preview_only'),
    hint: 'Estimated rows are attention signals, not finalized inputs.',
    tone: 'info',
  },
]

/**
 * The chip takes its colour from any row's tone, but the frame reacts to 'error' rows alone.
 * ToneBox would also draw an amber frame for 'warning', so the pending row hands it 'default'
 * whatever its count, and the blockers stand out. The rows are a fixed list in a fixed order, so
 * their index is a stable key.
 */
export const PressureSummary = ({ readiness }: Props) => (
  <SectionCard
    title="Readiness pressure summary"
    description="Aggregate signals that show where manager review pressure is concentrated."
  >
    {pressuresOf(readiness).map(({ label, value, hint, tone = 'default' }, index) => (
      <ToneBox key={index} tone={tone === 'error' ? ifAny(value, tone) : 'default'}>
        <Row justify="between">
          <strong>{label}</strong>
          <StatusChip label={String(value)} color={ifAny(value, tone)} />
        </Row>
        <Muted variant="caption">{hint}</Muted>
      </ToneBox>
    ))}
  </SectionCard>
)

/**
 * All four bars are measured against riskBase and not against the longest among them, so a bar's
 * length can be compared with that common base. Zero values stay in the list, which is why this
 * card needs no empty text.
 */
export const ReadinessRisk = ({ readiness }: Props) => (
  <SectionCard title="Balance and readiness risk" description="Where review pressure is concentrated in this range.">
    <BarList label="Readiness risks" bars={risksOf(readiness)} max={riskBase(readiness)} />
  </SectionCard>
)

/**
 * Bars are measured by the number of items, and the hours appear just in the hint: a type with 3
 * items reads "3 item(s)" however many hours they hold. No `max` is passed, unlike in
 * ReadinessRisk, so the scale is left to BarList. Types come from the data, so there may be none,
 * and then the empty text is shown.
 */
export function LeaveTypeDistribution({ readiness }: Props) {
  const bars = leaveTypeDistribution(readiness).map(
    (row): Bar => ({
      label: labelCase(row.type),
      value: row.count,
      text: `${row.count} item(s)`,
      hint: `${hours(row.hours)} represented in attention/blocker rows`,
      tone: 'info',
    }),
  )
  return (
    <SectionCard title="Leave type distribution" description="Leave types represented in attention and blocker rows.">
      {bars.length ? (
        <BarList label="Leave types" bars={bars} />
      ) : (
        <EmptyState>No leave type attention concentration in this range.</EmptyState>
      )}
    </SectionCard>
  )
}
