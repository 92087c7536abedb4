/*
 * Draws the computed cost insights as three groups of panels: the trend with its composition, the
 * breakdowns by department and employee, and the risks with a link to the workforce cost page. The
 * groups share one insights object and do no cost arithmetic of their own; they cut, format and
 * caption its rows. Attention marks and tones come from the summary, not from the rows being
 * drawn.
 */
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { Link } from 'react-router'
import { countOf } from '@/core/format'
import { formatDollars } from '@/core/money/formatMoney'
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
import type { ScheduleCostInsights } from './costInsights'
import type { CostSettings } from './costSettings'

interface Props {
  insights: ScheduleCostInsights
}

/**
 * Falsy parts are dropped before joining, so a caller can write a condition in front of a text and
 * no stray separator is left when it fails: 'a', false, 'b' becomes 'a · b'.
 */
const caption = (...parts: (string | false)[]) => parts.filter(Boolean).join(' · ')
/**
 * Keeps the raw cost as the bar's value and puts the formatted amount into its text, so the
 * measure stays a number. Callers spread the result and add their own hint.
 */
const costBar = ({ name, cost }: { name: string; cost: number }) => ({
  label: name,
  value: cost,
  text: formatDollars(cost),
})

/**
 * The trend panel asks for attention as soon as one shift lacks a rate, because the costs it draws
 * are then incomplete.
 */
export function CostTrendPanels({ insights: { summary, trend } }: Props) {
  // Keeps the first `MOST_TREND_COLUMNS` entries. Categories and values are both taken from these
  // rows, so they stay matched by position. The composition bar reads the summary and is not cut.
  const rows = trend.slice(0, MOST_TREND_COLUMNS)
  return (
    <WideAndNarrow>
      <InsightPanel
        title="Scheduled cost trend"
        description="Estimated scheduled labor cost by date in the selected range."
        needsAttention={summary.missingRateShifts > 0}
      >
        <Chart
          kind="bar"
          label="Scheduled cost trend"
          categoryLabel="Period"
          unit="Estimated cost"
          emptyText="No scheduled cost data in this range."
          format={formatDollars}
          categories={shortDateLabels(rows.map(({ date }) => date))}
          series={[{ label: 'Estimated cost', tone: 'info', values: rows.map(({ cost }) => cost) }]}
        />
      </InsightPanel>
      <InsightPanel title="Cost health composition" description="Assigned, time-off, and cancelled schedule cost mix.">
        <CompositionBar
          items={[
            { label: 'Assigned cost', value: summary.assignedCost, tone: 'info' },
            { label: 'Time-off cost', value: summary.timeOffCost, tone: 'default' },
            { label: 'Cancelled cost', value: summary.cancelledCost, tone: 'error' },
          ]}
        />
      </InsightPanel>
    </WideAndNarrow>
  )
}

/**
 * 'employee' hides the department panel, 'risk' hides the employee panel, and any other view shows
 * both. In the hints, comparing a count with 0 yields a real `false` for `caption`; a bare count
 * would pass on the number 0, which its parameter type does not admit. A department without
 * missing rates thus gets three parts instead of four. A rate of 0 reads as 'rate not set', just
 * like an absent one.
 */
export const CostBreakdownPanels = ({ insights, viewBy }: Props & Pick<CostSettings, 'viewBy'>) => (
  <AutoGrid min={340}>
    {viewBy !== 'employee' && (
      <InsightBarPanel
        title="Department cost breakdown"
        description="Estimated schedule cost concentration by department."
        tone="info"
        emptyText="No department cost data in this schedule view."
        bars={insights.departmentsRows.map((row) => ({
          ...costBar(row),
          hint: caption(
            hoursText(row.hours),
            `open ${hoursText(row.openHours)}`,
            `time off ${formatDollars(row.timeOffCost)}`,
            row.missingRateShifts > 0 && `${row.missingRateShifts} missing rate`,
          ),
        }))}
      />
    )}
    {viewBy !== 'risk' && (
      <InsightBarPanel
        title="Employee cost breakdown"
        description="Highest scheduled cost and hours by employee."
        needsAttention={insights.summary.overtimeExposureHours > 0}
        tone="success"
        emptyText="No employee cost data in this schedule view."
        bars={insights.employeeRows.map((row) => ({
          ...costBar(row),
          hint: caption(
            hoursText(row.hours),
            countOf(row.shiftCount, 'shift'),
            row.rate ? `rate ${formatDollars(row.rate)}/h` : 'rate not set',
            row.timeOffHours > 0 && `off ${hoursText(row.timeOffHours)}`,
          ),
        }))}
      />
    )}
  </AutoGrid>
)

/**
 * The four bars carry different units: a count of shifts, hours twice, and dollars. Hours and
 * dollars therefore bring their own formatted text. The bars are passed even when all are zero, so
 * no empty text is given.
 */
export function CostRiskPanels({ insights }: Props) {
  const { missingRateShifts, openHours, overtimeExposureHours: overtime, timeOffCost } = insights.summary
  // Missing rates and open hours alone decide the warning. With both at 0 and 5 hours of overtime
  // the panel stays in its success tone; overtime marks the employee breakdown instead.
  const hasRisk = missingRateShifts > 0 || openHours > 0
  // The button is rendered as a router `Link`, so it is a real link for the browser but opens the
  // page without reloading the app.
  return (
    <WideAndNarrow>
      <InsightBarPanel
        title="Cost risk summary"
        description="Signals that affect confidence in scheduled cost estimates."
        needsAttention={hasRisk}
        tone={hasRisk ? 'warning' : 'success'}
        bars={[
          {
            label: 'Missing employee rates',
            value: missingRateShifts,
            hint: 'Estimated cost cannot be complete without rates.',
          },
          {
            label: 'Open shift hours',
            value: openHours,
            text: hoursText(openHours),
            hint: 'Open work is not fully costed until assigned.',
          },
          {
            label: 'Over 40 scheduled hours',
            value: overtime,
            text: hoursText(overtime),
            hint: 'Scheduling exposure only, not payroll truth.',
          },
          {
            label: 'Time-off cost visibility',
            value: timeOffCost,
            text: formatDollars(timeOffCost),
            hint: 'Approved leave with schedule context.',
          },
        ]}
      />
      <InsightPanel
        title="Payroll handoff"
        description="Use the full workforce cost page when you need payroll-adjacent actuals."
      >
        <Typography variant="body2">
          This tab estimates scheduled cost. Actual worked cost, overtime, and paid leave cost remain in Advanced
          Analytics.
        </Typography>
        <Button
          variant="outlined"
          component={Link}
          to="/manager/analytics?view=workforce-cost"
          sx={{ alignSelf: 'start' }}
        >
          Open Workforce Cost
        </Button>
      </InsightPanel>
    </WideAndNarrow>
  )
}
