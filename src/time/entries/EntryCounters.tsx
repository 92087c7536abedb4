import { memo } from 'react'
import type { DateRange } from '@/core/dates/dateRange'
import { formatHours, formatNumber } from '@/core/format'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import type { RosterEntry, TimeEntry } from '../shared/timeEntry'
import { countOnBreak, entryCounters } from './entryFigures'

interface Props {
  entries: readonly TimeEntry[]
  roster: readonly RosterEntry[]
  range: DateRange
}

export const EntryCounters = memo(({ entries, roster, range }: Props) => {
  const { pending, missingPunches, hours, timeOff } = entryCounters(entries, range)
  return (
    <StatGrid min={150}>
      <StatCard label="Clocked in now" value={roster.length} />
      <StatCard label="On break now" value={countOnBreak(roster)} />
      <StatCard label="Pending approvals" value={pending} />
      <StatCard label="Missing punches" value={missingPunches} tone={missingPunches ? 'warning' : 'default'} />
      <StatCard label="Hours (range)" value={formatNumber(hours, { fixed: true })} />
      <StatCard label="PTO / time off" value={formatHours(timeOff, { fixed: true })} />
    </StatGrid>
  )
})
