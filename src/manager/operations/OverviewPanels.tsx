import { StatGrid } from '@/core/ui/figures/StatCard'
import { MetricTile, OverviewPanel, ProgressMetrics, StackedShareBar } from './OverviewFigures'
import { type OverviewMetrics, type Period, toneOf } from './overviewMetrics'

interface Props {
  metrics: OverviewMetrics
}

export const WorkforcePanel = ({ metrics }: Props) => (
  <OverviewPanel
    title="Workforce Status / Attendance Health"
    description="Current staffing posture using today’s time and availability signals."
    tone={toneOf(metrics.coverageGaps + metrics.understaffed, 'warning')}
    span={7}
  >
    <StackedShareBar
      items={[
        { label: 'Clocked in', value: metrics.clockedIn, tone: 'primary' },
        { label: 'On break', value: metrics.onBreak, tone: 'warning' },
        { label: 'Missing/late', value: metrics.missing, tone: 'error' },
      ]}
    />
    <ProgressMetrics
      label="Coverage"
      total={metrics.coverageOk + metrics.coverageGaps}
      items={[
        { label: 'Coverage OK', value: metrics.coverageOk, tone: 'success' },
        { label: 'Availability gaps', value: metrics.coverageGaps, tone: 'warning' },
      ]}
    />
    <StatGrid>
      <MetricTile label="Departments" value={metrics.departments} hint="Active departments" tone="default" />
      <MetricTile label="Team members" value={metrics.employees} hint="Visible roster" tone="info" />
    </StatGrid>
  </OverviewPanel>
)

export const CompliancePanel = ({ metrics }: Props) => (
  <OverviewPanel
    title="Compliance / Anomaly Mix"
    description="Risk concentration across time and attendance signals."
    tone={toneOf(metrics.complianceTotal, 'error')}
    link={{ label: 'Review', view: 'time-tracking-fraud' }}
    span={5}
  >
    <ProgressMetrics
      label="Compliance signals"
      total={metrics.complianceTotal}
      items={[
        { label: 'Missed breaks', value: metrics.missedBreaks, tone: 'warning' },
        { label: 'Anomaly events', value: metrics.anomalies, tone: 'error' },
        { label: 'Late / missing / early leave', value: metrics.attendanceIssues, tone: 'warning' },
      ]}
    />
    <MetricTile
      label="Overtime risk"
      value={metrics.overtimeRisk}
      hint="Existing signals only; payroll remains source of truth"
      tone={toneOf(metrics.overtimeRisk, 'warning')}
    />
  </OverviewPanel>
)

export const PayrollPanel = ({ metrics, period }: Props & { period: Period }) => (
  <OverviewPanel
    title="Payroll Readiness Composition"
    description="Approval pressure before payroll close."
    tone={toneOf(metrics.unapproved, 'warning')}
    link={{ label: 'Open payroll', view: 'payroll' }}
  >
    <StackedShareBar
      items={[
        { label: 'Approved', value: metrics.approved, tone: 'success' },
        { label: 'Pending', value: metrics.unapproved, tone: 'warning' },
      ]}
    />
    <StatGrid>
      <MetricTile
        label="Hours in slice"
        value={metrics.hours}
        unit=" h"
        hint={period === 'week' ? 'Week range' : 'Today'}
        tone="info"
      />
      <MetricTile
        label="Pending leaves"
        value={metrics.pendingLeaves}
        hint="Manager review queue"
        tone={toneOf(metrics.pendingLeaves, 'warning')}
      />
    </StatGrid>
  </OverviewPanel>
)

export const BookingsPanel = ({ metrics }: Props) => (
  <OverviewPanel
    title="Service & Booking Activity"
    description="Calendar, availability, and booking operations summary."
    tone={toneOf(metrics.lowAvailability + metrics.pendingSwaps, 'warning', 'info')}
    link={{ label: 'Open schedule', view: 'team' }}
  >
    <StatGrid min={200}>
      <MetricTile label="Shifts today" value={metrics.scheduled} hint="Current status rows" tone="info" />
      <MetricTile label="Meetings/events" value={metrics.events} hint="Calendar events loaded" tone="default" />
      <MetricTile
        label="Low availability"
        value={metrics.lowAvailability}
        hint="Booking coverage signal"
        tone={toneOf(metrics.lowAvailability, 'warning')}
      />
      <MetricTile
        label="Swap requests"
        value={metrics.pendingSwaps}
        hint="Pending shift swaps"
        tone={toneOf(metrics.pendingSwaps, 'warning')}
      />
    </StatGrid>
  </OverviewPanel>
)

export const ProductsPanel = ({ metrics }: Props) => (
  <OverviewPanel
    title="Product Operations"
    description="Inventory and order signals grouped separately from workforce operations."
    tone={toneOf(metrics.productRisk, 'warning')}
    span={12}
  >
    <StackedShareBar
      items={[
        { label: 'Paid orders', value: metrics.paidOrders, tone: 'success' },
        { label: 'Pending orders', value: metrics.pendingOrders, tone: 'warning' },
        { label: 'Backorders', value: metrics.backorders, tone: 'error' },
      ]}
    />
    <StatGrid>
      <MetricTile label="Orders" value={metrics.orders} hint="Loaded order scope" tone="info" />
      <MetricTile
        label="Product risk"
        value={metrics.productRisk}
        hint="Inventory/shipping attention"
        tone={toneOf(metrics.productRisk, 'warning')}
      />
    </StatGrid>
  </OverviewPanel>
)
