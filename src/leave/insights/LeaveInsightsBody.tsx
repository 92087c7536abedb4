/*
 * Lays out the analytics view: metric cards, trend and ring, departments and employees, three
 * signal cards, then blockers beside fixed guidance. Each card takes the same readiness object and
 * picks its own part of it, so the sections share no other state and can be moved freely. The memo
 * compares that prop by reference: it saves work as long as the parent passes the very same object
 * between renders, and a copy made on the way would draw all the charts again with each key typed
 * in the filters.
 */
import Alert from '@mui/material/Alert'
import AlertTitle from '@mui/material/AlertTitle'
import Box from '@mui/material/Box'
import { memo } from 'react'
import type { LeaveReadiness } from '@/analytics/shared/workforce'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { EmployeeLeaveAttentionGrid, PayrollBlockers } from './AttentionLists'
import { DepartmentLeaveBars } from './DepartmentLeaveBars'
import { type LeaveMetric, LeaveMetricCards } from './LeaveMetricCards'
import { LeaveReadinessDonut, LeaveReadinessTrendChart } from './ReadinessCharts'
import { LeaveTypeDistribution, PressureSummary, ReadinessRisk } from './ReadinessSignals'

/**
 * Each entry gives label, summary field, tone and help text, in the order that LeaveMetric fixes.
 * The label doubles as React key, so it must stay unique, and the field's name sets the format:
 * paid_leave_hours is shown as hours, pending_leave_requests as a plain count.
 */
const METRICS: LeaveMetric[] = [
  ['Pending Leave', 'pending_leave_requests', 'warning', 'Needs manager review'],
  ['Approved Leave', 'approved_leave_requests', 'info', 'Approved in selected range'],
  ['Ready for payroll', 'payroll_ready_leave_requests', 'success', 'Confirmed for payroll input'],
  ['Estimated for review', 'preview_only_estimated_leave_requests', 'purple', 'Review signal, not finalized truth'],
  ['Paid Leave Hours', 'paid_leave_hours', 'success', 'Ready-for-payroll visibility depends on approval state'],
  ['Unpaid Leave Hours', 'unpaid_leave_hours', 'muted', 'Tracked separately from paid leave'],
  ['Leave Blockers', 'leave_blockers_count', 'danger', 'Needs attention before payroll close'],
  ['Cancelled Leave', 'cancelled_leave_count', 'muted', 'Excluded from active payroll readiness'],
]

/**
 * Fixed text that does not depend on the answer. `as const` keeps each severity a literal such as
 * 'warning'; without it the type would widen to string, which Alert's severity prop does not
 * accept. Titles are used as keys and must differ.
 */
const GUIDANCE = [
  ['success', 'Ready for payroll', 'Only ready-for-payroll leave is intended to flow into finalized payroll input.'],
  [
    'warning',
    'Estimated for review',
    'Estimated leave rows are review signals. Resolve them before payroll close when they affect pay.',
  ],
  [
    'error',
    'Blockers',
    'Worked-time overlaps and finalization blockers need operational cleanup before payroll can be finalized safely.',
  ],
  [
    'info',
    'Balances',
    'Balances, attachments, and saved accrual policies support HR operations. They do not change payroll formulas.',
  ],
] as const

/** Memoized: the filters above it change with every key, the answer does not. */
export const LeaveInsightsBody = memo(({ readiness }: { readiness: LeaveReadiness }) => (
  <>
    <LeaveMetricCards readiness={readiness} metrics={METRICS} min={240} />
    <Box sx={{ display: 'grid', gap: 2, gridTemplateColumns: { lg: '3fr 2fr' } }}>
      <LeaveReadinessTrendChart readiness={readiness} />
      <LeaveReadinessDonut readiness={readiness} />
    </Box>
    <AutoGrid min={420}>
      <DepartmentLeaveBars readiness={readiness} />
      <EmployeeLeaveAttentionGrid readiness={readiness} />
    </AutoGrid>
    <AutoGrid min={300}>
      <PressureSummary readiness={readiness} />
      <ReadinessRisk readiness={readiness} />
      <LeaveTypeDistribution readiness={readiness} />
    </AutoGrid>
    <AutoGrid min={420}>
      <PayrollBlockers readiness={readiness} />
      <SectionCard
        title="Operational guidance"
        description="How to read this dashboard without confusing it with finalized payroll output."
      >
        {GUIDANCE.map(([severity, title, text]) => (
          <Alert key={title} role="note" severity={severity} variant="outlined">
            <AlertTitle>{title}</AlertTitle>
            {text}
          </Alert>
        ))}
      </SectionCard>
    </AutoGrid>
  </>
))
