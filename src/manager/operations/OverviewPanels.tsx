/*
 * Describes the overview's metric panels as data and draws them all in one way. panelsOf fills
 * titles, tones and figures from the metrics; OverviewPanels then places the share bar, the
 * progress bars and the tiles inside each frame, in that order, leaving out the parts a panel does
 * not have. To change what a panel shows, edit its entry; to change how all of them are built,
 * edit the drawing.
 */
import type { ComponentProps } from 'react'
import { StatGrid } from '@/core/ui/figures/StatCard'
import { type Figure, MetricTile, OverviewPanel, ProgressMetrics, StackedShareBar } from './OverviewFigures'
import { type OverviewMetrics, toneOf } from './overviewMetrics'

interface Panel extends Omit<ComponentProps<typeof OverviewPanel>, 'children'> {
  /**
   * Also the React key, so two panels must not share a title.
   */
  title: string
  shares?: Figure[]
  /**
   * The total may hold more than the bars show. In the compliance panel overtime risk counts
   * towards it but appears as a tile: with 1 missed break, 2 anomalies, 1 late employee and 1
   * overtime risk, the bars read 1, 2 and 1 out of 5.
   */
  progress?: ComponentProps<typeof ProgressMetrics>
  tiles: ComponentProps<typeof MetricTile>[]
}

/**
 * The spans fill whole rows of twelve columns: 7 and 5, then 6 and 6 by default, then 12. Where a
 * tone rests on a sum, one unknown part turns it neutral instead of green. The period reaches just
 * the coverage bars and the tone of the first panel; the other figures, low availability included,
 * do not change with it.
 */
const panelsOf = (metrics: OverviewMetrics): Panel[] => [
  {
    title: 'Workforce Status / Attendance Health',
    description: 'Current staffing posture using today’s time and availability signals.',
    tone: toneOf(metrics.coverageGaps + metrics.understaffed, 'warning'),
    span: 7,
    shares: [
      { label: 'Clocked in', value: metrics.clockedIn, tone: 'primary' },
      { label: 'On break', value: metrics.onBreak, tone: 'warning' },
      { label: 'Missing/late', value: metrics.missing, tone: 'error' },
    ],
    progress: {
      label: 'Coverage',
      total: metrics.coverageOk + metrics.coverageGaps,
      items: [
        { label: 'Coverage OK', value: metrics.coverageOk, tone: 'success' },
        { label: 'Availability gaps', value: metrics.coverageGaps, tone: 'warning' },
      ],
    },
    tiles: [
      { label: 'Departments', value: metrics.departments, hint: 'Active departments', tone: 'default' },
      { label: 'Team members', value: metrics.employees, hint: 'Visible roster', tone: 'info' },
    ],
  },
  {
    title: 'Compliance / Anomaly Mix',
    description: 'Risk concentration across time and attendance signals.',
    tone: toneOf(metrics.complianceTotal, 'error'),
    link: { label: 'Review', view: 'time-tracking-fraud' },
    span: 5,
    progress: {
      label: 'Compliance signals',
      total: metrics.complianceTotal,
      items: [
        { label: 'Missed breaks', value: metrics.missedBreaks, tone: 'warning' },
        { label: 'Anomaly events', value: metrics.anomalies, tone: 'error' },
        { label: 'Late / missing / early leave', value: metrics.attendanceIssues, tone: 'warning' },
      ],
    },
    tiles: [
      {
        label: 'Overtime risk',
        value: metrics.overtimeRisk,
        hint: 'Existing signals only; payroll remains source of truth',
        tone: 'warning',
      },
    ],
  },
  {
    title: 'Payroll Readiness Composition',
    description: 'Approval pressure before payroll close.',
    tone: toneOf(metrics.unapproved, 'warning'),
    link: { label: 'Open payroll', view: 'payroll' },
    shares: [
      { label: 'Approved', value: metrics.approved, tone: 'success' },
      { label: 'Pending', value: metrics.unapproved, tone: 'warning' },
    ],
    tiles: [
      {
        label: 'Hours in slice',
        value: metrics.hours,
        unit: ' h',
        hint: 'Week range',
        tone: 'info',
      },
      { label: 'Pending leaves', value: metrics.pendingLeaves, hint: 'Manager review queue', tone: 'warning' },
    ],
  },
  {
    title: 'Service & Booking Activity',
    description: 'Calendar, availability, and booking operations summary.',
    tone: toneOf(metrics.lowAvailability + metrics.pendingSwaps, 'warning', 'info'),
    link: { label: 'Open schedule', view: 'team' },
    tiles: [
      { label: 'Shifts today', value: metrics.scheduled, hint: 'Current status rows', tone: 'info' },
      { label: 'Meetings/events', value: metrics.events, hint: 'Calendar events loaded', tone: 'default' },
      { label: 'Low availability', value: metrics.lowAvailability, hint: 'Booking coverage signal', tone: 'warning' },
      { label: 'Swap requests', value: metrics.pendingSwaps, hint: 'Pending shift swaps', tone: 'warning' },
    ],
  },
  {
    title: 'Product Operations',
    description: 'Inventory and order signals grouped separately from workforce operations.',
    tone: toneOf(metrics.productRisk, 'warning'),
    span: 12,
    shares: [
      { label: 'Paid orders', value: metrics.paidOrders, tone: 'success' },
      { label: 'Pending orders', value: metrics.pendingOrders, tone: 'warning' },
      { label: 'Backorders', value: metrics.backorders, tone: 'error' },
    ],
    tiles: [
      { label: 'Orders', value: metrics.orders, hint: 'Loaded order scope', tone: 'info' },
      { label: 'Product risk', value: metrics.productRisk, hint: 'Inventory/shipping attention', tone: 'warning' },
    ],
  },
]

/**
 * Splits the contents from the frame's props, so that the rest can be spread onto OverviewPanel.
 * The array is returned without a wrapper, which makes each panel a direct child of the caller's
 * grid, as its column span requires.
 */
export const OverviewPanels = ({ metrics }: { metrics: OverviewMetrics }) =>
  panelsOf(metrics).map(({ shares, progress, tiles, ...panel }) => {
    // Labels are the keys and must differ within a panel. A single tile, as in the compliance
    // panel, is placed without the grid.
    const figures = tiles.map((tile) => <MetricTile key={tile.label} {...tile} />)
    return (
      <OverviewPanel key={panel.title} {...panel}>
        {shares && <StackedShareBar items={shares} />}
        {progress && <ProgressMetrics {...progress} />}
        {figures.length > 1 ? <StatGrid min={200}>{figures}</StatGrid> : figures}
      </OverviewPanel>
    )
  })
