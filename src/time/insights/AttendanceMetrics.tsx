/*
 * Shows attendance totals as a grid of cards. Nothing is fetched or summed here: each figure comes
 * from the one totals object, and the code chooses just the wording and the tone. Counts go
 * through one of two helpers whose result is spread into the card as its value and tone, while the
 * two hour cards set both props themselves.
 */
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import type { StatusColor } from '@/core/ui/StatusChip'
import { hoursText } from '@/scheduling/shared/insightTexts'
import type { AttendanceTotals } from './attendanceFigures'

/** A count that is good news at 0. */
const problems = (value: number, tone: StatusColor = 'warning') => ({
  value,
  tone: value ? tone : ('success' as const),
})

/** A count that says nothing at 0. */
const people = (value: number, tone: StatusColor) => ({ value, tone: value ? tone : ('default' as const) })

/**
 * With totals.pending at 3 the card is "warning", and at 0 it is "success"; anomalies use "error"
 * in place of "warning". With totals.active at 0 the tone is "default", since an empty roster is
 * neither good nor bad.
 */
export const AttendanceMetrics = ({ totals }: { totals: AttendanceTotals }) => (
  <StatGrid min={200}>
    <StatCard label="Clocked in now" hint="Live roster active sessions" {...people(totals.active, 'success')} />
    <StatCard label="On break now" hint="Live roster break state" {...people(totals.onBreak, 'warning')} />
    <StatCard label="Pending approvals" hint="Completed entries awaiting review" {...problems(totals.pending)} />
    <StatCard
      label="Approved hours"
      hint={`${hoursText(totals.workedHours)} worked in range`}
      value={hoursText(totals.approvedHours)}
      tone="info"
    />
    <StatCard
      label="PTO / time off"
      hint="Leave rows in current time view"
      value={hoursText(totals.ptoHours)}
      tone={totals.ptoHours > 0 ? 'default' : 'success'}
    />
    <StatCard
      label="Break issues"
      hint={`Max missing ${totals.largestMissingBreak}m`}
      {...problems(totals.breakIssues)}
    />
    <StatCard
      label="Anomaly events"
      hint="Device, location, IP, or unusual clock signals"
      {...problems(totals.anomalies, 'error')}
    />
    <StatCard
      label="Location evidence"
      hint="Missing location evidence signals"
      {...problems(totals.withoutLocation)}
    />
    <StatCard
      label="Missing punches"
      hint="Scheduled rows without a real clock-in yet"
      {...problems(totals.missingPunches)}
    />
  </StatGrid>
)
