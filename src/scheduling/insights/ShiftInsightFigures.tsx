/*
 * Shows the shift insights at a glance, as four worded highlights above a grid of counts.
 * Highlights pick one of two texts by whether there is anything to report, while the cards always
 * show their number. Most cards get number and tone together from `signal`, so a zero looks
 * neutral.
 */
import { countOf, formatNumber } from '@/core/format'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import type { StatusColor } from '@/core/ui/StatusChip'
import { type Highlight, InsightHighlights } from '../shared/InsightWidgets'
import { hoursText } from '../shared/insightTexts'
import type { ShiftInsights } from './shiftInsights'

/**
 * `busiest` is the first employee row, or undefined when there are none. The claim of highest
 * hours rests on `employeeRows` arriving with the largest hours first; nothing is sorted here.
 */
function highlightsOf({
  summary: { open, timeOff, missingBreak },
  employeeRows: [busiest],
  overtimeWeeks,
}: ShiftInsights): Highlight[] {
  // The order is fixed: open shifts, time off, breaks, busiest employee. Open shifts and break
  // issues warn, but time off stays neutral because it is approved. The last entry changes from
  // neutral to info as soon as any overtime week exists, whether or not it belongs to the employee
  // named.
  return [
    open
      ? { label: countOf(open, 'open shift'), help: 'Coverage needs manager attention.', tone: 'warning' }
      : { label: 'No open shifts', help: 'Coverage is assigned for the selected filters.', tone: 'success' },
    timeOff
      ? {
          label: countOf(timeOff, 'time-off shift'),
          help: 'Approved leave is affecting scheduled coverage.',
          tone: 'default',
        }
      : { label: 'No schedule-context time off', help: 'No OFF shift impact in this view.', tone: 'success' },
    missingBreak
      ? {
          label: countOf(missingBreak, 'break issue'),
          help: 'Review missing or non-compliant break signals.',
          tone: 'warning',
        }
      : { label: 'No break issues', help: 'No missing break signal in this range.', tone: 'success' },
    busiest
      ? {
          label: `${busiest.name} has highest hours`,
          help: `${hoursText(busiest.hours)} scheduled in this range.`,
          tone: overtimeWeeks.length ? 'info' : 'default',
        }
      : { label: 'No employee workload', help: 'No scheduled work in this filter range.', tone: 'default' },
  ]
}

/** A count that takes its tone only when it is not zero. */
const signal = (count: number, tone: StatusColor) => ({ value: formatNumber(count), tone: count ? tone : 'default' })

export function ShiftInsightFigures({ insights }: { insights: ShiftInsights }) {
  const { summary } = insights
  // Scheduled and assigned shifts keep their tone even at 0. The other cards spread `signal`: 2
  // open shifts give '2' in the warning tone, 0 gives '0' in the default one. The spread comes
  // last and supplies both `value` and `tone`, so setting either before it has no effect. Time off
  // passes 'default' and therefore looks the same at any count.
  return (
    <>
      <InsightHighlights insights={highlightsOf(insights)} />
      <StatGrid min={230}>
        <StatCard
          label="Scheduled shifts"
          value={formatNumber(summary.scheduled)}
          hint={hoursText(summary.hours)}
          tone="info"
        />
        <StatCard
          label="Assigned shifts"
          value={formatNumber(summary.assigned)}
          hint="Active work coverage"
          tone="success"
        />
        <StatCard label="Open shifts" hint="Needs coverage" {...signal(summary.open, 'warning')} />
        <StatCard label="Cancelled shifts" hint="Removed from active work" {...signal(summary.cancelled, 'error')} />
        <StatCard label="Time off" hint="Approved leave with shift context" {...signal(summary.timeOff, 'default')} />
        <StatCard
          label="Overtime risk"
          hint="Signals already present on shift rows"
          {...signal(summary.overtimeRisk, 'warning')}
        />
        <StatCard
          label="Missing breaks"
          hint="Break defaults or clocked break issues"
          {...signal(summary.missingBreak, 'warning')}
        />
        <StatCard label="In progress" hint="Roster/time-entry active now" {...signal(summary.inProgress, 'success')} />
      </StatGrid>
    </>
  )
}
