/*
 * Maps four parts of the computed shift insights onto bar panels, with no state of its own. The
 * exception panel has a fixed set of bars taken from the summary, so it is drawn even when every
 * count is zero. The other three depend on rows and fall back to an empty text when there are
 * none.
 */
import { countOf, humanizeCode } from '@/core/format'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { InsightBarPanel } from '../shared/InsightWidgets'
import { hoursText } from '../shared/insightTexts'
import type { ShiftInsights } from './shiftInsights'

/** Where a manager may have to look: time off, warning signals, pressure, and the templates in use. */
export function RiskPanels({
  insights: { summary, leaveRows, pressureRows, templateRows },
}: {
  insights: ShiftInsights
}) {
  // The sum is taken before the comparison, so a single signal is enough: 0 open, 2 missing breaks
  // and 0 overtime give 2 > 0 and a warning. A shift counted under two signals does no harm, as
  // only zero or not matters. Leave and restoration counts are shown as bars but do not raise the
  // warning.
  const hasRisk = summary.open + summary.missingBreak + summary.overtimeRisk > 0
  // The pressure panel keeps its warning tone throughout; having rows decides whether it also asks
  // for attention.
  const hasPressure = pressureRows.length > 0
  // Leave rows are named by a code, which is made readable here, while template names are shown as
  // they come. A leave bar is measured by shifts, with the hours added to its text. Pressure rows
  // are nearly bars already: `help` becomes `hint` and every other field is passed on, so a field
  // added to those rows reaches the panel too.
  return (
    <>
      <AutoGrid min={300}>
        <InsightBarPanel
          title="Time-off impact on schedule"
          description="Approved leave and manager-entered time off visible through shift context."
          tone="default"
          emptyText="No schedule-context time off in this range."
          bars={leaveRows.map(({ name, scheduled, timeOffHours }) => ({
            label: humanizeCode(name, { titleCase: true }),
            value: scheduled,
            text: `${scheduled} · ${hoursText(timeOffHours)}`,
            hint: `${countOf(scheduled, 'shift')} affected`,
          }))}
        />
        <InsightBarPanel
          title="Exception / risk summary"
          description="Warning signals already available in current shift data."
          needsAttention={hasRisk}
          tone={hasRisk ? 'warning' : 'success'}
          bars={[
            { label: 'Open shifts', value: summary.open, hint: 'Uncovered work in the selected range.' },
            { label: 'Missing breaks', value: summary.missingBreak, hint: 'Break defaults or clocked break issues.' },
            { label: 'Overtime risk', value: summary.overtimeRisk, hint: 'Signals already present on shift rows.' },
            { label: 'Leave-affected shifts', value: summary.timeOff, hint: 'Approved leave with schedule context.' },
            {
              label: 'Restoration signals',
              value: summary.restoredOrRestorable,
              hint: 'Shift restoration signal where available.',
            },
          ]}
        />
        <InsightBarPanel
          title="Coverage pressure summary"
          description="The most visible places where manager review may be needed."
          needsAttention={hasPressure}
          tone="warning"
          emptyText="No major coverage pressure in this range."
          bars={pressureRows.map(({ help, ...bar }) => ({ ...bar, hint: help }))}
        />
      </AutoGrid>
      <InsightBarPanel
        title="Template distribution"
        description="Shown when current shift rows expose template names."
        tone="primary"
        emptyText="Template data is not available on the current shift rows."
        bars={templateRows.map(({ name, scheduled, hours, assigned, open }) => ({
          label: name,
          value: scheduled,
          hint: `${hoursText(hours)} · ${assigned} assigned · ${open} open`,
        }))}
      />
    </>
  )
}
