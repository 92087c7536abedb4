/*
 * Draws computed shift insights as coverage: a stacked chart by day, the overall mix, and hours by
 * department and employee. One list of four states drives both the chart and the mix, which keeps
 * their order, labels and tones the same. The chart is cut to its first columns, while the mix
 * takes its totals from the summary.
 */
import { Chart } from '@/core/ui/charts/Chart'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import {
  CompositionBar,
  InsightBarPanel,
  InsightPanel,
  MOST_TREND_COLUMNS,
  WideAndNarrow,
} from '../shared/InsightWidgets'
import { hoursText, shortDateLabels } from '../shared/insightTexts'
import type { ShiftInsights } from './shiftInsights'

/**
 * Each key has to name a count in the trend rows and in the summary alike, since both are read by
 * it. `as const` keeps the keys literal, so a wrong one fails to compile. The order here is the
 * order of the series and of the composition items.
 */
const MIX = [
  { key: 'assigned', label: 'Assigned', tone: 'success' },
  { key: 'open', label: 'Open', tone: 'warning' },
  { key: 'cancelled', label: 'Cancelled', tone: 'error' },
  { key: 'timeOff', label: 'Time off', tone: 'default' },
] as const

function CoverageTrendChart({ rows }: { rows: ShiftInsights['trend'] }) {
  // Labels are matched to rows by index below, so there has to be one for each row, in the same
  // order.
  const labels = shortDateLabels(rows.map(({ date }) => date))
  // The scheduled count goes on a second line under the day's label. The rows are turned from one
  // object per day into one series per state: two days with 1 and 3 open shifts give the open
  // series the values [1, 3].
  return (
    <Chart
      kind="bar"
      stacked
      label="Coverage trend"
      categoryLabel="Day and scheduled shifts"
      emptyText="No shift data in this range."
      categories={rows.map(({ scheduled }, index) => `${labels[index]}\n${scheduled}`)}
      series={MIX.map(({ key, label, tone }) => ({ label, tone, values: rows.map((row) => row[key]) }))}
    />
  )
}

/** Who covers how much, by day, department and employee. */
export const CoveragePanels = ({
  insights: { summary, trend, departmentsRows, employeeRows, overtimeWeeks },
}: {
  /**
   * The department and employee bars are measured in hours, while their hints count shifts. The
   * workload panel asks for attention by `overtimeWeeks`, not by the `overtimeRisk` counts printed
   * in its hints.
   */
  insights: ShiftInsights
}) => (
  <>
    <WideAndNarrow>
      <InsightPanel
        title="Coverage trend"
        description="Scheduled, assigned, open, cancelled, and time-off mix by day in the selected range."
        needsAttention={summary.open > 0}
      >
        <CoverageTrendChart rows={trend.slice(0, MOST_TREND_COLUMNS)} />
      </InsightPanel>
      <InsightPanel
        title="Coverage health composition"
        description="Assigned, open, cancelled, and time-off mix."
        needsAttention={summary.open > 0}
      >
        <CompositionBar items={MIX.map(({ key, label, tone }) => ({ label, tone, value: summary[key] }))} />
      </InsightPanel>
    </WideAndNarrow>
    <AutoGrid min={340}>
      <InsightBarPanel
        title="Department coverage breakdown"
        description="Coverage concentration by department."
        tone="info"
        emptyText="No department coverage data."
        bars={departmentsRows.map((row) => ({
          label: row.name,
          value: row.hours,
          text: hoursText(row.hours),
          hint: `${row.scheduled} total · ${row.assigned} assigned · ${row.open} open · ${row.cancelledOrTimeOff} cancelled/off`,
        }))}
      />
      <InsightBarPanel
        title="Employee workload summary"
        description="Assigned shifts, scheduled hours, time off, and active work by employee."
        needsAttention={overtimeWeeks.length > 0}
        tone="success"
        emptyText="No employee workload data."
        bars={employeeRows.map((row) => ({
          label: row.name,
          value: row.hours,
          text: hoursText(row.hours),
          hint: `${row.assigned} assigned · ${row.timeOff} off · ${row.inProgress} in progress · ${row.overtimeRisk} overtime risk`,
        }))}
      />
    </AutoGrid>
  </>
)
