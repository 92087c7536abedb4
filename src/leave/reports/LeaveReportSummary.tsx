/*
 * Turns a report's summary into a row of figure cards. The report type selects a list of metrics,
 * and each metric names the summary field to read, its caption and its tone.
 */
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import type { StatusColor } from '@/core/ui/StatusChip'
import { formatReportNumber, toFiniteNumber } from '../shared/leaveNumbers'
import type { LeaveAccountingReport } from './leaveReportsApi'
import { formatReportAmount } from './reportFormats'
import { REPORT_METRICS, type ReportMetric } from './reportMetrics'

/**
 * The unit follows from the field's name: `total_estimated_forfeited_hours` gets ' h', names
 * ending in `_amount` or `_value` are formatted as amounts, and the rest stay plain numbers.
 */
function formatMetric(field: string, value: number): string {
  if (field.endsWith('_hours')) return formatReportNumber(value, ' h')
  return /_(amount|value)$/.test(field) ? formatReportAmount(value) : String(value)
}

/**
 * A metric that 'warns' turns to the warning colour only when its value is not zero.
 */
function toneOf(tone: ReportMetric[3], value: number): StatusColor {
  if (!tone) return 'primary'
  return tone === 'warns' && value ? 'warning' : 'default'
}

interface Props {
  report: LeaveAccountingReport
}

export const ReportMetricCards = ({ report, metrics }: Props & { metrics: readonly ReportMetric[] }) =>
  metrics.map(([label, field, caption, tone]) => {
    const value = toFiniteNumber(report.summary?.[field])
    return (
      <StatCard
        key={field}
        label={label}
        value={formatMetric(field, value)}
        hint={caption}
        tone={toneOf(tone, value)}
      />
    )
  })

/**
 * A report without a type is read as 'activity'; a type without its own list uses that of the
 * accrual run rows.
 */
export const LeaveReportSummary = ({ report }: Props) => (
  <StatGrid min={165}>
    <ReportMetricCards
      report={report}
      metrics={REPORT_METRICS[report.report_type ?? 'activity'] ?? REPORT_METRICS.accrual_run_rows}
    />
  </StatGrid>
)
