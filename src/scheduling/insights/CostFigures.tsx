/*
 * Turns the cost summary into a row of highlights and a grid of figures. Both read the same
 * summary, so they agree with each other, and nothing is computed here beyond choosing wording,
 * tone and format. Highlights speak in sentences and change their text at zero, while the cards
 * keep their labels and show the zero.
 */
import { countOf, formatNumber } from '@/core/format'
import { formatDollars } from '@/core/money/formatMoney'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { type Highlight, InsightHighlights } from '../shared/InsightWidgets'
import { hoursText } from '../shared/insightTexts'
import type { ScheduleCostInsights } from './costInsights'

type Summary = ScheduleCostInsights['summary']

/**
 * Gives four highlights in a fixed order, each chosen by whether its figure is zero. With a cost
 * of 0 and 3 missing rates, the first says there is no scheduled cost and the second warns about
 * the rates, so the two have to be read together.
 */
function highlightsOf({ cost, hours, missingRateShifts, openHours, overtimeExposureHours }: Summary): Highlight[] {
  return [
    cost
      ? {
          label: `${formatDollars(cost)} scheduled cost`,
          help: `${hoursText(hours)} in the selected schedule view.`,
          tone: 'info',
        }
      : { label: 'No scheduled cost', help: 'No rated scheduled shifts in the selected view.', tone: 'default' },
    missingRateShifts
      ? {
          label: countOf(missingRateShifts, 'missing rate'),
          help: 'Cost estimates are incomplete until employee rates are set.',
          tone: 'warning',
        }
      : { label: 'Rates available', help: 'No missing employee rate signal in this slice.', tone: 'success' },
    openHours
      ? {
          label: `${hoursText(openHours)} open`,
          help: 'Open shifts are not fully costed until assigned.',
          tone: 'warning',
        }
      : { label: 'No open cost exposure', help: 'All scheduled hours are assigned in this slice.', tone: 'success' },
    overtimeExposureHours
      ? {
          label: `${hoursText(overtimeExposureHours)} over 40h`,
          help: 'Schedule exposure only; payroll remains source of truth.',
          tone: 'warning',
        }
      : {
          label: 'No overtime exposure',
          help: 'No employee exceeds 40 scheduled hours in this slice.',
          tone: 'success',
        },
  ]
}

/**
 * The first three cards pair an amount with the hours behind it. The last one has no hours and
 * turns from success to warning at the first missing rate, the same condition as its highlight.
 */
export const CostFigures = ({ summary }: { summary: Summary }) => (
  <>
    <InsightHighlights insights={highlightsOf(summary)} />
    <StatGrid>
      <StatCard
        label="Scheduled cost"
        value={formatDollars(summary.cost)}
        hint={hoursText(summary.hours)}
        tone="info"
      />
      <StatCard
        label="Assigned cost"
        value={formatDollars(summary.assignedCost)}
        hint={hoursText(summary.assignedHours)}
        tone="success"
      />
      <StatCard
        label="Time-off cost"
        value={formatDollars(summary.timeOffCost)}
        hint={hoursText(summary.timeOffHours)}
      />
      <StatCard
        label="Missing rates"
        value={formatNumber(summary.missingRateShifts)}
        hint="Set employee rates for cleaner estimates"
        tone={summary.missingRateShifts ? 'warning' : 'success'}
      />
    </StatGrid>
  </>
)
